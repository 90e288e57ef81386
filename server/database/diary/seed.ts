import { addDays, localTimeOf, momentOf, weekdayOf } from '../localTime';
import { horseIds } from '../seedIds';
import { byStart, newEvent } from './events';
import { type DiaryRecords, type HorseEvent, type Weekday, weekdays } from './records';
import { homeZone, seedHistory } from './seedHistory';
import { seriesFrom } from './series';

const reminder = (daysBefore: number) => ({
  daysBefore,
  timeHours: 9,
  pushNotificationShouldBeSent: true,
  emailShouldBeSent: false,
  smsShouldBeSent: false,
  timeZoneName: homeZone,
});

/** From tomorrow on. */
function seedPlans(now: number): HorseEvent[] {
  const today = localTimeOf(now, homeZone).day;
  const inDays = (days: number) => addDays(today, days);
  const next = (weekday: Weekday) => inDays(1 + ((weekdays.indexOf(weekday) - weekdayOf(today) + 6) % 7));

  const plan = (horseId: string, day: string, hour: number, trainingType: number, more: Partial<HorseEvent>) => {
    const start = momentOf({ day, minutes: hour * 60 }, homeZone);
    return seriesFrom(
      newEvent({ horseId, eventType: 'planned', start, duration: 60, trainingType, ...more }),
      homeZone,
    );
  };
  const weekly = (horseId: string, weekday: Weekday, hour: number, trainingType: number, comment: string) =>
    plan(horseId, next(weekday), hour, trainingType, {
      comment,
      recurrence: { recurrenceType: 'weekly', interval: 1, daysOfWeek: [weekday], repeatCount: 10, untilDate: null },
    });

  const { saga, bella, max } = horseIds;
  return [
    ...weekly(saga, 'TUESDAY', 17, 1, 'Lesson with Erik'),
    ...weekly(saga, 'THURSDAY', 17, 5, 'Poles and transitions'),
    ...weekly(saga, 'SATURDAY', 10, 4, 'Out with Lisa and Max'),
    ...weekly(bella, 'WEDNESDAY', 18, 2, 'Jumping group'),
    ...weekly(bella, 'SUNDAY', 12, 4, 'An easy round'),
    ...weekly(max, 'MONDAY', 15, 1, 'Schooling'),
    ...weekly(max, 'SATURDAY', 10, 4, 'Out with Anna and Saga'),
    ...plan(saga, inDays(16), 8, 34, { comment: 'New shoes all round', reminderSettings: reminder(1) }),
    ...plan(saga, inDays(27), 0, 35, { comment: 'Influenza', timeUnspecified: true, reminderSettings: reminder(7) }),
    ...plan(bella, inDays(9), 8, 34, { comment: 'Trim', reminderSettings: reminder(1) }),
    ...plan(bella, addDays(next('SATURDAY'), 14), 9, 6, {
      comment: 'Club show, 90 cm',
      duration: 180,
      reminderSettings: reminder(2),
      packingList: {
        listId: 'standard-competition',
        customTemplate: null,
        checkboxes: [true, false, false, true, false, true, false, false],
        notes: 'Borrow the trailer from Lisa.',
      },
    }),
  ];
}

export const seedDiary = (now: number): DiaryRecords => ({
  horseEvents: [...seedHistory(now), ...seedPlans(now)].sort(byStart),
  eventAttachments: [],
});
