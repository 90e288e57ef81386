import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { AnalysisListItem } from '@/core/api';
import { createObservableValue, type ObservableValue } from '@/core/events';

/** The id of the one analysis whose card plays. Outside React, so that a change redraws two cards and not the list. */
export type PlayingAnalysis = ObservableValue<string | undefined>;

const viewabilityConfig = { itemVisiblePercentThreshold: 100, waitForInteraction: true };

const createPlayer = () => {
  const playing: PlayingAnalysis = createObservableValue<string>();
  let firstInView: string | undefined;
  let isInFront = true;
  const follow = () => playing.set(isInFront ? firstInView : undefined);

  const onViewableItemsChanged = ({ viewableItems }: { viewableItems: { item?: AnalysisListItem }[] }) => {
    firstInView = viewableItems[0]?.item?.id ?? firstInView;
    follow();
  };
  const setInFront = (isFocused: boolean) => {
    isInFront = isFocused;
    follow();
  };
  return { playing, setInFront, viewability: { viewabilityConfig, onViewableItemsChanged } };
};

/** Once the list has been scrolled, the first card that shows whole plays; none while another screen covers the list. */
export const usePlayingAnalysis = () => {
  const [{ playing, setInFront, viewability }] = useState(createPlayer);
  const isFocused = useIsFocused();
  useEffect(() => setInFront(isFocused), [setInFront, isFocused]);
  return { playing, viewability };
};
