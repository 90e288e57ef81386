/*
 * Gathers the Swedish texts of the separate modules into one object, `swedish`. Each import
 * becomes a top-level group, and its name is the first part of the dotted keys that callers pass
 * to `t`, as in `TrainerCard.MORE`. The dictionary test walks this object beside the English one
 * and compares keys, kinds of values and text markers.
 */
import { ActionDialog } from './ActionDialog';
import { Activity } from './Activity';
import { AddBank } from './AddBank';
import { AppUpdate } from './AppUpdate';
import { AudioFeedback } from './AudioFeedback';
import { BankItem } from './BankItem';
import { Book } from './Book';
import { Calendar } from './Calendar';
import { Card } from './Card';
import { DailyFeed } from './DailyFeed';
import { DailyFeedPromotionBanner } from './DailyFeedPromotionBanner';
import { DeleteDialog } from './DeleteDialog';
import { date } from './date';
import { ErrorBoundary } from './ErrorBoundary';
import { Favourites } from './Favourites';
import { Feed } from './Feed';
import { Feedback } from './Feedback';
import { ForgotPassword } from './ForgotPassword';
import { General } from './General';
import { HISTORY } from './HISTORY';
import { Inbox } from './Inbox';
import { Invoice } from './Invoice';
import { Landing } from './Landing';
import { Login } from './Login';
import { Marnfeld } from './Marnfeld';
import { OnboardingQuestionary } from './OnboardingQuestionary';
import { PaymentDate } from './PaymentDate';
import { Payments } from './Payments';
import { Payouts } from './Payouts';
import { PermissionRationale } from './PermissionRationale';
import { Premium } from './Premium';
import { PremiumCRM } from './PremiumCRM';
import { Profile } from './Profile';
import { Receipt } from './Receipt';
import { Recording } from './Recording';
import { Registration } from './Registration';
import { RequiredActions } from './RequiredActions';
import { SelectInterests } from './SelectInterests';
import { Start } from './Start';
import { Streaming } from './Streaming';
import { Stripe } from './Stripe';
import { TovanikClub } from './TovanikClub';
import { TrainerCard } from './TrainerCard';
import { Trainers } from './Trainers';
import { Training } from './Training';
import { TrainingDiary } from './TrainingDiary';
import { Transactions } from './Transactions';
import { YearlySummary } from './YearlySummary';

/**
 * The shorthand properties make the imported names part of the public keys: renaming `Trainers`
 * here would break every lookup that starts with `Trainers.`. A new module has to be both imported
 * and listed, or its texts are not reachable through this object. The object has no type
 * annotation of its own, so a group left out is not an error at this spot; the test for equal keys
 * reports it. `date` is the group whose two lists the test expects in Swedish only.
 */
export const swedish = {
  ActionDialog,
  Activity,
  AddBank,
  AppUpdate,
  AudioFeedback,
  BankItem,
  Book,
  Calendar,
  Card,
  DailyFeed,
  DailyFeedPromotionBanner,
  DeleteDialog,
  ErrorBoundary,
  Favourites,
  Feed,
  Feedback,
  ForgotPassword,
  General,
  HISTORY,
  Inbox,
  Invoice,
  Landing,
  Login,
  Marnfeld,
  OnboardingQuestionary,
  PaymentDate,
  Payments,
  Payouts,
  PermissionRationale,
  Premium,
  PremiumCRM,
  Profile,
  Receipt,
  Recording,
  Registration,
  RequiredActions,
  SelectInterests,
  Start,
  Streaming,
  Stripe,
  TovanikClub,
  TrainerCard,
  Trainers,
  Training,
  TrainingDiary,
  Transactions,
  YearlySummary,
  date,
};
