import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import { lazy, Suspense, useLayoutEffect, useState } from 'react';
import { TestWindow } from '@/components/testWindow';
import { createObservableValue } from '@/core/events';
import { sendSignal } from '@/platform/browser/signals';
import {
  NavigationEvents,
  scrollDisabledByPanResponder,
  useInterval,
  useLeavingRows,
  useObservableValue,
  useOneAtATime,
  useScrollDisabledByPanResponderAndroid,
  useScrollDisabledByPanResponderIos,
  useThrottledCallback,
} from '.';
import { useEachView, useReturn } from './useEachView';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('follows an observable value, also when it changed before the first drawing ended', () => {
  const observable = createObservableValue(1);
  const { result, rerender } = renderHook(
    ({ source }) => {
      const value = useObservableValue(source);
      useLayoutEffect(() => observable.set(2), []);
      return value;
    },
    { initialProps: { source: observable } },
  );
  expect(result.current).toBe(2);
  act(() => observable.set(3));
  rerender({ source: createObservableValue(0) });
  expect(result.current).toBe(3);
});

it('stops an iPhone list from scrolling while a swipe area holds the touch', () => {
  const ios = renderHook(() => [useScrollDisabledByPanResponderIos(), useScrollDisabledByPanResponderIos(false)]);
  const android = renderHook(() => useScrollDisabledByPanResponderAndroid());
  expect(ios.result.current).toEqual([true, false]);
  act(() => scrollDisabledByPanResponder.set(true));
  expect([ios.result.current, android.result.current]).toEqual([[false, false], undefined]);
  act(() => scrollDisabledByPanResponder.set(false));
  expect(ios.result.current).toEqual([true, false]);
});

const Rows = ({ onRemove }: { onRemove(row: string): void }) => {
  const [rows, setRows] = useState(['Saga', 'Bella', 'Ella']);
  useLeavingRows(rows.length);
  const remove = (row: string) => {
    onRemove(row);
    setRows(rows.filter((other) => other !== row));
  };
  return rows.map((row) => (
    <button type="button" key={row} onClick={() => remove(row)}>
      {row}
    </button>
  ));
};

describe('a second press', () => {
  it('does nothing while the first is at work, and is heard again after its end or failure', async () => {
    const { result } = renderHook(() => {
      const run = useOneAtATime('Test');
      return { run, isBusy: useObservableValue(run.isBusy) };
    });
    const press = (work: () => unknown) =>
      act(async () => {
        result.current.run(work);
      });
    let fail = (_: Error) => {};
    await press(
      () =>
        new Promise((_, reject) => {
          fail = reject;
        }),
    );
    const second = jest.fn();
    await press(second);
    expect([second.mock.calls.length, result.current.isBusy]).toEqual([0, true]);
    await act(async () => fail(new Error('No answer')));
    expect(result.current.isBusy).toBe(false);
    await press(second);
    expect(second).toHaveBeenCalledTimes(1);
  });

  it('leaves the row alone that has moved into the place of the first', () => {
    const onRemove = jest.fn();
    render(<Rows onRemove={onRemove} />, { wrapper: TestWindow });
    for (const detail of [1, 2, 1]) fireEvent.click(screen.getAllByRole('button')[0] as HTMLElement, { detail });
    expect(onRemove.mock.calls).toEqual([['Saga'], ['Bella']]);
  });
});

describe('useThrottledCallback', () => {
  it.each([
    ['the last call', undefined, 3],
    ['all calls together', (numbers: number[]) => numbers.reduce((sum, number) => sum + number), 6],
  ])('runs once with %s when the window ends', (_name, argumentsReducer, expected) => {
    const callback = jest.fn();
    const options = { wait: 1000, argumentsReducer };
    const { result } = renderHook(() => useThrottledCallback((value: number) => callback(value), [], options));
    for (const value of [1, 2, 3]) {
      result.current(value);
      jest.advanceTimersByTime(333);
    }
    expect(callback).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1);
    expect(callback.mock.calls).toEqual([[expected]]);
  });

  it('is made anew by its dependencies only and drops what waits when the component goes', () => {
    const callback = jest.fn();
    const { result, rerender, unmount } = renderHook(
      ({ id }) => useThrottledCallback(() => callback(id), [id], { wait: 500 }),
      { initialProps: { id: 'a' } },
    );
    const first = result.current;
    rerender({ id: 'a' });
    expect(result.current).toBe(first);
    rerender({ id: 'b' });
    expect(result.current).not.toBe(first);
    result.current();
    jest.advanceTimersByTime(500);
    expect(callback.mock.calls).toEqual([['b']]);
    result.current();
    unmount();
    result.current();
    jest.advanceTimersByTime(5000);
    expect(callback).toHaveBeenCalledTimes(1);
  });
});

it('restarts the interval for a new period only, and calls the latest callback', () => {
  const ticks: string[] = [];
  const { rerender } = renderHook(({ name, ms, disable }) => useInterval(() => ticks.push(name), ms, { disable }), {
    initialProps: { name: 'a', ms: 1000, disable: false },
  });
  jest.advanceTimersByTime(900);
  rerender({ name: 'b', ms: 1000, disable: false });
  jest.advanceTimersByTime(100);
  expect(ticks).toEqual(['b']);
  jest.advanceTimersByTime(900);
  rerender({ name: 'c', ms: 30_000, disable: false });
  jest.advanceTimersByTime(29_999);
  expect(ticks).toEqual(['b']);
  jest.advanceTimersByTime(1);
  rerender({ name: 'd', ms: 30_000, disable: true });
  jest.advanceTimersByTime(90_000);
  expect(ticks).toEqual(['b', 'c']);
});

const Seen = ({ story }: { story: string[] }) => {
  useEachView(() => story.push('view'));
  useReturn(() => story.push('return'));
  return null;
};

describe('useFocusBlur', () => {
  const Stack = createNativeStackNavigator<{ Home: undefined; Late: undefined; Other: undefined }>();
  let story: string[];
  let loadLateScreen: () => void;

  const hearAs = (name: string) => (
    <NavigationEvents onFocus={() => story.push(`${name} focus`)} onBlur={() => story.push(`${name} blur`)} />
  );
  const LateScreen = lazy(async () => {
    await new Promise<void>((resolve) => {
      loadLateScreen = resolve;
    });
    return { default: () => hearAs('late') };
  });

  beforeEach(() => {
    jest.useRealTimers();
    story = [];
  });

  it('tells of each focus once, also to a screen whose code arrives after it', async () => {
    const navigation = createNavigationContainerRef<{ Home: undefined; Late: undefined; Other: undefined }>();
    render(
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenLayout={({ children }) => <Suspense>{children}</Suspense>}>
          <Stack.Screen name="Home">{() => hearAs('home')}</Stack.Screen>
          <Stack.Screen name="Late" component={LateScreen} />
          <Stack.Screen name="Other">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
    await act(async () => {});
    expect(story).toEqual(['home focus']);
    await act(async () => navigation.navigate('Late'));
    expect(story).toEqual(['home focus', 'home blur']);
    await act(async () => loadLateScreen());
    await act(async () => navigation.navigate('Other'));
    await act(async () => navigation.goBack());
    expect(story.slice(2)).toEqual(['late focus', 'late blur', 'late focus']);
  });

  it('is a view, as is the return to the app; useReturn leaves out the first', async () => {
    const navigation = createNavigationContainerRef<{ Home: undefined; Late: undefined; Other: undefined }>();
    render(
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => <Seen story={story} />}</Stack.Screen>
          <Stack.Screen name="Other">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
    await act(async () => {});
    expect(story.splice(0)).toEqual(['view']);
    const visitAnotherApp = () =>
      act(async () => {
        sendSignal('appState', 'background');
        sendSignal('appState', 'active');
      });
    await visitAnotherApp();
    expect(story.splice(0)).toEqual(['view', 'return']);
    await act(async () => navigation.navigate('Other'));
    await visitAnotherApp();
    expect(story).toEqual([]);
    await act(async () => navigation.goBack());
    expect(story).toEqual(['view', 'return']);
  });
});
