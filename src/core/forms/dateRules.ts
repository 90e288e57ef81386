import dayjs from 'dayjs';
import { addMethod, type Flags, type Reference, Schema } from 'yup';

declare module 'yup' {
  interface Schema<TType, TContext, TDefault, TFlags extends Flags> {
    /** This {hour, minute} is earlier than the other field's; passes while either is incomplete. */
    timeLessThan(other: Reference, message?: string): this;
    timeGreaterThan(other: Reference, message?: string): this;
    /** This date is not before the other field's; passes while that is empty. */
    compareDates(earliest: Reference, message?: string): this;
    /** The date is less than so many years away. */
    notLongerThanYearsCount(years: number, message: string): this;
  }
}

const readDate = (value: unknown) => dayjs(value instanceof Date ? value : String(value));

const readWhole = (value: unknown) => Number.parseInt(String(value), 10);

const minutesOfDay = (value: unknown): number | undefined => {
  if (typeof value !== 'object' || value === null) return undefined;
  const hour = readWhole(Reflect.get(value, 'hour'));
  const minute = readWhole(Reflect.get(value, 'minute'));
  return hour >= 0 && minute >= 0 ? hour * 60 + minute : undefined;
};

const addTimeRule = (name: string, isInOrder: (own: number, other: number) => boolean) => {
  addMethod(
    Schema,
    name,
    function compareTime(other: Reference, message = 'General.END_TIME_EARLIER_START_TIME_ERROR') {
      return this.test('compareTime', message, (value, context) => {
        const own = minutesOfDay(value);
        const others = minutesOfDay(context.resolve(other));
        return own === undefined || others === undefined || isInOrder(own, others);
      });
    },
  );
};

addTimeRule('timeLessThan', (own, other) => own < other);
addTimeRule('timeGreaterThan', (own, other) => own > other);

addMethod(
  Schema,
  'compareDates',
  function compareDates(earliest: Reference, message = 'General.END_TIME_EARLIER_START_TIME_ERROR') {
    return this.test('compareDates', message, (value, context) => {
      const other = context.resolve(earliest);
      return !other || !readDate(other).isAfter(readDate(value));
    });
  },
);

addMethod(Schema, 'notLongerThanYearsCount', function notLongerThanYearsCount(years: number, message: string) {
  return this.test(
    'notLongerThanYearsCount',
    message,
    (value) => !value || readDate(value).isBefore(dayjs().add(years, 'year')),
  );
});
