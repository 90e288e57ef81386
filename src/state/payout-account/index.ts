export { deleteBankAccount, saveAccount, updateBankAccount } from './bank';
export { getPayouts, sendEmail } from './payoutsActions';
export { getRequiredAction, loadRequiredActions, resetRequiredActions } from './requiredActions';
export {
  accountIsReady,
  fetchPaymentAccount,
  gotoStripe,
  isPayoutSetupUnfinished,
  isTrainerCardRegistered,
  refreshPaymentAccount,
  sendKYCHelpRequest,
} from './trainerPayments';
