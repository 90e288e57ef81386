import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '@/core/i18n/first';
import { CloseControl } from './CloseControl';
import { Dialog, type DialogProps } from './Dialog';
import { DialogButton, DialogButtons } from './DialogButton';

export type OkCancelDialogProps = DialogProps & {
  onOk?: () => void;
  okText?: string;
  okButtonStyle?: StyleProp<ViewStyle>;
  showCancelButton?: boolean;
  hideCancelIcon?: boolean;
  okDisabled?: boolean;
};

export const OkCancelDialog = ({
  style,
  children,
  onOk,
  onCancel,
  okText = t('General.OK'),
  okButtonStyle,
  showCancelButton = false,
  hideCancelIcon = false,
  okDisabled = false,
}: OkCancelDialogProps) => (
  <Dialog style={style} onCancel={onCancel}>
    {!hideCancelIcon && <CloseControl onPress={onCancel} />}
    {children}
    <DialogButtons>
      {showCancelButton && <DialogButton look="outlined" text={t('General.CANCEL')} onPress={onCancel} />}
      <DialogButton text={okText} onPress={onOk} disabled={okDisabled} style={okButtonStyle} />
    </DialogButtons>
  </Dialog>
);
