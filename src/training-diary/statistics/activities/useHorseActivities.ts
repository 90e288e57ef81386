import { useCallback, useEffect, useRef, useState } from 'react';
import { getEventsForCertainHorse, type HorseEventSummary } from '@/core/api';
import { timeZoneName } from '@/core/i18n';
import { logWarn } from '@/core/log';
import { type Period, periodToDateRange } from '../periods';

type List = {
  data: HorseEventSummary[];
  continuationToken?: string | null;
  loading?: boolean;
  loadingMore?: boolean;
  error?: boolean;
};

export const useHorseActivities = (horseId: string, period: Period) => {
  const [list, setList] = useState<List>({ data: [], loading: true });
  /** Only the answer to this one may change the list. */
  const awaited = useRef<{ token?: string } | null>(null);

  const loadPage = useCallback(
    async (token?: string) => {
      const request = { token };
      awaited.current = request;
      setList((held) => ({ ...held, loading: !token, loadingMore: Boolean(token) }));
      const { from, to } = periodToDateRange(period);
      const page = await getEventsForCertainHorse(from, to, timeZoneName, horseId, token).catch((error) =>
        logWarn('HorseActivities', 'Cannot load the events', { error }),
      );
      if (awaited.current !== request) return;
      awaited.current = null;
      setList(({ data }) =>
        page
          ? { data: token ? data.concat(page.events) : page.events, continuationToken: page.continuationToken }
          : { data, error: true },
      );
    },
    [horseId, period],
  );

  const loadHorseEvents = useCallback(() => void loadPage(), [loadPage]);

  useEffect(() => {
    loadHorseEvents();
    return () => {
      awaited.current = null;
    };
  }, [loadHorseEvents]);

  const handleLoadMoreActivities = () => {
    if (list.continuationToken && !awaited.current) void loadPage(list.continuationToken);
  };

  const removeEvent = useCallback(
    (eventId: string) => setList((held) => ({ ...held, data: held.data.filter(({ id }) => id !== eventId) })),
    [],
  );

  return { ...list, loadHorseEvents, handleLoadMoreActivities, removeEvent };
};
