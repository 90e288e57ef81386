export { ActionSheetLikeScrollView, type ActionSheetLikeScrollViewProps } from './ActionSheetLikeScrollView';
export { Card, type CardProps } from './Card';
export { Column } from './Column';
export { DragContainer, type DragContainerProps } from './DragContainer';
export { InsetsPreservingSafeAreaView } from './InsetsPreservingSafeAreaView';
export { KeyboardAvoidingBottomView } from './KeyboardAvoidingBottomView';
export { Row } from './Row';
export { ScreenContainer, type ScreenContainerProps } from './ScreenContainer';
export { SyncSafeAreaView, type SyncSafeAreaViewProps } from './SyncSafeAreaView';
