/*
 * Follows the status document of one analysis and keeps its latest step as state, with the start
 * brought to epoch milliseconds.
 */
import { useEffect, useState } from 'react';
import { logError } from '@/core/log';
import { type DocumentData, documentDb } from '@/platform/document-db';

type AnalysisStep = { progress: number; startedAt: number };

const stepIn = (document: DocumentData | undefined): AnalysisStep | null => {
  const step = document?.analysisStep;
  if (typeof step !== 'object' || step === null || !('progress' in step)) return null;
  const start = step.startTimestamp;
  // Date.parse reads text; Number turns a Date into its milliseconds and leaves a number as it is.
  // A missing start gives NaN.
  return { progress: Number(step.progress), startedAt: typeof start === 'string' ? Date.parse(start) : Number(start) };
};

/** How far the server has come with an analysis; null until it has begun. */
export const useAnalysisStep = (analysisId: string) => {
  const [step, setStep] = useState<AnalysisStep | null>(null);
  // The function that watchDoc returns serves as the effect's cleanup, so a new id or an unmount
  // ends the old watch.
  useEffect(
    () =>
      documentDb.watchDoc(
        ['analysesStatuses', analysisId],
        (document) => setStep(stepIn(document)),
        (error) => logError('ProcessingAnalysisLoadingIndicator', 'Error getting snapshot', { error, analysisId }),
      ),
    [analysisId],
  );
  return step;
};
