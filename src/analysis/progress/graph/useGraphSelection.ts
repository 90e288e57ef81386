/*
 * Keeps the selected index together with the list it was chosen from, and hands out the props that
 * legend items need. Pressing an item selects it and scrolls the graph to it; pressing it again
 * clears the selection.
 */
import { useCallback, useRef, useState } from 'react';
import type { GraphHandle } from './ScrollableProgressGraph';

/** Which point of a graph is selected. Another list of analyses starts with none. */
export const useGraphSelection = (analyses: readonly unknown[]) => {
  const graph = useRef<GraphHandle>(null);
  const [selection, setSelection] = useState<{ analyses: unknown; index: number } | null>(null);
  // Compared by identity, so callers must keep the same array between renders, or the selection is
  // lost.
  const selectedIndex = selection?.analyses === analyses ? selection.index : null;

  const select = useCallback(
    (index: number) => {
      setSelection({ analyses, index });
      graph.current?.scrollToPoint(index);
    },
    [analyses],
  );

  const onPress = useCallback(
    (index: number) => (index === selectedIndex ? setSelection(null) : select(index)),
    [select, selectedIndex],
  );

  const legendProps = (index: number) => ({
    index,
    isSelected: index === selectedIndex,
    isDimmed: selectedIndex !== null && index !== selectedIndex,
    onPress,
  });

  return { graph, selectedIndex, select, legendProps };
};
