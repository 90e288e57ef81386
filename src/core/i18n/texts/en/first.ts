import { ErrorBoundary } from './ErrorBoundary';
import { ForgotPassword } from './ForgotPassword';
import { General } from './General';
import { Landing } from './Landing';
import { Profile } from './Profile';
import { Registration } from './Registration';
import { Start } from './Start';
import { Trainers } from './Trainers';

/** What people read before they sign in comes with every start. */
export const firstEnglish = {
  ErrorBoundary,
  ForgotPassword,
  General,
  Landing,
  Profile,
  Registration,
  Start,
  Trainers,
};
