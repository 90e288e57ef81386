import type { TrainerRecord, TrainerViewContext } from '@/core/api';
import { i18n } from '@/core/i18n';
import { UserRole, webAddresses } from '@/core/settings';
import { links } from '@/platform/links';
import { getStore } from '@/state/getStore';
import { getUserRole } from '@/state/profile';
import { NavigationService } from './NavigationService';
import type { RouteParams } from './routeParams';

/** Values of the parameter `tab` of "MyAnalytics". */
export const MyAnalyticsTab = { ANALYSES: 1, PROGRESS_OR_STUDENTS: 2 } as const;
/** Values of the parameter `tab` of "StudentAnalytics". */
const StudentAnalyticsTab = { ANALYSES: 1, PROGRESS: 2 } as const;

type ProgressParams = RouteParams['AnalyticsProgress'];

const { navigate } = NavigationService;
const { site, swedishSite, webApp, clubPartners } = webAddresses;

const isSwedish = () => i18n.locale === 'sv';

const openers = <Name extends string>(pages: Record<Name, string>) =>
  Object.fromEntries(Object.entries<string>(pages).map(([name, page]) => [name, () => links.open(page)])) as Record<
    Name,
    () => Promise<void>
  >;

/** Where to go, by what it is for; screens and services need know no route names. */
export const NavigationShortcuts = {
  common: {
    profile: () =>
      navigate(getUserRole(getStore().getState()) === UserRole.TRAINER ? 'TrainerProfile' : 'RiderProfile'),
    viewTrainer: (profile: TrainerRecord, context: TrainerViewContext | null = null) =>
      navigate('ViewTrainer', { profile, context }),
  },
  feed: {
    home: () => navigate('FeedHome'),
    yearlySummary: (year?: number) => navigate('YearlySummary', { year }),
    tovanikClubPartners: () => navigate('TovanikClubPartners'),
  },
  activity: {
    home: () => navigate('ActivityHome'),
    calendar: () => navigate('Activity', { screen: 'Calendar' }),
    editTraining: (training: RouteParams['EditTraining']['training']) => navigate('EditTraining', { training }),
  },
  diary: {
    home: () => navigate('TrainingDiaryHome'),
    gpsRoute: (eventId: string) => navigate('GpsRoute', { eventId }),
  },
  premiumCRM: { home: () => navigate('PremiumCRMHome') },
  trainers: { home: () => navigate('TrainersHome') },
  marnfeld: {
    myAnalytics: () => navigate('MyAnalytics', { tab: MyAnalyticsTab.ANALYSES }),
    myProgressOrStudents: () => navigate('MyAnalytics', { tab: MyAnalyticsTab.PROGRESS_OR_STUDENTS }),
    studentAnalytics: (student: RouteParams['StudentAnalytics']['student']) =>
      navigate('StudentAnalytics', { student, tab: StudentAnalyticsTab.ANALYSES }),
    analysisResult: (
      analysisId: string,
      {
        initialAction,
        toDiary = false,
      }: { initialAction?: RouteParams['AnalysisResult']['initialAction']; toDiary?: boolean } = {},
    ) => navigate(toDiary ? 'DiaryAnalysisResult' : 'AnalysisResult', { analysisId, initialAction }),
    toolsHome: () => navigate('ToolsHome'),
    analyticsProgress: (
      trackingMode: ProgressParams['trackingMode'],
      { studentId, horseId, horseInfo }: Omit<ProgressParams, 'trackingMode'> = {},
    ) => navigate('AnalyticsProgress', { trackingMode, studentId, horseId, horseInfo }),
  },
  web: {
    termsAndConditions: () =>
      links.open(`${site}/${isSwedish() ? 'anvandarvillkor' : 'terms-and-conditions-for-tovanik-users'}/`),
    tovanikClub: openers(clubPartners),
    digitalCourses: () => links.open(`${webApp}/digitalakurser`),
    horseFeedWebinar: () => links.open(`${swedishSite}/gratis-webinar-foder/`),
    marnfeld: { guide: () => links.open(`${isSwedish() ? swedishSite : site}/korvane-analytics-guide/`) },
  },
};
