export { AppHeader } from './banner';
export {
  activityInvoiceNavigationOptions,
  calendarNavigationOptions,
  eventDetailsNavigationOptions,
  groupEventDetailsNavigationOptions,
} from './headers/calendarHeaders';
export { GpsTrackerHeader } from './headers/diaryHeaders';
export { HeaderCreateButtonPressedEmitter, HeaderEditButtonPressedEmitter } from './headers/TrainingDiaryHomeHeader';
export { withHeader } from './headers/withHeader';
export { DeepLinkService } from './links';
export { NavigationService } from './NavigationService';
export { Notifications, NotificationsSwitcher, NotNowModal, NotNowModalScheduler } from './push';
export type { RouteName, RouteParams, ScreenProps } from './routeParams';
export type { HeaderOptions, StackTable } from './routes/route';
export { MyAnalyticsTab, NavigationShortcuts, StudentAnalyticsTab } from './shortcuts';
export { TableStack } from './TableStack';
