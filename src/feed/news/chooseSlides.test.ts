import { i18n } from '@/core/i18n';
import { getSummaryYear } from '@/yearly-summary/getSummaryYear';
import { chooseSlides } from './chooseSlides';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each([
  ['2025-06-30T23:59Z', false, 2024],
  ['2025-07-01T00:00Z', false, 2025],
  ['2025-12-23T23:59Z', false, 2025],
  ['2025-12-24T00:00Z', true, 2025],
  ['2026-01-31T23:59Z', true, 2025],
  ['2026-02-01T00:00Z', false, 2025],
])('at %s the recap is offered: %s, and its year is %i', (now, isOffered, year) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(chooseSlides()).toEqual([...(isOffered ? ['recap'] : []), 'dailyFeed', 'quote']);
  expect(getSummaryYear()).toBe(year);
});

it('shows the club in Swedish, before the quote', () => {
  jest.replaceProperty(i18n, 'locale', 'sv');
  expect(chooseSlides().slice(-3, -1).sort()).toEqual(['clubAppeal', 'clubPartners']);
});
