import { createObservableValue } from '@/core/events';
import type { AudioNetworkStatsEvent, VideoNetworkStatsEvent } from '@/platform/live-video';
import { getAvgStats, type Medium, type NetworkStatsSample, type StreamQualityStats } from './qualityGrades';

export type StatsSampler = ReturnType<typeof createStatsSampler>;

const UNMEASURED: Record<Medium, StreamQualityStats> = { video: {}, audio: {} };

/** Averages what a subscription to the phone's own stream reports, from its first report to its latest. */
export const createStatsSampler = () => {
  const stats = createObservableValue(UNMEASURED);
  let firsts: Partial<Record<Medium, NetworkStatsSample>> = {};

  const take = (medium: Medium, bytesReceived: number, packetsLost: number, packetsReceived: number) => {
    const sample = { time: Date.now(), bytesReceived, packetsLost, packetsReceived };
    const first = firsts[medium];
    // Counters that went back belong to a new subscription.
    if (!first || bytesReceived < first.bytesReceived) firsts[medium] = sample;
    else stats.set({ ...stats.get(), [medium]: getAvgStats({ first, last: sample }) });
  };

  return {
    stats,
    audioNetworkStats: ({ audioStats: audio }: AudioNetworkStatsEvent) =>
      take('audio', audio.audioBytesReceived, audio.audioPacketsLost, audio.audioPacketsReceived),
    videoNetworkStats: ({ videoStats: video }: VideoNetworkStatsEvent) =>
      take('video', video.videoBytesReceived, video.videoPacketsLost, video.videoPacketsReceived),
    reset: () => {
      firsts = {};
      stats.set(UNMEASURED);
    },
  };
};
