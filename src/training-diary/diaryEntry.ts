import type { AnalysisDayEntry, HorseEventSummary } from '@/core/api';

/** What the diary lists: an event, or the ride analyses of one day. */
export type DiaryEntry = HorseEventSummary | AnalysisDayEntry;

export const isAnalysisDay = (entry: object): entry is AnalysisDayEntry => 'date' in entry;
