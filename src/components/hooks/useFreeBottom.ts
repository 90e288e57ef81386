import { useSyncExternalStore } from 'react';
import { TabBarVisibility } from '@/core/tabBarVisibility';
import { useSafeAreaInsets } from '@/platform/safe-area';

const follow = (onChange: () => void) => TabBarVisibility.addVisibilityChangeListener(onChange).remove;

/** What a phone's own buttons cover of a screen that opens both over a tab bar and, in other tabs, without one. */
export const useFreeBottom = () => {
  const { bottom } = useSafeAreaInsets();
  const hasTabBar = useSyncExternalStore(follow, () => TabBarVisibility.isVisible);
  return hasTabBar ? 0 : bottom;
};
