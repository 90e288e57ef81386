import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { AchievementsRouteParams } from '@/achievements/routeParams';
import type { ActivityRouteParams } from '@/activity/routeParams';
import type { AnalysisRouteParams } from '@/analysis/routeParams';
import type { BookRouteParams } from '@/book/routeParams';
import type { CalendarRouteParams } from '@/calendar/routeParams';
import type { ChatRouteParams } from '@/chat/routeParams';
import type { SearchableListParams } from '@/components/searchable-list';
import type { SearchScreenParams } from '@/components/searchable-list/SearchScreen';
import type { CrmRouteParams } from '@/dashboard/routeParams';
import type { FavouritesRouteParams } from '@/favourites/routeParams';
import type { FeedRouteParams } from '@/feed/routeParams';
import type { InvoiceRouteParams } from '@/invoice/routeParams';
import type { LandingRouteParams } from '@/landing/routeParams';
import type { TrainingRouteParams } from '@/live-lesson/routeParams';
import type { OnboardingRouteParams } from '@/onboarding/routeParams';
import type { ClubRouteParams } from '@/partner-club/routeParams';
import type { PaymentsRouteParams } from '@/payments/routeParams';
import type { ProfileRouteParams } from '@/profile/routeParams';
import type { RegistrationRouteParams } from '@/registration/routeParams';
import type { SuggestionsRouteParams } from '@/suggestions/routeParams';
import type { TopicRouteParams } from '@/topics/routeParams';
import type { TrainersRouteParams } from '@/trainers/routeParams';
import type { TrainingDiaryRouteParams } from '@/training-diary/routeParams';
import type { TransactionsRouteParams } from '@/transactions/routeParams';
import type { VideoRouteParams } from '@/video/routeParams';
import type { YearlySummaryRouteParams } from '@/yearly-summary/routeParams';
import type { StackParams } from './paramShapes';

type ShellRouteParams = {
  Auth: undefined;
  NonAuth: undefined;
  Feed: StackParams;
  Activity: StackParams;
  TrainingDiary: StackParams;
  PremiumCRM: StackParams;
  Trainers: StackParams;
  Tools: StackParams;
};

type KitRouteParams = {
  SearchScreen: SearchScreenParams;
  Languages: { languages: number[]; onLanguagesChange: (languages: number[]) => void };
  TrainingDurationsList: { trainingDurations: number[]; onTrainingDurationsChange: (minutes: number[]) => void };
  HorseDisciplineSelect: SearchableListParams<number>;
};

/** Every screen by the name under which all code opens it. Unknown names are ignored at run time, so they fail here. */
export type RouteParams = ShellRouteParams &
  KitRouteParams &
  LandingRouteParams &
  RegistrationRouteParams &
  OnboardingRouteParams &
  ProfileRouteParams &
  FeedRouteParams &
  SuggestionsRouteParams &
  VideoRouteParams &
  TrainersRouteParams &
  FavouritesRouteParams &
  BookRouteParams &
  ChatRouteParams &
  CalendarRouteParams &
  ActivityRouteParams &
  TrainingRouteParams &
  PaymentsRouteParams &
  TransactionsRouteParams &
  InvoiceRouteParams &
  TrainingDiaryRouteParams &
  AnalysisRouteParams &
  CrmRouteParams &
  TopicRouteParams &
  AchievementsRouteParams &
  YearlySummaryRouteParams &
  ClubRouteParams;

export type RouteName = keyof RouteParams;

/** What a screen receives from its stack. */
export type ScreenProps<Name extends RouteName = RouteName> = {
  navigation: NativeStackNavigationProp<RouteParams, Name>;
  route: RouteProp<RouteParams, Name>;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
