import { createReducer } from '@reduxjs/toolkit';
import { type ApiResponse, type PaymentHistoryRequest, postHistoryRequest } from '@/core/api';
import { defineRequest } from '@/core/store';
import { errorText } from '../errorText';
import { resetErrors } from '../resetErrors';
import { trackRequest } from '../trackRequest';

const sending = defineRequest<ApiResponse>('SEND_HISTORY', 'SEND_HISTORY_SUCCESS', 'SEND_HISTORY_ERROR');

export const sendHistory = (request: PaymentHistoryRequest) => sending.send(() => postHistoryRequest(request));

type History = { loading: boolean; error: string | null };

const initialState: History = { loading: false, error: null };

const clearError = (state: History) => {
  state.error = null;
};

export const history = createReducer(initialState, (builder) => {
  trackRequest(builder, sending, {
    loading: 'loading',
    requested: clearError,
    failed: (state, { error }) => {
      state.error = errorText(error);
    },
  });
  builder.addCase(resetErrors, clearError);
});
