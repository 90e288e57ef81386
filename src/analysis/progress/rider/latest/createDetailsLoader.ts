/*
 * Gathers single requests for analysis details into batches and gives each caller its own part of
 * the shared answer.
 */
import { getProgressLatestAnalysesDetails } from '@/core/api/endpoints/analyses';
import type { LatestAnalysisDetails } from '@/core/api/records/analyses';
import { sleep } from '@/core/events';

const GATHERING_MILLISECONDS = 500;

/** The ids that are asked for within half a second share one request. */
export const createDetailsLoader = () => {
  let gathering: { ids: string[]; answer: Promise<{ details: LatestAnalysisDetails[] }> } | undefined;

  const startBatch = () => {
    const ids: string[] = [];
    const answer = sleep(GATHERING_MILLISECONDS).then(() => {
      // Cleared before the request is sent, so a later id starts a new batch instead of joining a
      // list that has already gone out. A failed request therefore spoils no later batch.
      gathering = undefined;
      return getProgressLatestAnalysesDetails(ids);
    });
    return { ids, answer };
  };

  return async (analysisId: string) => {
    // The first id starts the wait; those that follow are added to the array that the request will
    // read.
    gathering ??= startBatch();
    gathering.ids.push(analysisId);
    const { details } = await gathering.answer;
    return details.find(({ id }) => id === analysisId);
  };
};
