/*
 * Swedish texts for the entry screens: registration by email, sign-in through Apple, Google or
 * Facebook, and the login form.
 */
import type { Landing as English } from '../en/Landing';
import type { TextsLike } from '../types';

/**
 * LOGIN_ERROR names the email address and the password together, so the user is not told which one
 * was wrong. A cancelled sign-in has its own text, apart from a failed one.
 */
export const Landing: TextsLike<typeof English> = {
  ALTERNATIVE_SIGN_IN: 'Eller',
  HOME: {
    TAGLINE: 'Frigör din potential',
    REGISTER: 'REGISTRERA DIG MED E-POST',
    APPLE_SIGN_IN: 'Fortsätt med Apple',
    GOOGLE_SIGN_IN: 'Fortsätt med Google',
    FACEBOOK_SIGN_IN: 'Fortsätt med Facebook',
    ALREADY_HAVE_ACCOUNT: 'Har du redan ett konto?',
    LOG_IN: 'Logga in här',
    SIGNING_IN: 'Loggar in...',
    SIGN_IN_ERROR: 'Inloggningen misslyckades',
    SIGN_IN_CANCELLED: 'Avbrutet',
    PLAY_SERVICES_NOT_AVAILABLE: 'Play-tjänster är inte tillgängliga på din enhet',
  },
  LOGIN: {
    LOGIN: 'Logga in',
    LOGIN_ERROR: 'Fel e-postadress eller lösenord',
    WELCOME_BACK: 'Välkommen tillbaka. Vi har saknat dig!',
    FORGOT_PASSWORD: 'Glömt lösenordet?',
  },
};
