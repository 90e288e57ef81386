export { ActionSheetLikeScrollView } from './ActionSheetLikeScrollView';
export { Card } from './Card';
export { Column } from './Column';
export { DragContainer } from './DragContainer';
export { InsetsPreservingSafeAreaView } from './InsetsPreservingSafeAreaView';
export { KeyboardAvoidingBottomView } from './KeyboardAvoidingBottomView';
export { Row } from './Row';
export { ScreenContainer } from './ScreenContainer';
export { SyncSafeAreaView, type SyncSafeAreaViewProps } from './SyncSafeAreaView';
