import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { logUnhandled } from '@/core/log';
import type { loadTopicDetails, loadTopicsSeries } from '@/state/feed';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppState } from '@/state/types';

/**
 * The store holds one record for all screens of a kind, so a screen that comes to the front again may find another's
 * there, and then asks anew. Tells whether what is held, or on its way, is this screen's.
 */
export const useOwnRecord = (
  routeId: string,
  load: typeof loadTopicDetails | typeof loadTopicsSeries,
  getAskedId: (state: AppState) => string | null,
) => {
  const id = String(routeId);
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const askedByAnyone = useAppSelector(getAskedId);
  const [askedHere, setAskedHere] = useState<string>();
  const isOwn = askedHere === id && askedByAnyone === id;

  const ask = useEffectEvent((wanted: string) => {
    if (isOwn) return;
    setAskedHere(wanted);
    dispatch<unknown>(load(wanted)).catch(logUnhandled('Topics'));
  });
  useEffect(() => {
    if (isFocused) ask(id);
  }, [id, isFocused]);

  return isOwn;
};
