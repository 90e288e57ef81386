import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, type LayoutChangeEvent, type LayoutRectangle } from 'react-native';
import { useImmediateFeedbackState } from '@/components/hooks/useImmediateFeedbackState';
import { hasNativeDriver } from '@/platform/animation';

const DURATION = 150;

const glide = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: DURATION,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: hasNativeDriver,
  });

/**
 * A row of tabs whose indicator slides from tab to tab. The caller draws the indicator in the box of `firstTab` and as
 * wide as it; `currentTab` is the tab that the screen's route holds.
 */
export const useAnimatedTabSwitcher = <Tab extends string | number>(
  firstTab: Tab,
  currentTab: Tab,
  onTabChange: (tab: Tab) => void,
) => {
  const [tab, onTabPress] = useImmediateFeedbackState(currentTab, onTabChange);
  const layouts = useRef(new Map<Tab, LayoutRectangle>());
  const [{ offset, scale, indicatorStyle }] = useState(() => {
    const offset = new Animated.Value(0);
    const scale = new Animated.Value(1);
    return { offset, scale, indicatorStyle: { transform: [{ translateX: offset }, { scaleX: scale }] } };
  });

  const findPlace = (shownTab: Tab) => {
    const first = layouts.current.get(firstTab);
    const own = layouts.current.get(shownTab);
    // The stretch keeps the indicator's centre, so it is the centres that must meet.
    return first && own && { offset: own.x - first.x + (own.width - first.width) / 2, scale: own.width / first.width };
  };

  const onTabItemLayout = (laidOutTab: Tab, { nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width <= 0 || layout.height <= 0) return;
    layouts.current.set(laidOutTab, layout);
    const place = findPlace(tab);
    if (!place) return;
    offset.setValue(place.offset);
    scale.setValue(place.scale);
  };

  const slideTo = useEffectEvent((shownTab: Tab) => {
    const place = findPlace(shownTab);
    if (!place) return undefined;
    const slide = Animated.parallel([glide(offset, place.offset), glide(scale, place.scale)]);
    slide.start();
    return () => slide.stop();
  });
  useLayoutEffect(() => slideTo(tab), [tab]);

  return { indicatorStyle, tab, onTabPress, onTabItemLayout };
};
