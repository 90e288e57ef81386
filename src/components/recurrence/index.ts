export {
  getIntervalName,
  RecurrencyActionSheet,
  type RecurrencyErrors,
  type RecurrencyValues,
} from './RecurrencyActionSheet';
export { allDaysOfWeek } from './WeekRecurrency';
