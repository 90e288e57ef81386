import { type ReactNode, useState } from 'react';
import { Animated, PanResponder, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';
import { cancelPressAfterDrag, sidewaysDragStyle } from '@/platform/drag-area';

/** So far a finger may slip before a press becomes a swipe. */
const TAKE_OVER_DISTANCE = 10;
const FLICK_SPEED = 0.3;

const createSwipe = (width: number) => {
  const translateX = new Animated.Value(0);
  let rest = 0;
  const settle = (isOpen: boolean) => {
    rest = isOpen ? -width : 0;
    Animated.timing(translateX, { toValue: rest, duration: 150, useNativeDriver: hasNativeDriver }).start();
  };
  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { dx, dy }) =>
      Math.abs(dx) > Math.max(TAKE_OVER_DISTANCE, 2 * Math.abs(dy)),
    onPanResponderTerminationRequest: () => false,
    onPanResponderMove: (_, { dx }) => translateX.setValue(Math.min(0, Math.max(-width, rest + dx))),
    onPanResponderRelease: (_, { dx, vx }) => {
      cancelPressAfterDrag();
      settle(Math.abs(vx) > FLICK_SPEED ? vx < 0 : rest + dx < -width / 2);
    },
    onPanResponderTerminate: () => settle(rest < 0),
  });
  return { translateX, panHandlers, settle };
};

type Props = { width: number; onDelete: () => void; children: ReactNode };

/** A swipe to the left uncovers the action. A keyboard's focus does so too. */
export const SwipeToDelete = ({ width, onDelete, children }: Props) => {
  const [{ translateX, panHandlers, settle }] = useState(() => createSwipe(width));
  return (
    <View style={styles.frame}>
      <Touchable onPress={() => onDelete()} onFocus={() => settle(true)} style={[styles.action, { width }]}>
        <Text style={styles.actionText}>{t('Calendar.DELETE')}</Text>
      </Touchable>
      <Animated.View {...panHandlers} style={[styles.cover, sidewaysDragStyle, { transform: [{ translateX }] }]}>
        {children}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  action: {
    position: 'absolute',
    top: 1,
    right: 0,
    bottom: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.cherry,
  },
  actionText: { fontFamily: font.BOLD, fontSize: font.small, color: colors.white },
  cover: { backgroundColor: colors.white },
});
