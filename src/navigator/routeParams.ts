import type { RouteProp } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { SearchableListParams } from '@/components/searchable-list';
import type { SearchScreenParams } from '@/components/searchable-list/SearchScreen';
import type { ActivityRecord, Country, FeaturesOfInterest, TrainerRecord, UserProfile } from '@/core/api';
import type { RegistrationParams } from '@/registration/registrationParams';

/** Parameters that no screen has described yet: whoever builds the screen does. */
type Undescribed = Record<string, unknown> | undefined;
type TabParams = { screen?: RouteName; params?: object; initial?: boolean } | undefined;

/** Every screen by the name under which all code opens it. Unknown names are ignored at run time, so they fail here. */
export type RouteParams = {
  Auth: undefined;
  NonAuth: undefined;

  Feed: TabParams;
  Activity: TabParams;
  TrainingDiary: TabParams;
  PremiumCRM: TabParams;
  Trainers: TabParams;
  Tools: TabParams;

  /** Opens a panel of the screen; without one it stays as it is. */
  Landing: { panel?: 'HOME' | 'LOGIN' } | undefined;
  RegistrationRider: RegistrationParams | undefined;
  RegistrationTrainer: RegistrationParams | undefined;
  RegistrationTrainerStep2: undefined;
  RegistrationTrainerStep3: undefined;
  RegistrationTrainerStep4: undefined;

  TermsRider: undefined;
  TermsTrainer: undefined;
  Privacy: undefined;
  Report: undefined;
  About: undefined;
  FAQ: undefined;
  MarketingMaterial: undefined;
  SearchScreen: SearchScreenParams;
  Languages: { languages: number[]; onLanguagesChange: (languages: number[]) => void };
  TrainingDurationsList: { trainingDurations: number[]; onTrainingDurationsChange: (minutes: number[]) => void };
  UpdatePassword: undefined;
  RiderProfile: undefined;
  EditRiderProfile: Undescribed;
  TrainerProfile: undefined;
  EditTrainerProfile: Undescribed;
  TrainerProfileSettings: Undescribed;

  FeedHome: undefined;
  Video: Undescribed;
  Achievements: undefined;
  TopicDetails: { id: string; titleText?: string };
  TopicsSeries: Undescribed;
  TopicsSaved: Undescribed;
  TopicsForPremium: Undescribed;
  DisciplinesList: Undescribed;
  DisciplineDetails: Undescribed;
  /** Begins at its first screen unless it is told another. */
  OnboardingRiderFlow: TabParams;
  OnboardingQuestionary: undefined;
  OnboardingFeaturesOfInterest: { horseName?: string };
  OnboardingRelatedFeatures: { interests: FeaturesOfInterest; horseName?: string };
  ChangeRiderInterests: undefined;
  YearlySummary: { year?: number } | undefined;
  TovanikClubPartners: undefined;
  Recordings: Undescribed;
  StreamingQuality: Undescribed;

  TrainersHome: { trainer?: string; competence?: string } | undefined;
  ViewTrainer: { profile: TrainerRecord | UserProfile; context?: string };
  FavouritesList: Undescribed;
  MostViewedTrainers: Undescribed;
  MostBookedTrainers: Undescribed;
  AllSuggestedTrainers: Undescribed;
  AddTrainerReview: Undescribed;
  ViewTrainerReview: Undescribed;

  Book: { trainer: TrainerRecord | UserProfile };
  BookDuration: { trainer: TrainerRecord | UserProfile };
  BookCalendar: Undescribed;
  BookConfirmation: Undescribed;
  BookReversed: Undescribed;
  Feedback: Undescribed;
  Chat: { chatID: string };
  Inbox: undefined;
  Calendar: undefined;
  NewTimeSlot: Undescribed;
  EventDetails: Undescribed;
  GroupEventDetails: Undescribed;
  TimeSlotDetails: { id: string };

  ActivityHome: undefined;
  EditTraining: { training: object; hideHeader?: boolean };
  AudioFeedback: { activity?: ActivityRecord; activityId?: string; hideHeader?: boolean };
  TrainingPublish: Undescribed;
  TrainingConnect: Undescribed;
  PreCall: Undescribed;

  Payments: { showOnboardingMessage?: boolean } | undefined;
  History: Undescribed;
  UnpaidInvoice: Undescribed;
  Receipt: Undescribed;
  StripeInfo: Undescribed;
  AddBank: Undescribed;
  StripeCountriesList: { countries: Country[]; onCountryChange: (country: Country) => void };
  PayoutsScreen: Undescribed;
  ProductInvoice: Undescribed;
  RiderSearchList: Undescribed;
  ActivityInvoice: Undescribed;
  CollectiveInvoices: Undescribed;

  TrainingDiaryHome: Undescribed;
  EditHorse: Undescribed;
  CreateHorseEvent: Undescribed;
  CreateAnalyticsHorseEvent: Undescribed;
  EditHorseEvent: Undescribed;
  TrainingTypeSelect: Undescribed;
  HorseStats: Undescribed;
  HorseStatsDetails: Undescribed;
  Checklist: Undescribed;
  ChecklistPicker: Undescribed;
  GpsTracker: { eventId: string; onStopTracking?: () => void };
  GpsRoute: { eventId: string };
  ShareHorse: Undescribed;
  ShareHorseSearchUsers: Undescribed;
  ShareHorseWithNotRegistered: Undescribed;
  HorseActivities: Undescribed;
  HorseBreedSelect: Undescribed;
  HorseDisciplineSelect: SearchableListParams<number>;
  HorseColourSelect: Undescribed;
  HorseDailyFeed: Undescribed;

  ToolsHome: undefined;
  LiveTracking: Undescribed;
  MyAnalytics: { tab?: number | string } | undefined;
  StudentAnalytics: { student: object; tab?: number | string };
  AnalysisResult: { analysisId: string; initialAction?: string };
  DiaryAnalysisResult: { analysisId: string; initialAction?: string };
  AnalyticsProgress: { trackingMode: string; studentId?: string; horseId?: string; horseInfo?: object };

  PremiumCRMHome: undefined;
  StudentCard: Undescribed;
  Sessions: Undescribed;
  Income: Undescribed;
  /** The screen sets `currentTitle` to what it shows. */
  AnalyticsCRM: { type: string; defaultTabIndex: 0 | 1; currentTitle?: string };
  StudentSessionsList: { student: object; setShowFilterModal?: (isShown: boolean) => void };
  StudentSearchList: Undescribed;
  ActivityDetails: Undescribed;
  SelectedUserTransactions: Undescribed;
};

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
