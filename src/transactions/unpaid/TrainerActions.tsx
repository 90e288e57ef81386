import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Btn, BtnSecondary } from '@/components/buttons';
import { Dialog, OkCancelMessageDialog, OkDialog } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useCloseScreen, useOneAtATime } from '@/components/hooks';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n';
import { invalidateActivities } from '@/state/activities';
import { useAppDispatch } from '@/state/hooks';
import { markAsPaid, reset, sendReminderToRider } from '@/state/payments';
import { InvoiceListLoader } from '../InvoiceListLoader';

/** A refusal of any of them shows in the form's error line. */
export const TrainerActions = ({ id }: { id: string }) => {
  const [reminder, setReminder] = useState<'asking' | 'sent'>();
  const dispatch = useAppDispatch();
  const { withAnotherTry } = useAnotherTry('command', useNavigation().isFocused);
  const run = useOneAtATime('UnpaidInvoice');
  const close = useCloseScreen();

  const remind = () => {
    setReminder(undefined);
    return run(async () => {
      await withAnotherTry(() => dispatch(sendReminderToRider(id)));
      setReminder('sent');
    });
  };
  const leave = () => {
    setReminder(undefined);
    close();
  };
  const changeInvoice = (change: typeof markAsPaid) =>
    run(async () => {
      const isSamePerson = TokenStore.rememberSignIn();
      await withAnotherTry(() => dispatch(change(id)));
      if (!isSamePerson()) return;
      InvoiceListLoader.reloadInvoices();
      // The lesson's card tells how its invoice stands.
      dispatch(invalidateActivities());
      close();
    });

  return (
    <>
      <Btn text={t('Invoice.INVOICE_REMINDER')} onPress={() => setReminder('asking')} />
      <BtnSecondary text={t('Invoice.MARK_AS_PAID')} onPress={() => changeInvoice(markAsPaid)} />
      <BtnSecondary text={t('Invoice.RESET')} onPress={() => changeInvoice(reset)} />
      {reminder === 'asking' && (
        <OkCancelMessageDialog
          titleText={t('Invoice.INVOICE_PAY_WARNING')}
          messageText={t('Invoice.INVOICE_REMINDER_ALERT')}
          okText={t('ActionDialog.OK')}
          onOk={remind}
          onCancel={() => setReminder(undefined)}
        />
      )}
      {reminder === 'sent' && (
        <OkDialog onOk={leave}>
          <Dialog.Message text={t('Invoice.INVOICE_REMINDER_SENT_TO_RIDER')} />
        </OkDialog>
      )}
    </>
  );
};
