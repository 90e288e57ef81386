/*
 * Swedish prompt leading users without an account to registration.
 */
import type { Login as English } from '../en/Login';
import type { TextsLike } from '../types';

export const Login: TextsLike<typeof English> = {
  DONT_HAVE_ACOUNT: 'Har du inget konto?',
  REGISTER: 'Registrera dig',
};
