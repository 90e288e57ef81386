import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { signInNumber } from '@/core/store';
import { phoneNumberSuggestion } from './profile/phoneNumberSuggestion';
import { profile } from './profile/profile';
import { registration } from './profile/registration';
import { login } from './session/login';
import { shared } from './session/shared';

const slices = combineReducers({
  login,
  registration,
  profile,
  shared,
  phoneNumberSuggestion,
});

type State = ReturnType<typeof slices>;

const isOfSomebodyWhoLeft = (action: UnknownAction) =>
  typeof action.signInNumber === 'number' && action.signInNumber !== signInNumber();

/** A sign-out empties every slice but `shared`; what the former person's requests still bring reaches `shared` alone. */
export const rootReducer = (state: State | undefined, action: UnknownAction): State => {
  if (action.type === 'LOGOUT') return slices(state && { shared: state.shared }, action);
  if (state && isOfSomebodyWhoLeft(action)) {
    const next = shared(state.shared, action);
    return next === state.shared ? state : { ...state, shared: next };
  }
  return slices(state, action);
};
