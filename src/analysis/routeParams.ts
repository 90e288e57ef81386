import type { FoundUser } from '@/core/api';
import type { Undescribed } from '@/navigator/paramShapes';

export type AnalysisRouteParams = {
  ToolsHome: undefined;
  LiveTracking: Undescribed;
  MyAnalytics: { tab?: number | string } | undefined;
  StudentAnalytics: { student: FoundUser; tab?: number | string };
  AnalysisResult: { analysisId: string; initialAction?: string };
  DiaryAnalysisResult: { analysisId: string; initialAction?: string };
  AnalyticsProgress: { trackingMode: string; studentId?: string; horseId?: string; horseInfo?: object };
};
