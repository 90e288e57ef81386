import { takeEvery, takeLeading } from 'redux-saga/effects';
import { configureAccount, failureText } from '@/core/api';
import { t } from '@/core/i18n/first';
import { createLogger } from '@/core/log';
import { Notify } from '@/core/notify';
import { openLink } from '@/core/openLink';
import { askServer, isolated, putAction, waitFor } from '@/core/store';
import { deletingAccount, savingAccount, updatingAccount } from './bank';
import { fetchPaymentAccount, goingToStripe, loadPaymentAccount } from './trainerPayments';

const logger = createLogger('PaymentAccount');

function* reloadAccount(): Generator<unknown, void, never> {
  yield* putAction(loadPaymentAccount());
}

const isUnsupportedCountry = (error: unknown) => /^[A-Z]{2} is not currently supported/.test(failureText(error) ?? '');

function* openConfiguration({ businessType }: ReturnType<typeof goingToStripe>): Generator<unknown, void, never> {
  try {
    const { data } = yield* askServer(() => configureAccount(businessType), ['GET_CONFIGURE_LINK']);
    yield* waitFor(() => openLink(data.url));
  } catch (error) {
    logger.warn('Payment account configuration did not open', { error });
    if (isUnsupportedCountry(error))
      yield* waitFor(() => Notify('Country not supported', "Stripe doesn't support your country yet."));
    else yield* waitFor(() => Notify(t('General.ERROR'), t('General.SERVER_ERROR')));
  }
}

export function* paymentAccount() {
  yield takeEvery(
    [
      fetchPaymentAccount.type,
      savingAccount.succeeded.type,
      updatingAccount.succeeded.type,
      deletingAccount.succeeded.type,
    ],
    isolated(reloadAccount),
  );
  yield takeLeading(goingToStripe.type, isolated(openConfiguration));
}
