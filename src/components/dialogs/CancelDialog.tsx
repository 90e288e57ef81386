import type { StyleProp, ViewStyle } from 'react-native';
import { CloseControl } from './CloseControl';
import { Dialog, type DialogProps } from './Dialog';

type Props = DialogProps & { closeButtonStyle?: StyleProp<ViewStyle> };

export const CancelDialog = ({ style, children, onCancel, closeButtonStyle }: Props) => (
  <Dialog style={style} onCancel={onCancel}>
    <CloseControl onPress={onCancel} style={closeButtonStyle} />
    {children}
  </Dialog>
);
