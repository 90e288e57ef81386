import { useState } from 'react';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import { type AnalysisCounts, getMarnfeldStatisticsCardInfo } from '@/core/api';
import { createLogger } from '@/core/log';
import { AuthEvents } from '@/state/session';

const logger = createLogger('MarnfeldBanners');

/** One for each sign-in, so that a late answer ends in the cache of the person who asked. */
let cache: { counts?: AnalysisCounts } = {};
AuthEvents.signedOut.addListener(() => {
  cache = {};
});

/** Begins with the last known counts, and loads them whenever the screen comes to the front. */
export const useAnalysisCounts = () => {
  const [counts, setCounts] = useState(cache.counts);
  const [hasFailed, setHasFailed] = useState(false);

  const fetchInfo = () => {
    const ownCache = cache;
    setHasFailed(false);
    getMarnfeldStatisticsCardInfo()
      .then((loaded) => {
        ownCache.counts = loaded;
        setCounts(loaded);
      })
      .catch((error: unknown) => {
        logger.error('Error when fetching data', error);
        setHasFailed(true);
      });
  };
  useFocusBlur(fetchInfo);

  return { counts, hasFailed, fetchInfo };
};
