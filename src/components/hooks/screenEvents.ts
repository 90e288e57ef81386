import { createContext, useContext, useEffect, useState } from 'react';
import { trackDiaryEvent } from '@/core/usageEvents';

/** Counts the opening and the closing of a screen, both under the prefix that it opened with. */
export const useLoadAndQuitEvents = (prefix: string) => {
  const [opened] = useState(prefix);
  useEffect(() => {
    trackDiaryEvent(`${opened}load`);
    return () => trackDiaryEvent(`${opened}quit`);
  }, [opened]);
};

export type TrackEvent = (name: string) => void;

/** How a screen's parts track their events. A screen with several prefixes provides a function that adds the right one. */
export const TrackEventContext = createContext<TrackEvent>(trackDiaryEvent);

export const useTrackEvent = () => useContext(TrackEventContext);
