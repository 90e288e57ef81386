import { findFaults } from '@/components/inputs/form';
import { addDays, addMonths, getToday } from '@/core/format';
import { setTimeZone } from '@/core/format/setTimeZone.testing';
import { timeZoneName } from '@/core/i18n';
import { repeatText } from '../details/repeatText';
import { getTimeSlotDate } from '../slotTimes';
import { occurrenceSchema, timeSlotSchema } from './timeSlotSchema';
import { type TimeSlotFormValues, timeSlotDefaults, toTimeSlotRequest, valuesOfSlot, withDate } from './timeSlotValues';

const at = (hour: number, minute = 0) => ({ hour, minute });

const slot = (changes: Partial<TimeSlotFormValues>): TimeSlotFormValues => ({
  ...timeSlotDefaults(getToday(), 'Uppsala'),
  startTimeAvailable: at(9),
  endTimeAvailable: at(12),
  ...changes,
});

afterEach(() => jest.useRealTimers());

it('proposes the last hour of today for a past day, and sends no field that has no value', () => {
  setTimeZone('Europe/Stockholm');
  jest.useFakeTimers({ now: new Date('2024-03-30T23:20:00+01:00') });
  const request = toTimeSlotRequest(timeSlotDefaults('2024-03-01', 'Uppsala'), 'eva');
  expect(JSON.stringify(request)).toBe(
    `{"timeSlot":{"trainerId":"eva","date":"2024-03-30T22:00:00Z","startTimeAvailable":"22:00",\
"endTimeAvailable":"23:00","endTimeUnavailable":null,"startTimeUnavailable":null,\
"trainingTypes":["traditional_training","training"],"location":"Uppsala","available":true,"parentId":null,\
"trainerTimeZoneName":"${timeZoneName}","participantType":"individual","maxParticipant":1},\
"repeaterSettings":{"enabled":false,"timeInterval":"REPEAT_WEEKLY","recurrency":"UNTIL_DATE","interval":1,"reps":1,\
"weekDays":["MONDAY","TUESDAY","WEDNESDAY","THURSDAY","FRIDAY","SATURDAY","SUNDAY"],"endDate":"2024-03-31T21:00:00Z"}}`,
  );

  const loaded = valuesOfSlot(request.timeSlot, request.repeaterSettings, '2024-03-30');
  expect(JSON.stringify(toTimeSlotRequest(loaded, 'eva').repeaterSettings)).toBe('{"endDate":"2024-03-30T22:00:00Z"}');
});

it.each([
  ['until midnight', 'Europe/Stockholm', '2024-05-07', at(23), at(24)],
  ['the whole day', 'Europe/Stockholm', '2024-05-07', at(0), at(24)],
  ['on the day before in UTC', 'Europe/Stockholm', '2024-05-07', at(1), at(3)],
  ['over the change to summer time', 'Europe/Stockholm', '2024-03-31', at(0, 30), at(10)],
  ['into the next day in UTC', 'America/New_York', '2024-05-07', at(19), at(21)],
])('a series %s is loaded as it was saved', (_name, zone, date, startTimeAvailable, endTimeAvailable) => {
  setTimeZone(zone);
  const typed = { interval: '2', maxParticipant: '1' };
  const saved = slot({ date, startTimeAvailable, endTimeAvailable, enabled: true, endDate: addDays(date, 30) });
  const { timeSlot, repeaterSettings } = toTimeSlotRequest({ ...saved, ...typed }, 'eva');
  expect(valuesOfSlot(timeSlot, repeaterSettings, getTimeSlotDate(timeSlot) ?? '')).toEqual({ ...saved, interval: 2 });
});

it('lets a trainer far from home save a slot that crosses midnight there', () => {
  setTimeZone('Asia/Tokyo');
  const atHome = {
    ...slot({}),
    date: '2024-05-07T13:00:00Z',
    startTimeAvailable: '13:00',
    endTimeAvailable: '18:00',
    startTimeUnavailable: '15:30',
    endTimeUnavailable: '16:00',
    maxParticipant: 1,
  };
  const values = valuesOfSlot(atHome, {}, '2024-05-07');
  expect(findFaults(values, occurrenceSchema)).toEqual({});
  expect(toTimeSlotRequest(values, 'eva').timeSlot).toMatchObject({
    date: atHome.date,
    startTimeAvailable: '13:00',
    endTimeAvailable: '18:00',
    startTimeUnavailable: '15:30',
    endTimeUnavailable: '16:00',
  });
});

it.each([
  ['2024-05-14', '2024-06-30'],
  ['2024-06-30', '2024-07-01'],
  ['2024-07-03', '2024-07-04'],
])('a series until 30 June that is moved to %s ends on %s', (date, endDate) => {
  const series = slot({ date: '2024-05-07', enabled: true, endDate: '2024-06-30' });
  expect(withDate(series, date)).toEqual({ ...series, date, endDate });
});

const REQUIRED = 'General.REQUIRED_FIELD';

it.each<[Partial<TimeSlotFormValues>, object]>([
  [{ endTimeAvailable: at(9, 1) }, {}],
  [{ endTimeAvailable: at(9) }, { startTimeAvailable: 'General.END_TIME_EARLIER_START_TIME_ERROR' }],
  [
    { startTimeUnavailable: at(10), endTimeUnavailable: at(13) },
    { endTimeAvailable: 'General.UNAVAILABLE_END_IS_LATER' },
  ],
  [{ startTimeUnavailable: at(10) }, { endTimeUnavailable: REQUIRED }],
  [{ endTimeUnavailable: at(10) }, { startTimeUnavailable: REQUIRED }],
  [{ trainingTypes: ['training'], location: '' }, {}],
  [{ location: ' ' }, { location: 'Calendar.LOCATION_IS_REQUIRED' }],
  [{ trainingTypes: [] }, { trainingTypes: 'Calendar.TRAINING_TYPE_MISSING' }],
  [{ participantType: 'group', maxParticipant: '1' }, { maxParticipant: 'General.SHOULD_BE_MORE_THAN_1' }],
  [{ participantType: 'group', maxParticipant: '' }, { maxParticipant: REQUIRED }],
  [{ enabled: true, endDate: addDays(addMonths(getToday(), 12), 2) }, { endDate: 'Calendar.NOT_LONGER_THAN_YEAR' }],
  [{ enabled: true, dayWeekArray: [] }, { dayWeekArray: 'TrainingDiary.RECURRENCE_ERRORS.NO_DAY_OF_WEEK' }],
  [{ enabled: true, dayWeekArray: [], currentTimeIntervalValue: 'REPEAT_MONTHLY', reps: '' }, {}],
  [{ enabled: true, recurrency: 'SEVERAL_TIMES', reps: 'x' }, { reps: REQUIRED }],
  [{ enabled: true, interval: '0' }, { interval: 'TrainingDiary.RECURRENCE_ERRORS.SMALL_INTERVAL' }],
])('%j has the errors %j', (changes, errors) => {
  expect(findFaults(slot(changes), timeSlotSchema)).toEqual(errors);
});

it.each([
  ['REPEAT_WEEKLY', '2024-03-05T12:00:00Z', 'Week (Mon, Wed), Until 5th Mar.'],
  ['REPEAT_WEEKLY', '2024-03-11T23:30:00Z', 'Week (Mon, Wed), Until 12th Mar.'],
  ['REPEAT_MONTHLY', '2024-03-22T12:00:00Z', 'Month, Until 22nd Mar.'],
  ['REPEAT_MONTHLY', undefined, 'Month'],
] as const)('%s until %s reads "%s"', (timeInterval, endDate, text) => {
  setTimeZone('Europe/Stockholm');
  expect(repeatText({ timeInterval, weekDays: ['MONDAY', 'WEDNESDAY'], endDate })).toBe(text);
});
