import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '@/core/i18n';
import { Dialog } from './Dialog';
import { DialogButton, DialogButtons } from './DialogButton';

type Props = { style?: StyleProp<ViewStyle>; children?: ReactNode; onOk?: () => void };

export const OkDialog = ({ style, children, onOk }: Props) => (
  <Dialog style={style} onCancel={onOk}>
    {children}
    <DialogButtons>
      <DialogButton text={t('General.OK')} onPress={onOk} />
    </DialogButtons>
  </Dialog>
);
