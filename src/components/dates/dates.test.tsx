import { act, fireEvent, render, screen, within } from '@testing-library/react';
import type { ReactElement } from 'react';
import { TestWindow } from '@/components/testWindow';
import { type DateInput, yyyyMmDdToDate } from '@/core/format';
import { setTimeZone } from '@/core/format/setTimeZone.testing';
import * as phone from '@/core/settings/platform';
import type { DateTimePickerProps } from '@/platform/date-time-picker';
import { DateCalendarPicker } from './DateCalendarPicker';
import { DatePicker } from './DatePicker';
import { COMMON_PERIOD_DAY_COLOR, periodMarks, SELECTED_PERIOD_DAY_COLOR } from './dayMarks';
import { MonthCalendar } from './MonthCalendar';
import { TimePicker } from './TimePicker';

let mockPicker: DateTimePickerProps | undefined;

jest.mock('@/core/settings/platform', () => ({ __esModule: true, isIOS: false }));
jest.mock('@/platform/date-time-picker', () => ({
  DateTimePicker: (props: DateTimePickerProps) => {
    mockPicker = props;
    return null;
  },
}));

const show = (element: ReactElement) => render(element, { wrapper: TestWindow }).rerender;

const pick = (date: Date | undefined) => act(() => mockPicker?.onChange(date));
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));

beforeEach(() => {
  mockPicker = undefined;
  jest.useFakeTimers({ now: new Date(2024, 5, 10, 12), doNotFake: ['queueMicrotask'] });
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

describe('the marks of a period', () => {
  const first = new Date(2024, 5, 3, 9);
  const last = yyyyMmDdToDate('2024-06-30');
  const greenDays = (every?: number) =>
    Object.entries(periodMarks(first, last, every)).flatMap(([day, { color }]) =>
      color === SELECTED_PERIOD_DAY_COLOR ? Number(day.slice(8)) : [],
    );

  it('runs from the first day to the last', () => {
    const marks = Object.values(periodMarks(first, last));
    expect(marks).toHaveLength(28);
    expect(marks.filter(({ startingDay, endingDay }) => startingDay || endingDay)).toEqual([
      expect.objectContaining({ startingDay: true, color: COMMON_PERIOD_DAY_COLOR }),
      expect.objectContaining({ endingDay: true }),
    ]);
  });

  it.each([
    [7, [3, 10, 17, 24]],
    [14, [3, 17]],
    [undefined, []],
  ])('lets each %p-th day stand out', (every, days) => expect(greenDays(every)).toEqual(days));

  it('marks each day once when the clock changes', () => {
    expect(Object.keys(periodMarks(new Date(2024, 9, 26), new Date(2024, 9, 28, 12)))).toEqual([
      '2024-10-26',
      '2024-10-27',
      '2024-10-28',
    ]);
  });

  it('marks nothing when the last day comes before the first', () => {
    expect(periodMarks(first, new Date(2024, 5, 2))).toEqual({});
  });
});

it('begins the weeks of a month on Monday', () => {
  show(<MonthCalendar current="2024-09-15" onDayPress={jest.fn()} />);
  const days = screen.getAllByRole('radio').map((day) => day.getAttribute('aria-label'));
  expect([days[0], days[6]]).toEqual(['Monday 26 August 2024', 'Sunday 1 September 2024']);
});

describe('the month calendar', () => {
  it('turns its pages within the limits and follows its owner', () => {
    const draw = (current: string) => (
      <MonthCalendar current={current} minDate="2024-05-20" maxDate="2024-07-01" onDayPress={jest.fn()} />
    );
    const redraw = show(draw('2024-06-10'));
    press('May 2024');
    expect(screen.getByRole('heading').textContent).toBe('May 2024');
    press('April 2024');
    expect(screen.getByRole('heading').textContent).toBe('May 2024');
    redraw(draw('2024-07-01'));
    expect(screen.getByRole('heading').textContent).toBe('July 2024');
  });
});

it('is one stop of the tab key, with the arrow keys leading from day to day', () => {
  show(<MonthCalendar current="2024-06-10" onDayPress={jest.fn()} />);
  const stops = screen.getAllByRole('radio').filter(({ tabIndex }) => tabIndex === 0);
  act(() => stops[0]?.focus());
  for (const key of ['ArrowDown', 'ArrowLeft']) fireEvent.keyDown(document.activeElement ?? document.body, { key });
  expect([stops.length, document.activeElement?.getAttribute('aria-label')]).toEqual([1, 'Sunday 16 June 2024']);
});

describe('the calendar field', () => {
  const onValueChange = jest.fn();
  beforeEach(() => onValueChange.mockReset());
  const pressDay = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));

  it.each([
    ['a day within the limits', 'Thursday 20 June 2024', yyyyMmDdToDate('2024-06-20')],
    ['the earliest date for a day before it', 'Sunday 2 June 2024', new Date(2024, 5, 10, 14)],
    ['the latest date for a day after it', 'Sunday 30 June 2024', new Date(2024, 5, 25, 8)],
  ])('reports %s', (_, day, expected) => {
    show(
      <DateCalendarPicker
        title="Until"
        minDate={new Date(2024, 5, 10, 14)}
        maxDate={new Date(2024, 5, 25, 8)}
        onValueChange={onValueChange}
      />,
    );
    press(/^Until/);
    pressDay(day);
    expect(onValueChange).not.toHaveBeenCalled();
    press('OK');
    expect(onValueChange.mock.calls).toEqual([[expected]]);
  });

  it.each(['America/New_York', 'Europe/Stockholm', 'Pacific/Auckland'])(
    'shows the day that was pressed in %s',
    (zone) => {
      setTimeZone(zone);
      const field = (value: DateInput) => (
        <DateCalendarPicker title="Until" value={value} onValueChange={(date) => redraw(field(date))} />
      );
      const redraw = show(field(null));
      press('Until');
      pressDay('Sunday 30 June 2024');
      press('OK');
      expect(screen.queryByRole('button', { name: 'Until, 2024-06-30 (Sun)' })).not.toBeNull();
    },
  );

  it('reports nothing without a choice or without OK', () => {
    show(<DateCalendarPicker title="Until" onValueChange={onValueChange} />);
    press(/^Until/);
    press('OK');
    act(() => jest.runAllTimers());
    press(/^Until/);
    pressDay('Thursday 20 June 2024');
    press('Close');
    expect(onValueChange).not.toHaveBeenCalled();
  });
});

describe('the date and time fields', () => {
  const onValueChange = jest.fn();
  beforeEach(() => onValueChange.mockReset());

  it("reports what Android's dialog picked, raised to the earliest date", () => {
    const minDate = new Date(2024, 5, 10, 14);
    show(<DatePicker title="Date" value={new Date(2020, 0, 1)} minDate={minDate} onValueChange={onValueChange} />);
    press(/^Date/);
    expect(mockPicker?.value).toEqual(new Date(2024, 5, 10, 12));
    pick(undefined);
    expect(onValueChange).not.toHaveBeenCalled();
    press(/^Date/);
    pick(new Date(2024, 5, 10, 9));
    expect(onValueChange.mock.calls).toEqual([[minDate]]);
  });

  it("reports an iPhone's spinner on OK, wherever it was left", () => {
    jest.replaceProperty(phone, 'isIOS', true);
    show(<TimePicker title="Time" value={{ hour: 7, minute: 5 }} onValueChange={onValueChange} />);
    press(/^Time/);
    expect(mockPicker?.value).toEqual(new Date(2000, 1, 1, 7, 5));
    pick(new Date(2000, 1, 1, 18, 30));
    press('Close');
    act(() => jest.runAllTimers());
    expect(onValueChange).not.toHaveBeenCalled();
    press(/^Time/);
    press('OK');
    expect(onValueChange.mock.calls).toEqual([[{ hour: 18, minute: 30 }]]);
  });

  it('resets unless it is disabled', () => {
    const order: string[] = [];
    const draw = (disabled: boolean) => (
      <DatePicker
        title="Date"
        value="2024-03-05T12:00:00"
        canResetValue
        disabled={disabled}
        trackReset={() => order.push('tracked')}
        onValueChange={(value) => order.push(`value ${JSON.stringify(value)}`)}
      />
    );
    const redraw = show(draw(true));
    expect(
      within(screen.getByRole('button', { name: 'Date, 2024-03-05 (Tue)' })).getByText('2024-03-05 (Tue)'),
    ).not.toBeNull();
    press(/Clear/i);
    expect(order).toEqual([]);
    redraw(draw(false));
    press(/Clear/i);
    expect(order).toEqual(['tracked', 'value ""']);
  });
});
