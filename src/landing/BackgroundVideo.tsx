import { memo, useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import { useMayMove } from '@/components/hooks/useMayMove';
import { hasNativeDriver } from '@/platform/animation';
import { Video } from '@/platform/video';
import { useSceneFit } from './useSceneFit';

/** `isDimmed`: there is more to read than a few words. */
export const BackgroundVideo = memo(({ isDimmed }: { isDimmed: boolean }) => {
  const [isPaused, setPaused] = useState(false);
  const [hasStill, setHasStill] = useState(false);
  const mayMove = useMayMove();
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
      {hasStill && mayMove && (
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

const useFade = (opacity: number) => {
  const [current] = useState(() => new Animated.Value(opacity));
  useEffect(() => {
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
