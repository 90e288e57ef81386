export { PendingActivitiesPoller } from './PendingActivitiesPoller';
