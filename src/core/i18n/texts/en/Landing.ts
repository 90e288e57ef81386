export const Landing = {
  ALTERNATIVE_SIGN_IN: 'Or',
  HOME: {
    TAGLINE: 'Unlocking your potential',
    REGISTER: 'REGISTER WITH E-MAIL',
    APPLE_SIGN_IN: 'Continue with Apple',
    GOOGLE_SIGN_IN: 'Continue with Google',
    FACEBOOK_SIGN_IN: 'Continue with Facebook',
    ALREADY_HAVE_ACCOUNT: 'Already have an account?',
    LOG_IN: 'Log in here',
    SIGNING_IN: 'Signing you in...',
    SIGN_IN_ERROR: "We couldn't sign you in",
    SIGN_IN_CANCELLED: 'Cancelled',
    PLAY_SERVICES_NOT_AVAILABLE: 'Play services are not available on your device',
  },
  LOGIN: {
    LOGIN: 'Sign in',
    LOGIN_ERROR: 'Wrong email or password',
    WELCOME_BACK: 'Welcome back. You’ve been missed!',
    FORGOT_PASSWORD: 'Forgot password?',
  },
};
