import { useState } from 'react';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import { createLogger } from '@/core/log';
import { lastAnalysisCounts, loadAnalysisCounts } from '../analysisCounts';

const logger = createLogger('MarnfeldBanners');

/** Begins with the last known counts, and loads them whenever the screen comes to the front. */
export const useAnalysisCounts = () => {
  const [counts, setCounts] = useState(lastAnalysisCounts);
  const [hasFailed, setHasFailed] = useState(false);

  const fetchInfo = () => {
    setHasFailed(false);
    loadAnalysisCounts()
      .then(setCounts)
      .catch((error: unknown) => {
        logger.error('Error when fetching data', error);
        setHasFailed(true);
      });
  };
  useFocusBlur(fetchInfo);

  return { counts, hasFailed, fetchInfo };
};
