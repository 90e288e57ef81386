import { createReducer } from '@reduxjs/toolkit';
import { type ApiResponse, getPaymentMethods, type PaymentMethod, postSetDefaultPaymentMethod } from '@/core/api';
import { apiRequest, defineRequest } from '@/core/store';
import { trackPart } from '../trackPart';

type Payments = { loading: boolean; paymentMethods: PaymentMethod[]; error: boolean };

const initialState: Payments = { loading: false, paymentMethods: [], error: false };

const loadingCards = defineRequest<PaymentMethod[]>('LOAD_PAYMENT_METHODS');
const choosingDefault = defineRequest<ApiResponse, { paymentMethodId: string }>('MAKE_CARD_DEFAULT');

export const loadPaymentMethods = () => loadingCards.send(getPaymentMethods);

/** The server charges the card that was chosen last: a payment waits for its answer. */
export const CARD_CHOICE = 'payments.default';
const LAST_CHOICE_COUNTS = { partKey: CARD_CHOICE, lineKey: CARD_CHOICE };
export const makeCardDefault = (paymentMethodId: string) =>
  choosingDefault.send(() => postSetDefaultPaymentMethod({ paymentMethodId }), { paymentMethodId }, LAST_CHOICE_COUNTS);
/** A card that was just added, and isn't in the list yet. */
export const makeNewCardDefault = (setupIntentId: string) =>
  apiRequest([], () => postSetDefaultPaymentMethod({ setupIntentId }), {}, { lineKey: CARD_CHOICE });

export const payments = createReducer(initialState, (builder) => {
  trackPart(builder, loadingCards, (state) => state, {
    succeeded: (state, { result }) => {
      state.paymentMethods = [...result].sort((a, b) => Number(b.isDefault) - Number(a.isDefault));
    },
  });
  builder
    .addCase(choosingDefault.requested, (state, { paymentMethodId }) => {
      for (const method of state.paymentMethods) method.isDefault = method.id === paymentMethodId;
    })
    .addCase(choosingDefault.failed, (state) => {
      state.error = true;
    });
});
