import { useCallback, useEffect, useRef, useState } from 'react';
import { getEventsForCertainHorse, type HorseEventSummary } from '@/core/api';
import { timeZoneName } from '@/core/i18n';
import { logWarn } from '@/core/log';
import { type Period, periodToDateRange } from '../periods';

type List = {
  data: HorseEventSummary[];
  loading?: boolean;
  loadingMore?: boolean;
  error?: boolean;
};

export const useHorseActivities = (horseId: string, period: Period) => {
  const [list, setList] = useState<List>({ data: [], loading: true });
  /** Only the answer to this request may change the list. */
  const newest = useRef<symbol>(null);
  /** None while a page is on its way. Not state: the list may reach its end again before it is drawn anew. */
  const continuationToken = useRef<string | null>(null);

  const loadPage = useCallback(
    async (token?: string) => {
      const request = Symbol();
      newest.current = request;
      continuationToken.current = null;
      setList((held) => ({ ...held, loading: !token, loadingMore: Boolean(token) }));
      const { from, to } = periodToDateRange(period);
      const page = await getEventsForCertainHorse(from, to, timeZoneName, horseId, token).catch((error) =>
        logWarn('HorseActivities', 'Cannot load the events', { error }),
      );
      if (newest.current !== request) return;
      continuationToken.current = page?.continuationToken ?? null;
      setList(({ data }) => (page ? { data: token ? data.concat(page.events) : page.events } : { data, error: true }));
    },
    [horseId, period],
  );

  const loadHorseEvents = useCallback(() => void loadPage(), [loadPage]);

  useEffect(() => {
    loadHorseEvents();
    return () => {
      newest.current = null;
    };
  }, [loadHorseEvents]);

  const handleLoadMoreActivities = useCallback(() => {
    if (continuationToken.current) void loadPage(continuationToken.current);
  }, [loadPage]);

  const removeEvent = useCallback(
    (eventId: string) => setList((held) => ({ ...held, data: held.data.filter(({ id }) => id !== eventId) })),
    [],
  );

  return { ...list, loadHorseEvents, handleLoadMoreActivities, removeEvent };
};
