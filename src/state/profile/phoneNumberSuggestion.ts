import { createReducer } from '@reduxjs/toolkit';
import { defineAction } from '@/core/store';

export const hidePhoneNumberSuggestion = defineAction('HIDE_PHONE_NUMBER_SUGGESTION');

export const phoneNumberSuggestion = createReducer({ phoneNumberSuggestionClosed: false }, (builder) => {
  builder.addCase(hidePhoneNumberSuggestion, (state) => {
    state.phoneNumberSuggestionClosed = true;
  });
});
