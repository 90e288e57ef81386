import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { DragContainer } from './DragContainer';
import { SyncSafeAreaView, type SyncSafeAreaViewProps } from './SyncSafeAreaView';

describe('safe-area view', () => {
  it.each<[string, SyncSafeAreaViewProps, string]>([
    ['margins', { mode: 'margin', edges: ['top'], style: { marginVertical: 10 } }, 'margin 34 0 10 0'],
    ['all edges', { style: { paddingTop: 8, paddingVertical: 4, padding: 50 } }, 'padding 32 0 24 0'],
    ['no edge', { edges: [], style: { paddingTop: 8, paddingHorizontal: 16 } }, 'padding 8 16 0 16'],
  ])('adds the insets to its own spacing: %s', (_, props, expected) => {
    render(
      <SafeAreaInsetsContext.Provider value={{ top: 24, bottom: 20, left: 0, right: 0 }}>
        <SyncSafeAreaView testID="view" {...props} />
      </SafeAreaInsetsContext.Provider>,
    );
    const computed = getComputedStyle(screen.getByTestId('view'));
    const [kind] = expected.split(' ');
    const sides = ['top', 'right', 'bottom', 'left'].map((side) =>
      Number.parseInt(computed.getPropertyValue(`${kind}-${side}`) || '0', 10),
    );
    expect([kind, ...sides].join(' ')).toBe(expected);
  });
});

describe('drag container', () => {
  const point = (type: string, pageY: number) => {
    const event = new MouseEvent(type, { bubbles: true, buttons: 1 });
    fireEvent(screen.getByText('Transactions'), Object.defineProperty(event, 'pageY', { value: pageY }));
  };

  const drag = (distance: number) => {
    point('mousedown', 300);
    point('mousemove', 300 + distance);
    point('mouseup', 300 + distance);
  };

  // The click that ends a drag is swallowed until the next turn.
  afterEach(() => new Promise((resolve) => setTimeout(resolve)));

  it.each([
    ['at its greatest position', [240], 1],
    ['just above it', [239], 0],
    ['from the highest place on, which it does not pass', [-300, 449], 0],
    ['once per release', [-300, 450, 0], 2],
  ])('reports a release %s', (_, distances, times) => {
    const onReached = jest.fn();
    render(
      <DragContainer
        maxPosition={500}
        onMaxDragPositionReached={onReached}
        headerElement={<Text>Transactions</Text>}
      />,
    );
    distances.forEach(drag);
    expect(onReached).toHaveBeenCalledTimes(times);
  });

  it('rises and sinks again by presses on its handle', () => {
    render(<DragContainer />);
    const panel = screen.getByRole('button').parentElement?.parentElement;
    fireEvent.click(screen.getByRole('button', { name: 'Show more' }));
    expect(panel?.style.transform).toBe('translateY(0px)');
    fireEvent.click(screen.getByRole('button', { name: 'Show less' }));
    expect(panel?.style.transform).toBe('translateY(210px)');
  });
});
