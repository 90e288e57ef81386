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

/** A screen with several prefixes hands its parts the function that puts the right one before their events. */
export const TrackEventContext = createContext<TrackEvent>(trackDiaryEvent);

export const useTrackEvent = () => useContext(TrackEventContext);
