import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { createEventEmitter } from '@/core/events';
import { systemAlert } from '@/platform/alert';
import { ErrorBoundary } from './ErrorBoundary';
import { lazyScreen } from './lazyScreen';
import { withLazyLoading } from './withLazyLoading';

const Greeting = ({ name }: { name: string }) => <Text>{`Hello ${name}`}</Text>;

it('loads a screen once, when its route is first focused', async () => {
  const load = jest.fn(async () => ({ default: Greeting }));
  const focus = createEventEmitter();
  const navigation = { addListener: (_: 'focus', listener: () => void) => focus.addListener(listener) };
  const Screen = lazyScreen(withLazyLoading<{ name: string; navigation: typeof navigation }>(load));

  const { unmount } = render(<Screen name="Anna" navigation={navigation} />);
  expect(load).not.toHaveBeenCalled();
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await act(async () => focus.emitEvent());
  expect(screen.getByText('Hello Anna')).toBeTruthy();

  unmount();
  render(<Screen name="Erik" navigation={navigation} />);
  await act(async () => focus.emitEvent());
  expect(screen.getByText('Hello Erik')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(1);
});

it('shows a screen at once whose code was fetched before', async () => {
  const Screen = withLazyLoading(async () => ({ default: Greeting }));
  await Screen.fetch();
  render(<Screen name="Anna" />);
  expect(screen.getByText('Hello Anna')).toBeTruthy();
});

it('offers to try again after code that fails, and then loads it anew', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const load = jest.fn(async () => ({ default: Greeting })).mockRejectedValueOnce(new Error('broken'));
  const Screen = withLazyLoading(load);
  await act(async () =>
    render(
      <ErrorBoundary>
        <Screen name="Anna" />
      </ErrorBoundary>,
    ),
  );
  expect(screen.getByText('The app crashed')).toBeTruthy();
  await act(async () => screen.getByRole('button').click());
  expect(screen.getByText('Hello Anna')).toBeTruthy();
});

it('keeps the screens that stand while the connection is gone, and loads when it is back', async () => {
  const alert = jest.spyOn(systemAlert, 'show').mockImplementation();
  const offline = Object.assign(new Error('offline'), { name: 'AsyncRequireError' });
  const Screen = withLazyLoading(jest.fn(async () => ({ default: Greeting })).mockRejectedValueOnce(offline));
  await act(async () => render(<Screen name="Anna" />));
  const [title, , buttons] = alert.mock.lastCall ?? [];
  expect([title, screen.queryByText('Hello Anna')]).toEqual(['Connection error', null]);
  await act(async () => buttons?.[0]?.onPress?.());
  expect(screen.getByText('Hello Anna')).toBeTruthy();
});
