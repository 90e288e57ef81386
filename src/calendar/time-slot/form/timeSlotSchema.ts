import { GROUP_TRAINING, REPEAT_WEEKLY, TerminalPeriodType, TRADITIONAL_TRAINING_TYPE } from '@/core/calendarConstants';
import { array, mixed, number, object, ref, string } from '@/core/forms';

const REQUIRED = 'General.REQUIRED_FIELD';

const wholeNumber = (least: number, tooSmall: string) =>
  number().typeError(REQUIRED).required(REQUIRED).integer(REQUIRED).min(least, tooSmall);

/** Half a break is none. */
const breakTime = (otherHalf: string) =>
  mixed()
    .nullable()
    .test('wholeBreak', REQUIRED, (value, { parent }) => Boolean(value) || !parent[otherHalf]);

const requiredWhenRepeated = string().when('enabled', ([enabled], id) => (enabled ? id.required(REQUIRED) : id));

/** For a form without the repeat row: nobody could mend an error in it. */
export const occurrenceSchema = object({
  date: string().required(REQUIRED),
  startTimeAvailable: mixed()
    .timeLessThan(ref('endTimeAvailable'))
    .timeLessThan(ref('startTimeUnavailable'), 'General.UNAVAILABLE_START_IS_EARLIER')
    .required(REQUIRED),
  endTimeAvailable: mixed()
    .timeGreaterThan(ref('endTimeUnavailable'), 'General.UNAVAILABLE_END_IS_LATER')
    .required(REQUIRED),
  startTimeUnavailable: breakTime('endTimeUnavailable').timeLessThan(ref('endTimeUnavailable')),
  endTimeUnavailable: breakTime('startTimeUnavailable'),
  trainingTypes: array().min(1, 'Calendar.TRAINING_TYPE_MISSING'),
  location: string().when('trainingTypes', ([types], text) =>
    types?.includes(TRADITIONAL_TRAINING_TYPE) ? text.trim().required('Calendar.LOCATION_IS_REQUIRED') : text,
  ),
  maxParticipant: mixed().when('participantType', ([type], unchecked) =>
    type === GROUP_TRAINING ? wholeNumber(2, 'General.SHOULD_BE_MORE_THAN_1') : unchecked,
  ),
});

export const timeSlotSchema = occurrenceSchema.shape({
  endDate: string()
    .notLongerThanYearsCount(1, 'Calendar.NOT_LONGER_THAN_YEAR')
    .when('recurrency', ([end], day) => (end === TerminalPeriodType.UNTIL_DATE.id ? day.required(REQUIRED) : day)),
  currentTimeIntervalValue: requiredWhenRepeated,
  recurrency: requiredWhenRepeated,
  interval: mixed().when('enabled', ([enabled], unchecked) =>
    enabled ? wholeNumber(1, 'TrainingDiary.RECURRENCE_ERRORS.SMALL_INTERVAL') : unchecked,
  ),
  reps: mixed().when(['enabled', 'recurrency'], ([enabled, end], unchecked) =>
    enabled && end === TerminalPeriodType.SEVERAL_TIMES.id
      ? wholeNumber(1, 'TrainingDiary.RECURRENCE_ERRORS.SMALL_REPS')
      : unchecked,
  ),
  dayWeekArray: array().when(['enabled', 'currentTimeIntervalValue'], ([enabled, unit], days) =>
    enabled && unit === REPEAT_WEEKLY ? days.min(1, 'TrainingDiary.RECURRENCE_ERRORS.NO_DAY_OF_WEEK') : days,
  ),
});
