import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { hasNativeDriver } from '@/platform/animation';
import { ClipArea } from '@/platform/clip-area';
import { moveFocusTo } from '@/platform/move-focus';

type Props = {
  /** One name for each slide; a slide keeps its state as long as its name stays in the list. */
  slides: readonly string[];
  /** The slide at rest, and the one to move to. */
  currentIndex: number;
  targetIndex: number;
  onSettled: () => void;
  renderSlide: (index: number) => ReactNode;
};

/** One slide to a page. Only its owner moves it, never a finger. */
export const SlideCarousel = ({ slides, currentIndex, targetIndex, onSettled, renderSlide }: Props) => {
  const { width } = useWindowDimensions();
  const position = useGlide(targetIndex, onSettled);
  const currentSlide = useFocusOnArrival(currentIndex);
  const isMoving = currentIndex !== targetIndex;
  return (
    <ClipArea style={styles.window}>
      <Animated.View style={[styles.slides, { transform: [{ translateX: Animated.multiply(position, -width) }] }]}>
        {slides.map((name, index) => (
          <View
            key={name}
            ref={index === currentIndex ? currentSlide : undefined}
            collapsable={false}
            style={{ width }}
          >
            {Math.abs(index - currentIndex) <= 1 && (
              // Out of sight a slide must not take the focus either.
              <View style={isMoving || index === currentIndex ? styles.slide : styles.ready}>{renderSlide(index)}</View>
            )}
          </View>
        ))}
      </Animated.View>
    </ClipArea>
  );
};

const useFocusOnArrival = (index: number) => {
  const slide = useRef<View>(null);
  const focusedIndex = useRef(index);
  useEffect(() => {
    if (focusedIndex.current !== index && slide.current) moveFocusTo(slide.current);
    focusedIndex.current = index;
  }, [index]);
  return slide;
};

const useGlide = (targetIndex: number, onSettled: () => void) => {
  const [position] = useState(() => new Animated.Value(targetIndex));
  const settle = useEffectEvent(onSettled);
  useEffect(() => {
    const glide = Animated.timing(position, {
      toValue: targetIndex,
      duration: 280,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: hasNativeDriver,
    });
    glide.start(({ finished }) => {
      if (finished) settle();
    });
    return () => glide.stop();
  }, [position, targetIndex]);
  return position;
};

const styles = StyleSheet.create({
  window: { flexGrow: 1 },
  slides: { flexGrow: 1, flexDirection: 'row' },
  slide: { flexGrow: 1, paddingHorizontal: 16 },
  ready: { display: 'none' },
});
