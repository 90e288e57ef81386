import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Btn } from '@/components/buttons';
import { OkCancelMessageDialog } from '@/components/dialogs';
import { useCloseScreen, useIsMounted, useObservableValue } from '@/components/hooks';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { invoicesBeingPaid, pay } from './pay';

export const PayButton = ({ id }: { id: string }) => {
  const [isAsking, setAsking] = useState(false);
  const isPaying = useObservableValue(invoicesBeingPaid).includes(id);
  const close = useCloseScreen();
  const isMounted = useIsMounted();
  const navigation = useNavigation();
  // Behind another tab nobody reads the error line.
  const isOpen = () => isMounted() && navigation.isFocused();
  const confirm = () => {
    setAsking(false);
    pay(id, { isOpen, close }).catch(logUnhandled('3DS'));
  };
  return (
    <>
      <Btn text={t('Invoice.TRIGGER_PAYMENT_BUTTON')} disabled={isPaying} onPress={() => setAsking(true)} />
      {isAsking && (
        <OkCancelMessageDialog
          titleText={t('Invoice.INVOICE_PAY_WARNING')}
          messageText={t('Invoice.INVOICE_PAY_MESSAGE')}
          onOk={confirm}
          onCancel={() => setAsking(false)}
        />
      )}
    </>
  );
};
