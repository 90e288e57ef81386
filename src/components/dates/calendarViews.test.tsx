import { act, fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, createRef } from 'react';
import { Text } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { scrollDisabledByPanResponder } from '@/components/hooks/scrollLock';
import { setTimeZone } from '@/core/format/setTimeZone.testing';
import { CalendarMonthWeek } from './CalendarMonthWeek';
import * as diary from './diaryMarkings';
import { InfinitePager, type InfinitePagerHandle } from './InfinitePager';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 13, 12), doNotFake: ['queueMicrotask'] }));
afterEach(() => {
  jest.useRealTimers();
});

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.click(button(name));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/** A gesture passes over a move that has the time of the one before. */
let eventTime = 0;

const mouse = (type: string, target: Element, x: number) => {
  const event = new MouseEvent(type, { bubbles: true, button: 0, buttons: type === 'mouseup' ? 0 : 1 });
  eventTime += 16;
  const place = { pageX: { value: x }, pageY: { value: 0 }, timeStamp: { value: eventTime } };
  fireEvent(target, Object.defineProperties(event, place));
};
const hold = (target: Element, dx: number) => {
  mouse('mousedown', target, 200);
  for (const part of [0.5, 1]) mouse('mousemove', target, 200 + dx * part);
};
const drag = (target: Element, dx: number) => {
  hold(target, dx);
  mouse('mouseup', target, 200 + dx);
  fireEvent.click(target);
  wait(0);
};

describe("the diary's markings", () => {
  const start = '2024-03-05T12:00:00Z';
  const logged = { start, eventType: 'logged' } as const;
  const rated = { ...logged, isRatedActivity: true };
  const planned = { start, eventType: 'planned' } as const;
  const special = { isSpecialActivity: true };

  it.each([
    [[logged], [diary.halvedLoggedDot]],
    [
      [planned, rated, logged, rated],
      [diary.halvedLoggedDot, diary.loggedDot, diary.plannedDot],
    ],
    [[{ ...logged, ...special }], [diary.halvedLoggedDot, diary.highlightedLoggedDot]],
    [
      [rated, { ...rated, ...special }, planned, { ...planned, ...special }],
      [diary.highlightedLoggedDot, diary.highlightedPlannedDot],
    ],
  ])('gives a day one dot of each kind, in order (%#)', (events, dots) => {
    setTimeZone('Europe/Stockholm');
    expect(diary.createDiaryCalendarMarkings(events, [])['2024-03-05']).toEqual({ dots });
  });

  it("counts in the device's days, adds a dot for each analyses entry and selects today", () => {
    setTimeZone('America/New_York');
    jest.setSystemTime(new Date('2024-03-14T01:00:00Z'));
    const today = { date: '2024-03-13' };
    expect(diary.createDiaryCalendarMarkings([{ ...rated, start: '2024-03-14T00:30:00Z' }], [today, today])).toEqual({
      '2024-03-13': { selected: true, dots: [diary.loggedDot, diary.analysisDot, diary.analysisDot] },
    });
  });
});

describe('the pager', () => {
  const open = (minItem?: number) => {
    const pager = createRef<InfinitePagerHandle>();
    const [onItemChange, onPress] = [jest.fn(), jest.fn()];
    const { unmount } = render(
      <InfinitePager
        ref={pager}
        initialItem={4}
        itemWidth={300}
        minItem={minItem}
        onItemChange={onItemChange}
        renderItem={(item) => (
          <Touchable onPress={onPress}>
            <Text>item {item}</Text>
          </Touchable>
        )}
      />,
    );
    return { pager, onItemChange, onPress, unmount };
  };

  it.each([
    [-15, [], 1],
    [-16, [], 0],
    [-50, [], 0],
    [-51, [5], 0],
    [51, [3], 0],
  ])('answers a drag of %d with the turns %p and %d presses', (dx, turns, presses) => {
    const { onItemChange, onPress } = open();
    drag(button('item 4'), dx);
    expect([onItemChange.mock.calls.flat(), onPress.mock.calls.length]).toEqual([turns, presses]);
  });

  it('jumps with two items drawn, of which only the current one can be reached, and stops at the lowest', () => {
    const { pager, onItemChange } = open(0);
    for (const item of [9, 9, -3]) act(() => pager.current?.scrollToItem(item));
    expect(screen.getAllByText(/item/).map(({ textContent }) => textContent)).toEqual(['item 0', 'item 9']);
    expect(screen.getByRole('button').textContent).toBe('item 0');
    drag(button('item 0'), 120);
    expect(onItemChange.mock.calls.flat()).toEqual([9, 0]);
  });

  it('draws the neighbours of an item that rests, out of reach', () => {
    open();
    wait(1000);
    expect(screen.getAllByText(/item/).map(({ textContent }) => textContent)).toEqual(['item 4', 'item 5', 'item 3']);
    expect(screen.getByRole('button').textContent).toBe('item 4');
  });

  it('frees the list around it when it goes away in the middle of a drag', () => {
    const { unmount } = open();
    hold(button('item 4'), 40);
    expect(scrollDisabledByPanResponder.get()).toBe(true);
    unmount();
    mouse('mouseup', document.body, 0);
    wait(0);
    expect(scrollDisabledByPanResponder.get()).toBe(false);
  });
});

describe('the calendar', () => {
  type Settings = Partial<ComponentProps<typeof CalendarMonthWeek>> & { visibleDate: string };
  const open = (settings: Settings) => {
    const [changes, onDayPress] = [[] as string[], jest.fn()];
    const draw = (visibleDate: string) => (
      <CalendarMonthWeek
        isWeek={false}
        markedDates={{}}
        {...settings}
        visibleDate={visibleDate}
        onVisibleDateChange={(date) => {
          changes.push(date);
          select(date);
        }}
        onDayPress={onDayPress}
      />
    );
    const { rerender } = render(draw(settings.visibleDate));
    const select = (date: string) => rerender(draw(date));
    return { changes, onDayPress, select };
  };
  const title = () => screen.getByRole('heading').textContent;

  it('turns months by arrow and swipe, never to a day before the first one', () => {
    const { changes, onDayPress } = open({ visibleDate: '2024-01-31', minDate: '2024-01-30' });
    press('February 2024');
    drag(button('Monday 5 February 2024'), 150);
    press('December 2023');
    press('Friday 5 January 2024');
    expect(changes).toEqual(['2024-02-29', '2024-01-30', '2024-01-30']);
    expect([title(), onDayPress.mock.calls]).toEqual(['January 2024', [['2024-01-30']]]);
  });

  it('reports the Monday of each week turned to, and stops at the week of the first day', () => {
    const { changes } = open({ isWeek: true, visibleDate: '2024-03-13', minDate: '2024-03-13' });
    expect([button('Week 10').textContent, button('Week 10').getAttribute('aria-disabled')]).toEqual([
      '10 (Mar)',
      'true',
    ]);
    press('Week 12');
    wait(0);
    expect([title(), screen.getByText('Mar 18, 2024')]).toEqual(['Week 12', expect.anything()]);
    press('Week 11');
    wait(1000);
    expect(changes).toEqual(['2024-03-18', '2024-03-11']);
  });

  it('follows a date chosen elsewhere once it has rested', () => {
    const { changes, select } = open({ isWeek: true, visibleDate: '2024-03-13' });
    select('2024-04-03');
    wait(300);
    select('2024-04-10');
    wait(499);
    expect(title()).toBe('Week 11');
    wait(1);
    wait(1000);
    expect([title(), changes]).toEqual(['Week 15', ['2024-04-08']]);
  });

  const loadedPeriod = { fromInclusive: '2024-02-26', toInclusive: '2024-06-02' };
  const byPeriod = { displayLoadingAccordingToLoadedPeriod: true, loadedPeriod };
  it.each<[Settings, boolean]>([
    [{ ...byPeriod, visibleDate: '2024-05-15' }, false],
    [{ ...byPeriod, visibleDate: '2024-06-01' }, true],
    [{ ...byPeriod, visibleDate: '2024-06-01', isWeek: true }, false],
    [{ ...byPeriod, visibleDate: '2024-05-15', loadedPeriod: null }, true],
    [{ loadedPeriod, visibleDate: '2024-08-01' }, false],
    [{ visibleDate: '2024-05-15', isLoading: true }, true],
  ])('tells whether it is loading (%#)', (settings, isShown) => {
    open(settings);
    expect(screen.queryByRole('progressbar') !== null).toBe(isShown);
  });
});
