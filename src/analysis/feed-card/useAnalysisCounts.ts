import { useState } from 'react';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import { createLogger } from '@/core/log';
import { analysisCounts } from '../analysisCounts';

const logger = createLogger('MarnfeldBanners');

/** Begins with the last known counts, and loads them whenever the screen comes to the front. */
export const useAnalysisCounts = () => {
  const [counts, setCounts] = useState(analysisCounts.last);
  const [hasFailed, setHasFailed] = useState(false);

  const fetchInfo = () => {
    setHasFailed(false);
    analysisCounts
      .load()
      .then(setCounts)
      .catch((error: unknown) => {
        logger.error('Error when fetching data', error);
        setHasFailed(true);
      });
  };
  useFocusBlur(fetchInfo);

  return { counts, hasFailed, fetchInfo };
};
