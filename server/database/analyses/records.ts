export interface Analysis {
  id: string;
  ownerId: string;
  name: string;
  date: string;
  trackingMode: 'rider' | 'horse';
  pace: 'walk' | 'trot' | 'canter' | 'mixed';
  videoSource: 'live' | 'upload';
  horse: { id: string; name: string } | null;
  sharedWithUser: null;
  video: null;
  socialVideo: null;
  metrics: Record<string, unknown>;
  performance: null;
  averagePerformance: Record<string, number>;
  deviations: unknown[];
}

export interface AnalysisRecords {
  analyses: Analysis[];
}
