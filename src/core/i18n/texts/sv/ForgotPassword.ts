/*
 * Swedish texts for a forgotten password: the user picks a role, enters the registered email
 * address and is told that a new password was sent.
 */
import type { ForgotPassword as English } from '../en/ForgotPassword';
import type { TextsLike } from '../types';

export const ForgotPassword: TextsLike<typeof English> = {
  FORGOT_PASSWORD_QUESTION: 'Har du glömt ditt lösenord?',
  FILL_IN_ROLE_EMAIL:
    'Välj roll och fyll i e-postadressen du registrerade dig med, så skickar vi ett nytt lösenord till dig.',
  PLEASE_CHECK_YOUR_MAILBOX: 'Vi har skickat ett nytt lösenord till din e-post',
};
