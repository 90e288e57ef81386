import { useEffect } from 'react';
import { useObservableValue } from '@/components/hooks';
import { getMarnfeldPacesStats, Pace } from '@/core/api';
import { createObservableValue } from '@/core/events';
import { logError } from '@/core/log';
import { AuthEvents } from '@/state/session';
import { AnalysesListDataSource } from '../AnalysesListDataSource';
import { AnalysisReadyEmitter } from './paging/AnalysisReadyEmitter';

type PaceCounts = { walksNumber: number; trotsNumber: number; cantersNumber: number; mixedNumber: number };

const paceCounts = createObservableValue<PaceCounts>();
let newestFetch = 0;

AuthEvents.signedOut.addListener(() => {
  newestFetch += 1;
  paceCounts.set(undefined);
});

const fetchCounts = async () => {
  const own = ++newestFetch;
  try {
    const { paces } = await getMarnfeldPacesStats();
    if (own !== newestFetch) return;
    const countOf = (wanted: Pace) => paces.find(({ pace }) => pace === wanted)?.count ?? 0;
    paceCounts.set({
      walksNumber: countOf(Pace.WALK),
      trotsNumber: countOf(Pace.TROT),
      cantersNumber: countOf(Pace.CANTER),
      mixedNumber: countOf(Pace.MIXED),
    });
  } catch (error) {
    logError('CompletedAnalysesSectionHeader', 'Error loading paces count', error);
  }
};

/** The server's totals. Those of the last visit show at once, until the new ones are there. */
export const usePaceCounts = () => {
  useEffect(() => {
    void fetchCounts();
    const stops = [AnalysesListDataSource.follow(fetchCounts), AnalysisReadyEmitter.addEventListener(fetchCounts)];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
  return useObservableValue(paceCounts);
};
