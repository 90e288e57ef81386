export const ForgotPassword = {
  FORGOT_PASSWORD_QUESTION: 'Forgot your password?',
  FILL_IN_ROLE_EMAIL: "Select role and fill in the e-mail address you registered and we'll send you a new password.",
  PLEASE_CHECK_YOUR_MAILBOX: 'Please check your mailbox for a new password',
};
