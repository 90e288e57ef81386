import { createObservableValue, throttle } from '@/core/events';
import type { AudioNetworkStatsEvent, VideoNetworkStatsEvent } from '@/platform/live-video';
import { createStatsSampler } from '../quality/statsSampler';

const LEVEL_INTERVAL_MS = 200;
const REPORT_INTERVAL_MS = 5000;

type LatestEvents = { audioNetworkStats?: AudioNetworkStatsEvent; videoNetworkStats?: VideoNetworkStatsEvent };

export type Measuring = ReturnType<typeof createMeasuring>;

/** Hears the test session. `report` is given the latest statistics of both media as one JSON text. */
export const createMeasuring = (report: (data: string) => void) => {
  /** From 0 to 100. */
  const level = createObservableValue(0);
  const sampler = createStatsSampler();
  const levels: number[] = [];
  let latest: LatestEvents = {};

  const showLevel = throttle(() => {
    const heard = levels.splice(0);
    level.set((heard.reduce((sum, one) => sum + one, 0) / heard.length) * 100);
  }, LEVEL_INTERVAL_MS);

  const keep = (event: LatestEvents) => {
    latest = { ...latest, ...event };
    const { audioNetworkStats, videoNetworkStats } = latest;
    if (!audioNetworkStats || !videoNetworkStats) return;
    latest = {};
    report(JSON.stringify({ audioNetworkStats, videoNetworkStats }));
  };
  const keepAudio = throttle(keep, REPORT_INTERVAL_MS);
  const keepVideo = throttle(keep, REPORT_INTERVAL_MS);

  return {
    level,
    stats: sampler.stats,
    publisherHandlers: {
      audioLevel: (value: number) => {
        levels.push(value);
        showLevel();
      },
    },
    subscriberHandlers: {
      audioNetworkStats: (event: AudioNetworkStatsEvent) => {
        sampler.audioNetworkStats(event);
        keepAudio({ audioNetworkStats: event });
      },
      videoNetworkStats: (event: VideoNetworkStatsEvent) => {
        sampler.videoNetworkStats(event);
        keepVideo({ videoNetworkStats: event });
      },
    },
    /** For the end of a session: what it measured says nothing of the next. */
    reset: () => {
      for (const waiting of [showLevel, keepAudio, keepVideo]) waiting.cancel();
      levels.length = 0;
      latest = {};
      level.set(0);
      sampler.reset();
    },
  };
};
