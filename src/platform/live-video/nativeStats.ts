import type { AudioNetworkStatsEvent, VideoNetworkStatsEvent } from './contract';

/** Android hands over the counters themselves, an iPhone a JSON text of them. */
const countersOf = <Counters extends object>(event: Counters | { jsonStats: string }): Counters =>
  'jsonStats' in event ? JSON.parse(event.jsonStats || '{}') : event;

export const audioStatsOf = countersOf<AudioNetworkStatsEvent['audioStats']>;
export const videoStatsOf = countersOf<VideoNetworkStatsEvent['videoStats']>;
