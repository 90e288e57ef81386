import { createReducer } from '@reduxjs/toolkit';
import { getRequiredPaymentActions, type RequiredPaymentAction } from '@/core/api';
import { defineAction, defineRequest } from '@/core/store';
import type { AppState } from '../types';

const loading = defineRequest<{ requiredActions: RequiredPaymentAction[] }>('LOAD_REQUIRED_ACTIONS');

export const loadRequiredActions = () => loading.send(getRequiredPaymentActions);
export const refreshRequiredActions = () => loading.refresh(getRequiredPaymentActions);
export const resetRequiredActions = defineAction('RESET_REQUIRED_ACTIONS');

type RequiredActions = { requiredAction: RequiredPaymentAction | null };

const initialState: RequiredActions = { requiredAction: null };

export const requiredActions = createReducer(initialState, (builder) => {
  builder
    .addCase(loading.succeeded, (state, { result }) => {
      state.requiredAction = result.requiredActions[0] ?? null;
    })
    .addCase(loading.failed, () => initialState)
    .addCase(resetRequiredActions, () => initialState);
});

export const getRequiredAction = (state: AppState) => state.requiredActions.requiredAction;
