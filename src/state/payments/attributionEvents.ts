import { takeEvery } from 'redux-saga/effects';
import { type AppAction, isolated } from '@/core/store';
import { attribution } from '@/platform/attribution';
import { savingAccount } from '../payout-account/bank';
import { triggeringPayment } from './unpaidInvoice';

const events: Record<string, string> = {
  [triggeringPayment.succeeded.type]: 'pay invoice success',
  [triggeringPayment.failed.type]: 'pay invoice failure',
  [savingAccount.succeeded.type]: 'add bank success',
  [savingAccount.failed.type]: 'add bank failure',
};

const report = ({ type }: AppAction) => {
  const event = events[type];
  if (event) attribution.logEvent(event);
};

/** Tells the install-attribution service how payments and new bank accounts ended. */
export function* attributionEvents() {
  yield takeEvery(Object.keys(events), isolated(report));
}
