export { deleteBankAccount, saveAccount, updateBankAccount } from './bank';
export { getPayouts, sendEmail } from './payoutsActions';
export {
  getRequiredAction,
  loadRequiredActions,
  refreshRequiredActions,
  resetRequiredActions,
} from './requiredActions';
export {
  accountIsReady,
  fetchPaymentAccount,
  gotoStripe,
  isPayoutSetupUnfinished,
  isTrainerCardRegistered,
  refreshPaymentAccount,
  sendKYCHelpRequest,
} from './trainerPayments';
