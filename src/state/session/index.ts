export { AuthEvents } from './authEvents';
export { BootstrapService } from './BootstrapService';
export { createEarlyAnswer } from './earlyAnswer';
export {
  endUnfinishedSignIn,
  getIsSignedIn,
  logInWithApple,
  logInWithFacebook,
  logInWithGoogle,
  logInWithPassword,
  loginCompleted,
  loginFailed,
  logout,
  type SignInAction,
} from './login';
export { connectSessionServices, type SessionServices } from './sessionServices';
export {
  calendarInfoStatus,
  getCompetences,
  isAppInitializing,
  loadMissingLists,
  setCalendarInfoStatus,
} from './shared';
