import { useRef, useState } from 'react';
import type { CarouselHandle } from './useSnapping';

/** The slide that a looping carousel's arrows and dots count from. */
export const useCarouselPlace = (count: number) => {
  const carousel = useRef<CarouselHandle>(null);
  const [place, onSnap] = useState(0);
  const moveTo = (slide: number) => {
    const wrapped = (count + slide) % count;
    // At once, so that a press while the slides still move leads one further.
    onSnap(wrapped);
    carousel.current?.snapTo(wrapped);
  };
  return { carousel, index: Math.min(place, count - 1), onSnap, moveTo };
};
