import type { HorseMetrics, Orientation, RiderAngleKey, RiderMetrics } from './metrics';
import type { FoundUser } from './people';
import type { PhotoAltSizes } from './photos';

export const AnalysisStatus = { ANALYZING: 'analyzing', PAID: 'paid' } as const;
export type AnalysisStatus = (typeof AnalysisStatus)[keyof typeof AnalysisStatus];

export const TrackingMode = { RIDER: 'rider', HORSE: 'horse' } as const;
export type TrackingMode = (typeof TrackingMode)[keyof typeof TrackingMode];

export const Pace = { WALK: 'walk', TROT: 'trot', CANTER: 'canter', MIXED: 'mixed' } as const;
export type Pace = (typeof Pace)[keyof typeof Pace];

export const VideoSource = { LIVE_TRACKING: 'live', VIDEO_UPLOAD: 'upload' } as const;
export type VideoSource = (typeof VideoSource)[keyof typeof VideoSource];

export type AnalysisVideo = {
  publicUrl: string;
  durationMillis: number;
  posterUrl?: string | null;
  blurhash?: string | null;
};

type Measured =
  | { trackingMode: typeof TrackingMode.RIDER; metrics: RiderMetrics }
  | { trackingMode: typeof TrackingMode.HORSE; metrics: HorseMetrics };

export type AnalysisListItem = Measured & {
  id: string;
  status: AnalysisStatus;
  name: string;
  pace: Pace;
  /** "YYYY-MM-DD" */
  date: string;
  /** None until the analysed video is on the server. */
  analysisVideo?: AnalysisVideo | null;
  videoSource: VideoSource;
  horse?: { name: string; photo?: PhotoAltSizes | null } | null;
  sharedWithStudent?: { id: string; photoAltSizes?: PhotoAltSizes | null } | null;
};

/** An analysis tied to a diary event. */
export type EventAnalysis = Measured & {
  id: string;
  status: AnalysisStatus;
  user: { id: string };
  sharedWithUser?: { id: string } | null;
  video?: Omit<AnalysisVideo, 'publicUrl'> | null;
  name: string;
  videoSource: VideoSource;
};

export const MetricPerformance = {
  NEUTRAL: 'neutral',
  GOOD: 'good',
  OK: 'ok',
  BAD: 'bad',
  NO_RESULT: 'noResult',
} as const;
export type MetricPerformance = (typeof MetricPerformance)[keyof typeof MetricPerformance];

export const ExerciseCategoryName = { MOUNTED: 'mounted', UNMOUNTED: 'unmounted' } as const;
export type ExerciseCategoryName = (typeof ExerciseCategoryName)[keyof typeof ExerciseCategoryName];

export type DeviationExercise = {
  actualTitle: string;
  images: { publicUrl: string }[];
  howToText: string;
  helpsWithText: string;
  targetsText: string;
  carefulText: string;
};

export type DeviationExerciseCategory = { name: ExerciseCategoryName; exercises: DeviationExercise[] };

/** One thing that a rider could improve. */
export type Deviation = {
  metricName: RiderAngleKey;
  performance: MetricPerformance;
  improvementSuggestion: string;
  exerciseCategories: DeviationExerciseCategory[];
};

export type HorseExerciseLevelRecord = {
  blurb: string;
  video?: { url: string; width: number; height: number } | null;
  how: string[];
  tips: string;
  caution: string;
};

/** The levels stand in order of rising difficulty. */
export type HorseExercise = { title: string; levels: HorseExerciseLevelRecord[] };

/** From 0 (far from ideal) to 1; null for a view that was not analysed. */
export type OrientationScores = Partial<Record<Orientation, number | null>>;

type RiderResults = {
  trackingMode: typeof TrackingMode.RIDER;
  metrics: RiderMetrics;
  performance: OrientationScores;
  averagePerformance: OrientationScores;
  deviations: Deviation[];
};

type HorseResults = {
  trackingMode: typeof TrackingMode.HORSE;
  metrics: HorseMetrics;
  exercise: { data: HorseExercise };
};

export type AnalysisResults = (RiderResults | HorseResults) & {
  id: string;
  name: string;
  /** "YYYY-MM-DD" */
  date: string;
  pace: Pace;
  videoSource: VideoSource;
  horse?: { id: string; name: string } | null;
  sharedWithUser?: Pick<FoundUser, 'id' | 'name' | 'photoAltSizes'> | null;
  /** Null until a live recording's video has been uploaded. */
  video?: AnalysisVideo | null;
  socialVideo?: Omit<AnalysisVideo, 'durationMillis'> | null;
};

/** `metrics` when the phone has measured them. */
export type NewAnalysis = {
  videoSource: VideoSource;
  name: string;
  pace: Pace;
  trackingMode: TrackingMode;
  metrics?: RiderMetrics | HorseMetrics;
  recordingDate?: string | null;
};

export type AnalysisChanges = { name?: string; date?: string } | { horseId: string | null };

export type AnalysisVideoMetadata = {
  contentType: string;
  /** In bytes, as text. */
  fileSize: string;
  durationMillis: number;
  publicUrl: string;
};

export type AnalysisCounts = { analysesDone: number; analysesPaid: number; analysesPaidThisMonth: number };

export type LatestAnalysisDetails = { id: string; deviations: Deviation[] };

export type RiderProgressEntry = {
  id: string;
  name: string;
  date: string;
  metrics: RiderMetrics;
  performance: OrientationScores;
  averagePerformance: OrientationScores;
};

/** The analyses of each pace, oldest first. */
export type RiderProgress = {
  performances: Partial<Record<Pace, RiderProgressEntry[]>>;
  deviations: Partial<Record<Pace, Deviation[]>>;
};

export type HorseProgressEntry = { id: string; name: string; date: string; pace: Pace; metrics: HorseMetrics };

/** Newest first. */
export type HorseProgress = { performances: HorseProgressEntry[] };

export type HorseComparisonAnalysis = {
  id: string;
  name: string;
  pace: Pace;
  horse?: { name: string } | null;
  video?: { posterUrl: string; blurhash?: string | null } | null;
  /** Picks the colours of the picture drawn when there is no video. */
  hash: number;
  metrics: HorseMetrics;
};
