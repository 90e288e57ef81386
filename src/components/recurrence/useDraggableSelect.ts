import { useLayoutEffect, useMemo, useRef } from 'react';
import type { GestureResponderEvent, View } from 'react-native';

type Selection = { selected: readonly boolean[]; onSelectedChange(selected: boolean[]): void };

type Frame = { x: number; y: number; width: number; height: number };

const holds = (frame: Frame | undefined, x: number, y: number) =>
  frame !== undefined && frame.x <= x && x <= frame.x + frame.width && frame.y <= y && y <= frame.y + frame.height;

/** The item on which a drag begins is toggled, and every item that the finger crosses takes the same state. */
export const useDraggableSelect = (selection: Selection) => {
  const newest = useRef(selection);
  useLayoutEffect(() => {
    newest.current = selection;
  });

  const count = selection.selected.length;
  const itemsProps = useMemo(() => {
    const views: (View | null)[] = Array(count).fill(null);
    const frames: (Frame | undefined)[] = Array(count).fill(undefined);
    // It keeps its own selection: two moves may come before the owner has drawn the first.
    let drag: { target: boolean; selected: readonly boolean[] } | undefined;

    const apply = (index: number) => {
      if (!drag || index < 0 || drag.selected[index] === drag.target) return;
      const { target } = drag;
      const selected = drag.selected.map((isSelected, position) => (position === index ? target : isSelected));
      drag = { target, selected };
      newest.current.onSelectedChange(selected);
    };
    const begin = (index: number) => {
      views.forEach((view, position) => {
        // Not in the window: on Android that lies a status bar away from where touches are counted.
        view?.measure((_left, _top, width, height, x, y) => {
          frames[position] = { x, y, width, height };
        });
      });
      const { selected } = newest.current;
      drag = { target: !selected[index], selected };
      apply(index);
    };
    const end = () => {
      drag = undefined;
    };
    const shared = {
      onStartShouldSetResponder: () => true,
      onResponderTerminationRequest: () => false,
      onResponderMove: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
        apply(frames.findIndex((frame) => holds(frame, pageX, pageY))),
      onResponderRelease: end,
      onResponderTerminate: end,
    };

    return views.map((_, index) => ({
      ...shared,
      ref: (view: View | null) => {
        views[index] = view;
      },
      onResponderGrant: () => begin(index),
    }));
  }, [count]);

  return { itemsProps };
};
