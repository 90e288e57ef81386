import { createReducer } from '@reduxjs/toolkit';
import {
  type ApiResponse,
  type BankAccountChanges,
  deleteBank,
  type NewBankAccount,
  postBankAccount,
  updateBank,
} from '@/core/api';
import { defineRequest } from '@/core/store';
import { errorText } from '../errorText';
import { resetErrors } from '../resetErrors';
import { trackRequest } from '../trackRequest';

export const savingAccount = defineRequest<ApiResponse>(
  'SAVE_PAYMENT_ACCOUNT',
  'SAVE_PAYMENT_ACCOUNT_SUCCESS',
  'SAVE_PAYMENT_ACCOUNT_ERROR',
);
export const updatingAccount = defineRequest<ApiResponse>(
  'UPDATE_BANK_ACCOUNT',
  'UPDATE_BANK_ACCOUNT_SUCCESS',
  'UPDATE_BANK_ACCOUNT_ERROR',
);
export const deletingAccount = defineRequest<ApiResponse>(
  'DELETE_PAYMENT_ACCOUNT',
  'DELETE_PAYMENT_ACCOUNT_SUCCESS',
  'DELETE_PAYMENT_ACCOUNT_ERROR',
);

export const saveAccount = (bankAccount: NewBankAccount) => savingAccount.send(() => postBankAccount(bankAccount));
export const updateBankAccount = (id: string, changes: BankAccountChanges) =>
  updatingAccount.send(() => updateBank(id, changes));
export const deleteBankAccount = (id: string) => deletingAccount.send(() => deleteBank(id));

type Bank = { loading: boolean; error: string | null };

const initialState: Bank = { loading: false, error: null };

export const bank = createReducer(initialState, (builder) => {
  for (const request of [savingAccount, updatingAccount, deletingAccount]) {
    trackRequest(builder, request, {
      loading: 'loading',
      succeeded: (state) => {
        state.error = null;
      },
      failed: (state, { error }) => {
        state.error = errorText(error);
      },
    });
  }
  builder.addCase(resetErrors, (state) => {
    state.error = null;
  });
});
