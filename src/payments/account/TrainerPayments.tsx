import { useState } from 'react';
import { t } from '@/core/i18n';
import { accountIsReady } from '@/state/payout-account';
import { GoStripeButton } from '../GoStripeButton';
import { AreaFailure, AreaLoading, AreaMessage, PaymentsPage } from '../PaymentsPage';
import { BankAccountOffer } from './BankAccountOffer';
import { BankAccounts } from './BankAccounts';
import { PaymentsHeader } from './PaymentsHeader';
import { usePaymentAccount } from './usePaymentAccount';

export const TrainerPayments = ({ showOnboardingMessage = false }: { showOnboardingMessage?: boolean }) => {
  const { loading, errorMessage, existingAccount, reload } = usePaymentAccount();
  const [mayOffer, setMayOffer] = useState(showOnboardingMessage);
  const isReady = accountIsReady(existingAccount);
  const banks = existingAccount?.external_accounts.data ?? [];

  const area = () => {
    if (loading) return <AreaLoading />;
    if (errorMessage) return <AreaFailure message={errorMessage} onTryAgain={reload} />;
    if (isReady) return <BankAccounts banks={banks} />;
    return (
      <AreaMessage message={t('AddBank.ADDITIONAL_INFO_TEXT')}>
        <GoStripeButton accountExists={existingAccount !== null} />
      </AreaMessage>
    );
  };

  return (
    <PaymentsPage areaHeight={220} header={<PaymentsHeader accountIsReady={isReady} />}>
      {area()}
      {mayOffer && isReady && banks.length === 0 && <BankAccountOffer onClose={() => setMayOffer(false)} />}
    </PaymentsPage>
  );
};
