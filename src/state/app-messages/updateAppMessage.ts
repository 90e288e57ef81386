import { createReducer } from '@reduxjs/toolkit';
import { defineAction } from '@/core/store';
import type { AppState } from '../types';

export const hideUpdateAppMessage = defineAction('HIDE_UPDATE_APP_MESSAGE');

export const updateAppMessage = createReducer({ updateAppMessageClosed: false }, (builder) => {
  builder.addCase(hideUpdateAppMessage, (state) => {
    state.updateAppMessageClosed = true;
  });
});

export const getUpdateAppMessageClosed = (state: AppState) => state.updateAppMessage.updateAppMessageClosed;
