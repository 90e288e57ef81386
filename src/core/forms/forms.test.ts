import dayjs from 'dayjs';
import { mixed, object, priceValidator, ref, vatValidator } from '@/core/forms';

describe('the rules of price and VAT fields', () => {
  it.each([
    ['', true, true],
    [null, true, true],
    [undefined, true, true],
    ['25', true, true],
    ['0.5', true, true],
    ['0', false, true],
    ['-1', false, false],
    ['25.0', false, false],
    ['025', false, false],
    ['+25', false, false],
    [' 25', false, false],
    ['2,5', false, false],
    ['1e+21', false, false],
    ['.', false, false],
    ['Infinity', false, false],
  ])('%p as a price: %p, as a VAT: %p', (value, isPrice, isVat) => {
    expect(priceValidator.isValidSync(value)).toBe(isPrice);
    expect(vatValidator.isValidSync(value)).toBe(isVat);
  });

  it('tells the person in words, not by a key', () => {
    expect(() => priceValidator.validateSync('25.0')).toThrow('Invalid price');
  });
});

describe('the rules for time and date fields', () => {
  const schema = object({
    start: mixed().timeLessThan(ref('end')),
    end: mixed().timeGreaterThan(ref('start'), 'too early'),
    until: mixed().notLongerThanYearsCount(10, 'too far'),
  });
  const errorsOf = (values: object): string[] => {
    try {
      schema.validateSync(values, { abortEarly: false });
      return [];
    } catch (error) {
      return error instanceof Error && 'errors' in error ? [...(error.errors as string[])].sort() : ['?'];
    }
  };
  const time = (hour: number | string, minute: number | string) => ({ hour, minute });
  const both = ['General.END_TIME_EARLIER_START_TIME_ERROR', 'too early'];

  it.each([
    [time(9, 59), time('10', '00'), []],
    [time(10, 30), time(10, 30), both],
    [time(11, 0), time('10', '59'), both],
    [time(11, 0), undefined, []],
    [time(11, 0), 0, []],
    [time('', ''), time(1, 0), []],
  ])('from %p to %p: %p', (start, end, errors) => {
    expect(errorsOf({ start, end })).toEqual(errors);
  });

  it('limits a date to less than so many years from now', () => {
    expect(errorsOf({ until: dayjs().add(10, 'year').subtract(1, 'minute').toDate() })).toEqual([]);
    expect(errorsOf({ until: dayjs().add(10, 'year').add(1, 'minute').toISOString() })).toEqual(['too far']);
  });
});
