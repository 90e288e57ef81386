import type { FoundUser, Horse, Pace, TrackingMode } from '@/core/api';

/** What the result screen starts by itself once the analysis shows. */
export type AnalysisResultAction = 'SHARE_WITH_STUDENT' | 'ASSIGN_HORSE';

type AnalysisResultParams = { analysisId: string; initialAction?: AnalysisResultAction | null };

export type AnalysisRouteParams = {
  ToolsHome: undefined;
  LiveTracking: { trackingMode: TrackingMode; pace: Pace };
  MyAnalytics: { tab?: number | string } | undefined;
  StudentAnalytics: { student: FoundUser; tab?: number | string };
  AnalysisResult: AnalysisResultParams;
  DiaryAnalysisResult: AnalysisResultParams;
  AnalyticsProgress: {
    trackingMode: string;
    studentId?: string;
    horseId?: string;
    horseInfo?: Pick<Horse, 'name' | 'photoAltSizes'>;
    metric?: string;
  };
};
