import type { TrackerFile } from './contract';

/** Made by `scripts/steps/prepareTracker.mjs`. All end in ".bin", so that the bundler carries them unread. */
export const trackerFiles: Record<TrackerFile, number> = {
  page: require('./prepared/page.bin'),
  worker: require('./prepared/worker.bin'),
  runtime: require('./prepared/runtime.bin'),
  'detector-graph': require('./prepared/detector-graph.bin'),
  'detector-weights': require('./prepared/detector-weights.bin'),
  'pose-graph': require('./prepared/pose-graph.bin'),
  'pose-weights': require('./prepared/pose-weights.bin'),
};
