import { useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { cancelPressAfterDrag } from '@/platform/drag-area';

/** As near to its parent's top as the panel can be dragged. */
export const HIGHEST_POSITION = 50;

type Options = {
  initialPosition: number;
  maxPosition?: number;
  onMaxDragPositionReached?: () => void;
};

/**
 * The panel is laid out at its highest place and moved down by a transform, so that dragging costs no layout.
 * `restingPosition` is where it was released last; while it is dragged there is none.
 */
export const useDragPosition = ({ initialPosition, maxPosition, onMaxDragPositionReached }: Options) => {
  const [restingPosition, setRestingPosition] = useState<number | null>(initialPosition);
  const lowestPosition = useRef(Number.POSITIVE_INFINITY);
  const [{ translateY, panHandlers, toggle }] = useState(() => {
    let kept = initialPosition;
    const translateY = new Animated.Value(initialPosition - HIGHEST_POSITION);

    const moveTo = (distance: number) => {
      const position = Math.min(Math.max(HIGHEST_POSITION, kept + distance), lowestPosition.current);
      translateY.setValue(position - HIGHEST_POSITION);
      return position;
    };
    const release = (distance: number) => {
      kept = moveTo(distance);
      setRestingPosition(kept);
      if (maxPosition !== undefined && kept >= maxPosition) onMaxDragPositionReached?.();
    };
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // A drag that begins on a button of the header.
      onMoveShouldSetPanResponder: (_, { dy }) => Math.abs(dy) > 4,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => setRestingPosition(null),
      onPanResponderMove: (_, { dy }) => moveTo(dy),
      onPanResponderRelease: (_, { dy }) => {
        if (dy !== 0) cancelPressAfterDrag();
        release(dy);
      },
      onPanResponderTerminate: (_, { dy }) => release(dy),
    });
    const toggle = () => release((kept === HIGHEST_POSITION ? initialPosition : HIGHEST_POSITION) - kept);
    return { translateY, panHandlers, toggle };
  });

  /** Keeps the drag zone within reach; a panel that waits for its greatest position must be able to get there. */
  const limitTo = (position: number) => {
    if (maxPosition === undefined) lowestPosition.current = Math.max(HIGHEST_POSITION, position);
  };

  return { translateY, panHandlers, restingPosition, limitTo, toggle };
};
