export { AuthEvents } from './authEvents';
export { BootstrapService } from './BootstrapService';
export {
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
  getCountries,
  isAppInitializing,
  setCalendarInfoStatus,
} from './shared';
