/*
 * Places its children in a pill around a point and moves the pill there in 300 ms whenever x or y
 * changes. One animated value lives as long as the component, and each change starts a new glide
 * from wherever the last one was stopped.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { radius, shadow, space } from '@/components/design';
import { colors } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';

/** A pill centred on its place, which glides when that changes. */
export const AnimatedAngleBox = ({ x, y, children }: { x: number; y: number; children: ReactNode }) => {
  // The initializer runs on mount alone, so the pill first appears at its place without gliding
  // in.
  const [place] = useState(() => new Animated.ValueXY({ x, y }));
  useEffect(() => {
    const glide = Animated.timing(place, {
      toValue: { x, y },
      duration: 300,
      useNativeDriver: hasNativeDriver,
      isInteraction: false,
    });
    glide.start();
    return () => glide.stop();
  }, [place, x, y]);

  return (
    <Animated.View style={[styles.centering, { transform: place.getTranslateTransform() }]}>
      <View style={styles.pill}>{children}</View>
    </Animated.View>
  );
};

/**
 * Half the side of the centring box: for x 50 it spans -50 to 150, with the pill in the middle.
 */
const REACH = 100;

const styles = StyleSheet.create({
  centering: {
    position: 'absolute',
    left: -REACH,
    top: -REACH,
    width: 2 * REACH,
    height: 2 * REACH,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  pill: {
    ...shadow.card,
    paddingVertical: space.xSmall,
    paddingHorizontal: space.small,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
});
