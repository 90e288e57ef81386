import { Dialog } from '@/components/dialogs';
import { DialogButton, DialogButtons } from '@/components/dialogs/DialogButton';
import { t } from '@/core/i18n';

/** Closes only through its buttons. */
export const AbandonBookingDialog = ({ onStay, onAbandon }: { onStay(): void; onAbandon(): void }) => (
  <Dialog>
    <Dialog.Title text={t('Book.CONFIRM_CANCEL_POP_UP_TITLE')} />
    <Dialog.Message text={t('Book.CONFIRM_CANCEL_POP_UP')} />
    <DialogButtons>
      <DialogButton look="outlined" text={t('General.CANCEL')} onPress={onStay} />
      <DialogButton text={t('General.YES')} onPress={onAbandon} />
    </DialogButtons>
  </Dialog>
);
