import {
  formatDifferenceIncomePercent,
  formatDifferencePercent,
  getChartIncomeData,
  getCurrenciesTypes,
  getTotalIncomeThisWeek,
  selectedDateSpan,
  selectedIncomeDateSpan,
  startCurrency,
} from './figures';

it.each([
  [0, 120, -100],
  [0, 0, 0],
  [60, 0, 100],
  [60, undefined, 100],
  [undefined, 60, 0],
  [150, 100, '50'],
  [999, 1000, '-0'],
  [201, 200, '1'],
  [171, 200, '-15'],
])('tells %p minutes after %p as %p percent', (totalCurrentMonth, totalPreviousMonth, percent) => {
  expect(formatDifferencePercent({ totalCurrentMonth, totalPreviousMonth })).toBe(percent);
});

it('compares each currency with itself, and one that is new with nothing', () => {
  const totals = { totalCurrentMonth: { SEK: 0, EUR: 5000, GBP: 100 }, totalPreviousMonth: { EUR: 2500, SEK: 0 } };
  expect(formatDifferenceIncomePercent(totals)).toEqual({ SEK: 0, EUR: '100', GBP: 0 });
  expect(formatDifferenceIncomePercent(undefined)).toEqual({});
});

it.each([
  [undefined, ['SEK'], undefined],
  [{}, [], undefined],
  [{ SEK: 0, EUR: 1 }, ['SEK', 'EUR'], 'SEK'],
])('offers the currencies of %j', (amounts, codes, first) => {
  expect(getCurrenciesTypes(amounts).map(({ type }) => type)).toEqual(codes);
  expect(startCurrency(amounts)).toBe(first);
});

it('counts a day without the currency as 0, and a missing page as empty', () => {
  const days = [
    { aggregationUnitValue: '2024-03-04', income: { SEK: 100, EUR: 5 } },
    { aggregationUnitValue: '2024-03-05', income: { SEK: 200 } as Record<string, number> },
  ];
  const income = { average: {}, incomeStatistics: [days] };
  expect(getChartIncomeData(income, 0, 'EUR')).toEqual([5, 0]);
  expect([getTotalIncomeThisWeek(income, 0, 'SEK'), getTotalIncomeThisWeek(income, 1, 'SEK')]).toEqual([300, 0]);
  expect(selectedIncomeDateSpan(income, 0, 'week')).toEqual({ from: '2024-03-04', to: '2024-03-05', type: 'week' });
  expect(selectedIncomeDateSpan(income, 1, 'week').from).toBe('');
  expect(selectedDateSpan({ averagePerWeek: 0, dailyStatistics: [] }, 0, '')).toBeUndefined();
});
