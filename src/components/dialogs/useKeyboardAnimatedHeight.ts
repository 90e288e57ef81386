import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { isIOS } from '@/core/settings';
import { TabBarVisibility } from '@/core/tabBarVisibility';
import { keyboard } from '@/platform/keyboard';
import { useSafeAreaInsets } from '@/platform/safe-area';

/** What the tab bar takes from a screen's height, above the bottom inset. */
const TAB_BAR_ROOM = 64;

/** Android needs so long to tell that a keyboard which was sent away has gone. */
const LEAVING_TIME = 250;

/** How far the on-screen keyboard reaches into the place of the calling component. */
export const useKeyboardAnimatedHeight = () => {
  const [height] = useState(() => new Animated.Value(0));
  const isInNavigator = useContext(NavigationContext) !== undefined;
  const { bottom } = useSafeAreaInsets();
  const inset = useRef(bottom);
  useEffect(() => {
    inset.current = bottom;
  }, [bottom]);

  useEffect(() => {
    const moveTo = (toValue: number, delay = 0) =>
      Animated.timing(height, { toValue, delay, easing: Easing.out(Easing.cubic), useNativeDriver: false }).start();
    const onShow = (event: { height: number }) => {
      const isAboveTabBar = isInNavigator && TabBarVisibility.isVisible;
      // Beside a keyboard of its own, a phone shows only a bar, lower than the tabs.
      moveTo(Math.max(0, event.height - (isAboveTabBar ? TAB_BAR_ROOM + inset.current : 0)));
    };
    const onHide = () => moveTo(0);
    const stops = isIOS
      ? [keyboard.onWillShow(onShow), keyboard.onWillHide(onHide)]
      : [keyboard.onDidShow(onShow), keyboard.onDidHide(onHide)];
    // Where a dialog's own field takes over the keyboard of the form below, Android has nothing to tell.
    if (!isIOS && !isInNavigator && keyboard.height() > 0) moveTo(keyboard.height(), LEAVING_TIME);
    return () => {
      for (const stop of stops) stop();
    };
  }, [height, isInNavigator]);

  return height;
};
