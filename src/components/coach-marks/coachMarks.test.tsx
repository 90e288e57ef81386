import { act, render, screen } from '@testing-library/react';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { TestWindow } from '@/components/testWindow';
import { appWindow, type Frame } from '@/platform/window';
import { getHighlightedElementBounds } from '@/state/app-messages';
import { createStore } from '@/state/store';
import { constructClipPath, type HighlightProps, OnboardPopup, withOnboardingHighlighting } from '.';
import { placePanel } from './placePanel';

const WINDOW = { width: 390, height: 844 };
const bounds = { x: 10, y: 100, width: 50, height: 40 };

it('cuts a rounded hole, widened side by side', () => {
  const path = constructClipPath({ bounds, options: { padding: 5, paddingHorizontal: -3, paddingTop: 0 } }, WINDOW);
  expect(path).toMatch(/^M0 0H390V844H0ZM22 100h26a9 9 0 0 1 9 9v27/);
});

it.each([
  ['at the top', 100, { top: 569, height: 275, isCompact: false }],
  ['reaching below the hint', 530, { top: 339, height: 170, isCompact: true }],
  ['as deep as can be covered', 739, { top: 548, height: 170, isCompact: true }],
  ['in the tab bar', 789, { top: 569, height: 275, isCompact: false }],
])('a view %s gets the hint where it leaves the view free', (_, y, panel) => {
  expect(placePanel({ bounds: { ...bounds, y }, options: { padding: 5 } }, WINDOW, 275)).toEqual(panel);
});

describe('measuring', () => {
  const Marked = withOnboardingHighlighting()(({ highlightRef }: HighlightProps) => <View ref={highlightRef} />);
  const measure = jest.spyOn(appWindow, 'measureInWindow');
  const readAt = (y: number, size = 40): Frame => ({ x: 0, y, width: size, height: size });

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  it('follows the view until it rests, then shows the hint', async () => {
    const store = createStore();
    measure.mockResolvedValue(readAt(100));
    for (const reading of [readAt(0, 0), readAt(300), readAt(200)]) measure.mockResolvedValueOnce(reading);
    render(
      <Provider store={store}>
        <TestWindow>
          <Marked highlightId="other" />
          <Marked highlightId="feedTab" />
          <OnboardPopup
            highlightId="feedTab"
            headerLabel="Home"
            mainTextLabel="All about you"
            nextLabel="Next"
            onPressNext={() => undefined}
            onPressCancel={() => undefined}
          />
          <Text>Screen</Text>
        </TestWindow>
      </Provider>,
    );
    const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
    await pass(0);
    expect(screen.queryByText('Home')).toBeNull();
    await pass(100);
    expect(getHighlightedElementBounds(store.getState())).toEqual(readAt(300));
    expect(screen.queryByText('Home')).not.toBeNull();
    await pass(5000);
    expect(getHighlightedElementBounds(store.getState())).toEqual(readAt(100));
    expect(measure).toHaveBeenCalledTimes(5);
  });
});
