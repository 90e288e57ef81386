import { cardExpiry } from './cardExpiry';

const march15 = new Date(2024, 2, 15);

it.each([
  [3, 2024, march15, 'expiresThisMonth'],
  [2, 2024, march15, 'expired'],
  [12, 2023, march15, 'expired'],
  [4, 2024, march15, 'none'],
  [1, 2025, march15, 'none'],
  [3, 2027, new Date(2027, 3, 1), 'expired'],
  [3, 2020, undefined, 'none'],
])('a card of %i/%i on %s: %s', (month, year, date, expected) => {
  expect(cardExpiry(month, year, date)).toBe(expected);
});
