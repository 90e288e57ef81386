import { getRiderAnalysisResults } from '@/core/api';
import { analysisId, analysisIds } from '../../server/database/seedIds';
import type { Openings } from './opening';

export const analysisResults: Openings = {
  AnalysisResult: { params: { analysisId: analysisIds.shared }, shows: 'Part by Part' },
  DiaryAnalysisResult: { params: { analysisId: analysisIds.horse }, shows: 'About your result' },
  CreateAnalyticsHorseEvent: {
    params: async () => ({ date: (await getRiderAnalysisResults(analysisId)).analysisResults.date }),
    shows: 'Tovanik AI Analysis',
  },
};
