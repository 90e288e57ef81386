export const Payments = {
  EMPTY:
    "You have discovered a new feature - payments! Add your card here and you can easily & securely pay the coach's invoice with one click.",
  STRIPE_KYC_INFO:
    'To keep payments safe and to follow the laws against money laundering, Stripe must know who receives the money. This is called Know Your Customer, KYC.\n\nStripe must identify:\n• you, if you operate as a sole trader\n• the person who registers the account, if you have a company\n• everyone who owns 25% or more of the company\n• the directors and others who control the company\n\nKeep your ID and your organization number at hand, and it will only take a few minutes.',
  DO_YOU_NEED_HELP: 'Do you need help?',
  LEAVE_CONTACT: 'Leave your phone/email below and we will contact you ASAP',
  LETS_GO_KYC: "LET'S GO KYC",
  EDIT_KYC: 'Edit my KYC information',
  KNOW_YOUR_CUSTOMER: 'Know Your Customer',
  CLEVER_DECISION: 'Clever decision to gather everything about your business in one place!',
  TRANSACT_YOUR_KYC:
    'You will now go through a KYC process with our payment partner Stripe. You only need to do it once.',
  HELP: 'Help',
  YOUR_PHONE_EMAIL_PLACEHOLDER: 'Your phone/email',
  FIRST_CARD_TITLE: 'Congratulations – now you can receive payments!',
  FIRST_CARD_TEXT_01:
    'You can send invoices for all your trainings under Activities, and from the web app after an online lesson.',
  FIRST_CARD_TEXT_02: 'Encourage your students to add their credit card & do all bookings in Tovanik!',
  KYC_PASSED_TITLE: 'Great job!',
  KYC_PASSED:
    "The KYC process is now complete. Soon you are ready to receive payments securely & smoothly. The last thing you need to do is fill in your bank details – then you're done!",
  ADD_BANK_ACCOUNT: 'ADD BANK ACCOUNT',
  HELP_ALERT_TITLE: 'Help request successfully sent',
  SELECT_BUSINESS_TYPE: 'Select your business type',
  INDIVIDUAL_TYPE_DESCRIPTION: '- if you operate as a sole trader',
  COMPANY_TYPE_DESCRIPTION: '- if you have a registered company',
  ADD_CARD: 'Add card',
  ADD_CARD_ERROR: 'Error',
  ADD_CARD_ERROR_MESSAGE: "We couldn't configure your card",
  ADD_CARD_NOT_PREFERRED: "Your card is saved, but we couldn't make it your preferred card. Tap the card to choose it.",
  CARD_NOT_CHANGED: 'Your preferred card was not changed.',
  ADD_CARD_SUCCESS: 'Success',
  ADD_CARD_SUCCESS_MESSAGE: 'Your payment method is successfully set up for future payments',
  BUSINESS_TYPE: {
    individual: 'Individual',
    company: 'Company',
  },
};
