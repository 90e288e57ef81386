export { AuthEvents } from './authEvents';
export { BootstrapService } from './BootstrapService';
export {
  getIsSignedIn,
  LOGIN,
  LOGOUT,
  logInWithApple,
  logInWithFacebook,
  logInWithGoogle,
  logInWithPassword,
  loginCompleted,
  loginFailed,
  logout,
} from './login';
export { connectSessionServices, type SessionServices } from './sessionServices';
export { calendarInfoStatus, setCalendarInfoStatus } from './shared';
