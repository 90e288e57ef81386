import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '@/core/i18n';
import { Dialog } from './Dialog';
import { DialogButton, DialogButtons } from './DialogButton';

export type OkDialogProps = { style?: StyleProp<ViewStyle>; children?: ReactNode; onOk?: () => void };

export const OkDialog = ({ style, children, onOk }: OkDialogProps) => (
  <Dialog style={style} onCancel={onOk}>
    {children}
    <DialogButtons>
      <DialogButton text={t('General.OK')} onPress={onOk} />
    </DialogButtons>
  </Dialog>
);
