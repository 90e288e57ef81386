import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { TabBarVisibility } from '@/core/tabBarVisibility';
import * as safeArea from '@/platform/safe-area';
import { ListSwitches } from '@/transactions/list/ListSwitches';

test('the switches under a list stand above the buttons of Android, unless a tab bar does', () => {
  jest.spyOn(safeArea, 'useSafeAreaInsets').mockReturnValue({ top: 24, right: 0, bottom: 48, left: 0 });
  render(<ListSwitches isNewestFirst hidesDrafts={false} onFlipOrder={() => undefined} />);
  const roomBelow = () => StyleSheet.flatten(screen.root.props.style).paddingBottom;
  expect(roomBelow()).toBe(48);
  act(() => TabBarVisibility.onVisibilityChange(true));
  expect(roomBelow()).toBe(0);
});
