import type { DailyFeed } from '@/core/api';
import { composeShareDailyFeedsMessage } from './composeShareDailyFeedsMessage';
import { changeLine, type LineField, mapFeedToValues, mapValuesToFeed } from './feedForm';

/** "Hay/5" is a line with a name and an amount, "/" one with neither. */
const linesFrom = (texts: string) =>
  texts.split(' ').map((line, key) => {
    const [name, amount] = line.split('/');
    return { key, name: name || null, amount: amount || null };
  });

it.each<[string, number, LineField, string | null, string]>([
  ['/', 0, 'name', 'Hay', 'Hay/'],
  ['Hay/', 0, 'amount', '5', 'Hay/5 /'],
  ['Hay/5 /', 0, 'amount', '55', 'Hay/55 /'],
  ['Hay/5 /', 0, 'amount', '', 'Hay/ /'],
  ['Hay/ /', 0, 'name', '', '/'],
  ['Hay/5 /', 1, 'name', null, 'Hay/5'],
  ['Hay/5 Oats/', 1, 'amount', null, 'Hay/5'],
  ['Hay/', 0, 'amount', null, 'Hay/'],
])('of the lines %s, line %i gets the %s %j: %s', (before, key, field, value, after) => {
  const lines = changeLine(linesFrom(before), key, field, value);
  expect(lines.map(({ name, amount }) => `${name ?? ''}/${amount ?? ''}`).join(' ')).toBe(after);
  expect(new Set(lines.map((line) => line.key)).size).toBe(lines.length);
});

it('sends a meal back without its type, and offers a line only where the server has no list', () => {
  const meal: DailyFeed = { id: 'm', horseId: 'h', type: 'lunch', time: '08:09:30', hayFeeds: [], hardFeeds: null };
  const empty = [{ name: null, amount: null }];
  expect(mapValuesToFeed(mapFeedToValues(meal, true))).toEqual({
    id: 'm',
    horseId: 'h',
    time: '8:9:00',
    hayFeeds: [],
    hardFeeds: empty,
    supplements: empty,
  });
  expect(mapFeedToValues(meal, false).supplements).toEqual([]);
});

it('shares the saved meals alone, with the lines that say something', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 10, 0, 30) });
  const message = composeShareDailyFeedsMessage('Saga', [
    {
      id: 'a',
      type: 'breakfast',
      name: 'Breakfast',
      time: '07:30:00',
      supplements: linesFrom('/20g'),
      hayFeeds: linesFrom('Hay/ /'),
    },
    { type: 'lunch', templateId: 'lunch' },
    { id: 'b', type: 'custom', time: '7:5:00' },
  ]);
  jest.useRealTimers();
  expect(message).toBe(
    'Daily feed - Saga\n\nBreakfast, 07.30\nHay, \n, 20g\n\n, 7.5\n\n\nDaily Feed powered by Tovanik, 2026-03-10',
  );
});
