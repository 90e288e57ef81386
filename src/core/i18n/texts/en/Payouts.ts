export const Payouts = {
  TITLE: 'Payouts',
  PAYOUT_DATE: 'Payout date: ',
  ALL: 'All',
  SUCCESSFUL: 'Successful',
  UNSUCCESSFUL: 'Unsuccessful',
  NO_PAYOUTS: 'There are no payouts connected to this account.',
  MAIL_INSTRUCTIONS:
    'Click on a payment to get the opportunity to receive further information about the payment by e-mail.',
  SEND_EMAIL_DESCRIPTION:
    'Additional information regarding this payout will be sent to your registered adress, do you want to proceed?',
  SEND_EMAIL_TITLE: 'Send e-mail',
};
