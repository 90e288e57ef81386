import { createReducer } from '@reduxjs/toolkit';
import { type ApiResponse, getAccountPayouts, type Payout, postPayoutEmail } from '@/core/api';
import { t } from '@/core/i18n/first';
import { defineRequest } from '@/core/store';
import { errorText } from '../errorText';
import { resetErrors } from '../resetErrors';
import { trackRequest } from '../trackRequest';

const loadingPayouts = defineRequest<Payout[]>('GET_PAYOUTS', 'GET_PAYOUTS_SUCCESS', 'GET_PAYOUTS_ERROR');
const sendingEmail = defineRequest<ApiResponse>(
  'SEND_PAYOUT_EMAIL',
  'SEND_PAYOUT_EMAIL_SUCCESS',
  'SEND_PAYOUT_EMAIL_ERROR',
);

export const getPayouts = () => loadingPayouts.send(getAccountPayouts);
export const sendEmail = (payoutId: string) => sendingEmail.send(() => postPayoutEmail(payoutId));

type PayoutsActions = { loading: boolean; error: string | null; payouts: Payout[] | null };

const initialState: PayoutsActions = { loading: false, error: null, payouts: null };

const clearError = (state: PayoutsActions) => {
  state.error = null;
};

export const payoutsActions = createReducer(initialState, (builder) => {
  trackRequest(builder, loadingPayouts, {
    loading: 'loading',
    requested: clearError,
    succeeded: (state, { result }) => {
      state.payouts = result;
      state.error = null;
    },
    failed: (state) => {
      state.error = t('General.SERVER_ERROR');
    },
  });
  trackRequest(builder, sendingEmail, {
    loading: 'loading',
    requested: clearError,
    failed: (state, { error }) => {
      state.error = errorText(error);
    },
  });
  builder.addCase(resetErrors, clearError);
});
