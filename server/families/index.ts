import type { FastifyPluginAsync } from 'fastify';
import type { Services } from '../services';
import { analyses } from './analyses';
import { bookings } from './bookings';
import { chat } from './chat';
import { clientLog } from './clientLog';
import { connectionReports } from './connectionReports';
import { courses } from './courses';
import { dailyFeeds } from './dailyFeeds';
import { diary } from './diary';
import { disciplines } from './disciplines';
import { feed } from './feed';
import { horseSharing } from './horseSharing';
import { horses } from './horses';
import { likes } from './likes';
import { liveSessions } from './liveSessions';
import { onboarding } from './onboarding';
import { payments } from './payments';
import { profile } from './profile';
import { recordedLessons } from './recordedLessons';
import { referenceLists } from './referenceLists';
import { registration } from './registration';
import { followPage } from './rides/followPage';
import { hubRoutes } from './rides/hubRoutes';
import { rides } from './rides/rides';
import { statistics } from './statistics/statistics';
import { tokenFamily } from './token';
import { topics } from './topics';
import { trainerMaterials } from './trainerMaterials';
import { trainerReviews } from './trainerReviews';
import { trainerSuggestions } from './trainerSuggestions';
import { trainers } from './trainers';
import { uploads } from './uploads';
import { userSearch } from './userSearch';
import { yearlySummaries } from './yearlySummaries';

/** One entry per API family. */
export const families = (services: Services): FastifyPluginAsync[] => [
  tokenFamily(services),
  referenceLists,
  registration(services),
  profile(services),
  courses(services),
  uploads(services),
  trainers(services),
  trainerReviews(services),
  likes(services),
  trainerMaterials(services),
  trainerSuggestions(services),
  disciplines(services),
  horses(services),
  horseSharing(services),
  dailyFeeds(services),
  userSearch(services),
  diary(services),
  rides(services),
  hubRoutes(services),
  followPage(services),
  bookings(services),
  liveSessions(services),
  recordedLessons(services),
  connectionReports,
  analyses(services),
  chat(services),
  topics(services),
  payments(services),
  statistics(services),
  feed(services),
  onboarding(services),
  yearlySummaries(services),
  clientLog(services),
];
