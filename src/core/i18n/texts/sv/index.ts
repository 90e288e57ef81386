import { ActionDialog } from './ActionDialog';
import { AddBank } from './AddBank';
import { AppUpdate } from './AppUpdate';
import { BankItem } from './BankItem';
import { Card } from './Card';
import { DailyFeed } from './DailyFeed';
import { DailyFeedPromotionBanner } from './DailyFeedPromotionBanner';
import { DeleteDialog } from './DeleteDialog';
import { date } from './date';
import { ErrorBoundary } from './ErrorBoundary';
import { Favourites } from './Favourites';
import { Feed } from './Feed';
import { ForgotPassword } from './ForgotPassword';
import { General } from './General';
import { HISTORY } from './HISTORY';
import { Invoice } from './Invoice';
import { Landing } from './Landing';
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
import { Registration } from './Registration';
import { RequiredActions } from './RequiredActions';
import { SelectInterests } from './SelectInterests';
import { Start } from './Start';
import { Stripe } from './Stripe';
import { TovanikClub } from './TovanikClub';
import { TrainerCard } from './TrainerCard';
import { Trainers } from './Trainers';
import { TrainingDiary } from './TrainingDiary';
import { Transactions } from './Transactions';
import { YearlySummary } from './YearlySummary';

export const swedish = {
  ActionDialog,
  AddBank,
  AppUpdate,
  BankItem,
  Card,
  DailyFeed,
  DailyFeedPromotionBanner,
  DeleteDialog,
  ErrorBoundary,
  Favourites,
  Feed,
  ForgotPassword,
  General,
  HISTORY,
  Invoice,
  Landing,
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
  Registration,
  RequiredActions,
  SelectInterests,
  Start,
  Stripe,
  TovanikClub,
  TrainerCard,
  Trainers,
  TrainingDiary,
  Transactions,
  YearlySummary,
  date,
};
