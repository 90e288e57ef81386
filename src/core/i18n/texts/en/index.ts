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
import { Favourites } from './Favourites';
import { Feed } from './Feed';
import { Feedback } from './Feedback';
import { firstEnglish } from './first';
import { HISTORY } from './HISTORY';
import { Inbox } from './Inbox';
import { Invoice } from './Invoice';
import { Login } from './Login';
import { Marnfeld } from './Marnfeld';
import { OnboardingQuestionary } from './OnboardingQuestionary';
import { PaymentDate } from './PaymentDate';
import { Payments } from './Payments';
import { Payouts } from './Payouts';
import { PermissionRationale } from './PermissionRationale';
import { Premium } from './Premium';
import { PremiumCRM } from './PremiumCRM';
import { Receipt } from './Receipt';
import { Recording } from './Recording';
import { RequiredActions } from './RequiredActions';
import { SelectInterests } from './SelectInterests';
import { Streaming } from './Streaming';
import { Stripe } from './Stripe';
import { TovanikClub } from './TovanikClub';
import { TrainerCard } from './TrainerCard';
import { Training } from './Training';
import { TrainingDiary } from './TrainingDiary';
import { Transactions } from './Transactions';
import { YearlySummary } from './YearlySummary';

export const english = {
  ...firstEnglish,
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
  Favourites,
  Feed,
  Feedback,
  HISTORY,
  Inbox,
  Invoice,
  Login,
  Marnfeld,
  OnboardingQuestionary,
  PaymentDate,
  Payments,
  Payouts,
  PermissionRationale,
  Premium,
  PremiumCRM,
  Receipt,
  Recording,
  RequiredActions,
  SelectInterests,
  Streaming,
  Stripe,
  TovanikClub,
  TrainerCard,
  Training,
  TrainingDiary,
  Transactions,
  YearlySummary,
};
