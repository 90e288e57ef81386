import { type Ref, useCallback, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { homeSlot, isCopy, nearestSlot } from './carouselSlots';

export type CarouselHandle = {
  /** Moves to a slide by the shortest way. */
  snapTo(index: number, options?: { animated?: boolean }): void;
};

type Settings = {
  ref?: Ref<CarouselHandle>;
  slots: number[];
  loops: boolean;
  width: number;
  onSnap?(index: number): void;
};

/** A scroll has ended when no event of it has come for so long. Browsers don't report the end. */
const REST_MILLISECONDS = 90;
/** Browsers round offsets to device pixels. */
const REST_SLIP = 2;

export const useSnapping = ({ ref, slots, loops, width, onSnap }: Settings) => {
  const list = useRef<ScrollView>(null);
  const [shown, setShown] = useState(0);
  const slot = useRef(homeSlot(0, loops));
  const reported = useRef(0);
  /** The slide that a call asked for, until the next rest: a swipe may take the carousel back before that. */
  const asked = useRef<number>(undefined);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const goTo = useCallback(
    (next: number, animated: boolean) => {
      slot.current = next;
      list.current?.scrollTo({ x: next * width, animated });
    },
    [width],
  );

  const stay = useCallback(() => goTo(slot.current, false), [goTo]);

  // Another width or number of slides moves everything: the shown slide stays, or the last one takes its place.
  useLayoutEffect(() => {
    const count = loops ? slots.length - 2 : slots.length;
    const index = Math.min(reported.current, count - 1);
    reported.current = index;
    setShown(index);
    goTo(homeSlot(index, loops), false);
  }, [slots, loops, goTo]);

  useEffect(() => () => clearTimeout(restTimer.current), []);

  useImperativeHandle(
    ref,
    () => ({
      snapTo: (index, { animated = true } = {}) => {
        asked.current = index;
        // A jump may cause no scroll event, and nothing would then lead from a copy to its slide.
        goTo(animated ? nearestSlot(index, slot.current, slots) : homeSlot(index, loops), animated);
      },
    }),
    [goTo, slots, loops],
  );

  const rest = (x: number) => {
    const index = slots[slot.current];
    // Not at rest: a finger holds the carousel between two slides.
    if (index === undefined || Math.abs(x - slot.current * width) > REST_SLIP) return;
    if (isCopy(slot.current, slots, loops)) goTo(homeSlot(index, loops), false);
    const isAsExpected = index === reported.current && index === (asked.current ?? index);
    asked.current = undefined;
    if (isAsExpected) return;
    reported.current = index;
    onSnap?.(index);
  };

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { x } = nativeEvent.contentOffset;
    slot.current = Math.max(0, Math.min(slots.length - 1, Math.round(x / width)));
    setShown(slots[slot.current] ?? 0);
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(() => rest(x), REST_MILLISECONDS);
  };

  return { list, shown, followScroll, stay };
};
