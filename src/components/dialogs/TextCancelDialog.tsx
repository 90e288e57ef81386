import { t } from '@/core/i18n';
import { Dialog, type DialogProps } from './Dialog';
import { DialogButton, DialogButtons } from './DialogButton';

type Props = DialogProps & { text: string; onTextPress?: () => void };

export const TextCancelDialog = ({ style, children, text, onTextPress, onCancel }: Props) => (
  <Dialog style={style} onCancel={onCancel}>
    {children}
    <DialogButtons>
      <DialogButton look="outlined" text={t('General.CANCEL')} onPress={onCancel} />
      <DialogButton text={text} onPress={onTextPress} />
    </DialogButtons>
  </Dialog>
);
