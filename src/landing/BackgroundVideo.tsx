import { memo, useEffect, useRef, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import { useMayMove } from '@/components/hooks/useMayMove';
import { hasNativeDriver } from '@/platform/animation';
import { Video } from '@/platform/video';
import { useAppSelector } from '@/state/hooks';
import { isAppInitializing } from '@/state/session';
import { useSceneFit } from './useSceneFit';

/** Milliseconds until the landing has surely been drawn. */
const FIRST_SIGHT = 300;

/** `isDimmed`: there is more to read than a few words. */
export const BackgroundVideo = memo(({ isDimmed }: { isDimmed: boolean }) => {
  const [isPaused, setPaused] = useState(false);
  const [hasStill, setHasStill] = useState(false);
  const mayMove = useMayMove();
  const isInSight = useIsInSight();
  const scene = [styles.fill, { top: -useSceneFit().clipLift }];
  useFocusBlur(
    () => setPaused(false),
    () => setPaused(true),
  );
  return (
    <View style={styles.ground} aria-hidden>
      {/* The clip's first picture. It is small, and what is fetched later doesn't hold it up. */}
      <Image
        source={require('./assets/landing.jpg')}
        resizeMode="cover"
        onLoadEnd={() => setHasStill(true)}
        style={scene}
      />
      {hasStill && isInSight && mayMove && (
        <Video
          source={require('./assets/landing.mp4')}
          muted
          repeat
          paused={isPaused}
          resizeMode="cover"
          style={scene}
        />
      )}
      <Animated.View style={[styles.fill, styles.shade, { opacity: useFade(isDimmed ? 0.82 : 0.12) }]} />
    </View>
  );
});

/** The clip waits for it: to make its player takes the phone about as long as to draw the landing. */
const useIsInSight = () => {
  const isStarting = useAppSelector(isAppInitializing);
  const [isInSight, setInSight] = useState(false);
  useEffect(() => {
    if (isStarting) return;
    const timer = setTimeout(() => setInSight(true), FIRST_SIGHT);
    return () => clearTimeout(timer);
  }, [isStarting]);
  return isInSight;
};

const useFade = (opacity: number) => {
  const [current] = useState(() => new Animated.Value(opacity));
  const target = useRef(opacity);
  useEffect(() => {
    if (target.current === opacity) return;
    target.current = opacity;
    Animated.timing(current, { toValue: opacity, duration: 280, useNativeDriver: hasNativeDriver }).start();
  }, [current, opacity]);
  return current;
};

const styles = StyleSheet.create({
  // The colour of the clip's own ground, which it carries on below a lifted clip.
  ground: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: '#0a2c2b' },
  fill: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  shade: { backgroundColor: '#082c2b' },
});
