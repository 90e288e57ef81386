import { timeZoneName } from '@/core/i18n/locale';
import { getJson, getUnauthorizedJson, patch, post, postJson, postQuestionJson, remove } from '../client';
import { path } from '../query';
import type {
  AnalysisChanges,
  AnalysisCounts,
  AnalysisListItem,
  AnalysisResults,
  AnalysisVideoMetadata,
  FoundUser,
  HorseComparisonAnalysis,
  HorseMetrics,
  HorseProgress,
  LatestAnalysisDetails,
  NewAnalysis,
  Pace,
  RiderMetrics,
  RiderProgress,
  TrackingMode,
} from '../records';
import { withSecondTry } from '../withSecondTry';

export const getAnalysesList = ({
  limit,
  continuationToken,
  sharedWith,
}: {
  limit?: number;
  continuationToken?: string | null;
  sharedWith?: string | null;
}) =>
  getJson<{ analyses: AnalysisListItem[]; continuationToken?: string | null }>('/trask-tools/analysis/rider', {
    limit,
    continuationToken,
    sharedWith,
  });

export const getAnalysesListIncrements = (analysisIds: string[]) =>
  getJson<{ analyses: AnalysisListItem[] }>('/trask-tools/analysis/list-increments', { ids: analysisIds.join(',') });

export const getRiderAnalysisResults = (analysisId: string) =>
  getJson<{ analysisResults: AnalysisResults }>(path`/trask-tools/analysis/rider/${analysisId}`);

// Who has picked a video, or shared a result, was in another app a moment ago: the next write is the one that gets lost.

export const patchRiderAnalysis = (analysisId: string, changes: AnalysisChanges) =>
  withSecondTry(() => patch(path`/trask-tools/analysis/rider/${analysisId}`, changes, { timeZoneName }));

export const deleteRiderAnalysis = (analysisId: string) =>
  withSecondTry(() => remove(path`/trask-tools/analysis/rider/${analysisId}`));

export const getMarnfeldStatisticsCardInfo = () => getJson<AnalysisCounts>('/trask-tools/analysis/rider/stats-card');

export const getMarnfeldPacesStats = () =>
  getJson<{ paces: { pace: Pace; count: number }[] }>('/trask-tools/analysis/paces-stats');

export const getInfoBeforeAnalysisStart = () =>
  getJson<{ shouldShowTipsFirst: boolean }>('/trask-tools/analysis/rider/check-not-paid-analysis-v2');

export const postCreateRiderAnalysis = (analysis: NewAnalysis) =>
  withSecondTry(() => postJson<{ analysisId: string }>('/trask-tools/analysis/rider', analysis));

export const postBeginUploadRiderSourceVideo = (analysisId: string, { contentType }: { contentType: string }) =>
  postJson<{ uploadUrl: string }>(path`/trask-tools/analysis/rider/${analysisId}/source-video-upload`, { contentType });

export const postNotifyRiderSourceVideoUploaded = (analysisId: string) =>
  postJson(path`/trask-tools/analysis/rider/${analysisId}/source-video-uploaded`);

export const postBeginUploadRiderAnalysis = (analysisId: string, { contentType }: { contentType: string }) =>
  postJson<{ uploadUrl: string; publicUrl: string }>(
    path`/trask-tools/analysis/rider/${analysisId}/analysis-video-upload`,
    { contentType },
  );

export const postMarkAnalysisReady = (
  analysisId: string,
  trackingMode: TrackingMode,
  report: { metrics: RiderMetrics | HorseMetrics; videoMetadata: AnalysisVideoMetadata },
) => postJson(path`/trask-tools/analysis/${trackingMode}/${analysisId}/mark-ready`, report);

export const postAnalysisVideoUploaded = (
  analysisId: string,
  trackingMode: TrackingMode,
  report: { analysisVideo: AnalysisVideoMetadata },
) => postJson(path`/trask-tools/analysis/${trackingMode}/${analysisId}/analysis-video-uploaded-v2`, report);

export const getRiderProgressScreenInfo = (sharedWith?: string | null) =>
  getJson<RiderProgress>('/trask-tools/analysis/rider/progress', { sharedWith });

/** A null among the ids stands for the analyses without a horse. */
export const getProgressScreenHorses = (studentId?: string | null) =>
  getJson<{ horsesIds: (string | null)[] }>('/trask-tools/analysis/horse/progress-list', { studentId });

export const getHorseProgressScreenInfo = (horseId?: string | null, sharedWith?: string | null) =>
  getJson<HorseProgress>('/trask-tools/analysis/horse/progress', { horseId, sharedWith });

export const getProgressLatestAnalysesDetails = (analysesIds: string[]) =>
  postQuestionJson<{ details: LatestAnalysisDetails[] }>('/trask-tools/analysis/rider/progress/latest/details', {
    analysesIds,
  });

export const getTrainerMarnfeldStudents = () =>
  getJson<{ students: FoundUser[] }>('/trask-tools/analysis/share/students');

export const getTrainerMarnfeldAnalyticsStudents = () =>
  getJson<{ students: FoundUser[] }>('/trask-tools/analysis/share/analytics-students');

export const getSearchMarnfeldUsers = (searchText: string, continuationToken?: string | null) =>
  getJson<{ results: FoundUser[] }>('/trask-tools/analysis/share/search-users', {
    q: searchText,
    ct: continuationToken,
  });

export const postShareAnalysisAccess = (analysisId: string, userId: string) =>
  withSecondTry(() => post(path`/trask-tools/analysis/${analysisId}/share/access`, { userId }));

export const postCreateShareUrlAsync = (analysisId: string, title: string, description: string) =>
  withSecondTry(() =>
    postJson<{ url: string }>(path`/trask-tools/analysis/${analysisId}/share/social`, { title, description }),
  );

export const getShouldShowAnalysisReminderPopup = () =>
  getJson<{ shouldShow: boolean }>('/trask-tools/analysis/reminders/show-popup');

export const postRememberAnalysisReminderPopupShown = () => post('/trask-tools/analysis/reminders/show-popup');

export const getTovanikComparisonAnalyses = (pace: Pace) =>
  getUnauthorizedJson<{ analyses: HorseComparisonAnalysis[] }>('/trask-tools/analysis/horse/comparisons/tovanik', {
    pace,
  });

export const getMyComparisonAnalyses = () =>
  getJson<{ analyses: HorseComparisonAnalysis[] }>('/trask-tools/analysis/horse/comparisons/my');
