import type { Middleware } from '@reduxjs/toolkit';

let current = 0;

/** Raised by each sign-in and sign-out: an action that carries an older number belongs to somebody who has left. */
export const signInNumber = () => current;

export const countSignIns: Middleware = () => (next) => (action) => {
  const type = typeof action === 'object' && action !== null && 'type' in action ? action.type : undefined;
  if (type === 'LOGIN' || type === 'LOGOUT') current += 1;
  return next(action);
};
