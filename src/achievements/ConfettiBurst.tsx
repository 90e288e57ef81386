import { memo, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useMayMove } from '@/components/hooks/useMayMove';
import { hasNativeDriver } from '@/platform/animation';

const PIECES = 200;
const GOLDS = ['#C89512', '#FFEAAA', '#E1B03A', '#BD8900'];
const ABOVE_THE_WINDOW = 100;
const DURATION = 3600;
const MOMENTS = [0, 0.06, 0.14, 0.3, 0.5, 0.75, 1];

const between = (low: number, high: number) => low + Math.random() * (high - low);

/** It is flung out, slowed by the air, and sways down from there. */
const drawPiece = (time: Animated.Value, index: number, window: { width: number; height: number }) => {
  const follow = (outputRange: number[]) => time.interpolate({ inputRange: MOMENTS, outputRange });
  const flung = (moment: number) => 1 - Math.exp(-10 * moment);
  const turn = () => time.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${between(-1400, 1400)}deg`] });
  const aside = between(-0.55, 0.55) * window.width;
  const down = between(0, 0.45) * window.height;
  const fall = between(0.5, 1) * window.height;
  return {
    width: between(6, 10),
    height: between(9, 16),
    backgroundColor: GOLDS[index % GOLDS.length],
    transform: [
      { translateX: follow(MOMENTS.map((moment) => aside * flung(moment) + between(-30, 30) * moment)) },
      { translateY: follow(MOMENTS.map((moment) => down * flung(moment) + fall * moment)) },
      { rotate: turn() },
      { rotateX: turn() },
    ],
  };
};

/** Fires once, when it is first drawn. */
export const ConfettiBurst = memo(function ConfettiBurst() {
  const mayMove = useMayMove();
  const [isOver, setOver] = useState(false);
  return mayMove && !isOver ? <Falling setOver={setOver} /> : null;
});

const Falling = ({ setOver }: { setOver(isOver: boolean): void }) => {
  const window = useWindowDimensions();
  const [time] = useState(() => new Animated.Value(0));
  const [pieces] = useState(() =>
    Array.from({ length: PIECES }, (_, id) => ({ id, style: drawPiece(time, id, window) })),
  );

  useEffect(() => {
    const fall = Animated.timing(time, {
      toValue: 1,
      duration: DURATION,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: hasNativeDriver,
    });
    fall.start(({ finished }) => setOver(finished));
    return () => fall.stop();
  }, [time, setOver]);

  const opacity = time.interpolate({ inputRange: [0, 0.6, 1], outputRange: [1, 1, 0] });
  return (
    <View aria-hidden testID="confetti" style={styles.air}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>
        {pieces.map(({ id, style }) => (
          <Animated.View key={id} style={[styles.piece, style]} />
        ))}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  air: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: -ABOVE_THE_WINDOW, left: '50%', borderRadius: 2 },
});
