import { analysisId, riderId } from '../seedIds';
import { day } from '../time';
import type { AnalysisRecords } from './records';

export const seedAnalyses = (now: number): AnalysisRecords => ({
  analyses: [
    {
      id: analysisId,
      ownerId: riderId,
      name: 'Trot',
      date: new Date(now - 2 * day).toISOString().slice(0, 10),
      trackingMode: 'rider',
      pace: 'trot',
      videoSource: 'upload',
      horse: null,
      sharedWithUser: null,
      video: null,
      socialVideo: null,
      metrics: {},
      performance: null,
      averagePerformance: {},
      deviations: [],
    },
  ],
});
