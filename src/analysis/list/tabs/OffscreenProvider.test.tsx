import { act, render, screen } from '@testing-library/react';
import { TextInput } from 'react-native';
import { OffscreenProvider } from './OffscreenProvider';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('keeps the very same content for ten seconds after each leaving, and builds it anew later', () => {
  const tab = (isSelected: boolean) => (
    <OffscreenProvider>{isSelected && <TextInput placeholder="Search" />}</OffscreenProvider>
  );
  const { rerender } = render(tab(true));
  const field = screen.getByPlaceholderText('Search');
  const leaveFor = (millis: number) => {
    rerender(tab(false));
    expect(screen.queryByRole('textbox')).toBeNull();
    act(() => jest.advanceTimersByTime(millis));
    rerender(tab(true));
    return screen.getByRole('textbox');
  };
  expect(leaveFor(9000)).toBe(field);
  expect(leaveFor(9000)).toBe(field);
  expect(leaveFor(11_000)).not.toBe(field);
});
