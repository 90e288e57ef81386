import { createReducer } from '@reduxjs/toolkit';
import {
  type ApiFailure,
  type ApiResponse,
  markInvoiceAsPaid,
  type PaymentIntentResponse,
  resetInvoice,
  sendReminder,
  triggerInvoicePayment,
} from '@/core/api';
import { defineRequest } from '@/core/store';
import { errorText } from '../errorText';
import { resetErrors } from '../resetErrors';
import { trackRequest } from '../trackRequest';
import { CARD_CHOICE } from './payments';

export const triggeringPayment = defineRequest<ApiResponse<PaymentIntentResponse>>(
  'TRIGGER_PAYMENT',
  'TRIGGER_PAYMENT_SUCCESS',
  'TRIGGER_PAYMENT_ERROR',
);
const markingAsPaid = defineRequest<ApiResponse>('MARK_AS_PAID', 'MARK_AS_PAID_SUCCESS', 'MARK_AS_PAID_ERROR');
const resetting = defineRequest<ApiResponse>('RESET', 'RESET_SUCCESS', 'RESET_ERROR');
const sendingReminder = defineRequest<ApiResponse>('SEND_REMINDER', 'SEND_REMINDER_SUCCESS', 'SEND_REMINDER_ERROR');

export const triggerPayment = (invoiceId: string) =>
  triggeringPayment.send(() => triggerInvoicePayment(invoiceId), {}, { afterLine: CARD_CHOICE });
export const markAsPaid = (invoiceId: string) => markingAsPaid.send(() => markInvoiceAsPaid(invoiceId));
export const reset = (invoiceId: string) => resetting.send(() => resetInvoice(invoiceId));
export const sendReminderToRider = (invoiceId: string) => sendingReminder.send(() => sendReminder(invoiceId));

type UnpaidInvoice = { loading: boolean; error: string | null };

const initialState: UnpaidInvoice = { loading: false, error: null };

const clearError = (state: UnpaidInvoice) => {
  state.error = null;
};

const keepError = (state: UnpaidInvoice, { error }: { error: ApiFailure }) => {
  state.error = errorText(error);
};

export const unpaidInvoice = createReducer(initialState, (builder) => {
  trackRequest(builder, triggeringPayment, { loading: 'loading', succeeded: clearError, failed: keepError });
  for (const request of [markingAsPaid, resetting, sendingReminder])
    trackRequest(builder, request, { loading: 'loading', failed: keepError });
  builder.addCase(resetErrors, clearError);
});
