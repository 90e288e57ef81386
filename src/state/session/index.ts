export { AuthEvents } from './authEvents';
export { BootstrapService } from './BootstrapService';
export {
  getIsSignedIn,
  LOGIN,
  LOGOUT,
  loginCompleted,
  loginFailed,
  logInWithApple,
  logInWithFacebook,
  logInWithGoogle,
  logInWithPassword,
  logout,
} from './login';
export { connectSessionServices, type SessionServices } from './sessionServices';
export { calendarInfoStatus, setCalendarInfoStatus } from './shared';
