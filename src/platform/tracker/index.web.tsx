import { View } from 'react-native';
import { assetAddress } from '../browser/assetAddress';
import { onSignal } from '../browser/signals';
import { storedFiles } from '../stored-files';
import type { FinishedClip, PreviewProps, TrackerFile, TrackerModule } from './contract';
import { emit } from './events';
import { createMeasuringPage } from './page/measuringPage';
import { trackerFiles } from './trackerFiles';

export type { TrackingOptions } from './contract';
export { MarnfeldEventEmitter } from './events';

const readFile = async (name: TrackerFile) => {
  const answer = await fetch(assetAddress(trackerFiles[name]));
  if (!answer.ok) throw new Error(`The tracker's file "${name}" was answered with ${answer.status}.`);
  return answer.arrayBuffer();
};

const page = createMeasuringPage({ readFile, emit });

let playedMetrics: FinishedClip['metrics'] = null;
onSignal('tracker', (played) => {
  if (played.name === 'measured') playedMetrics = played.payload;
  else emit(played);
});

export const MarnfeldModule: TrackerModule = {
  startLiveTracking: page.start,
  stopLiveTracking: page.stop,
  startLiveTrackingRecording: ({ outputVideoUri }) => {
    const path = outputVideoUri.replace('file://', '');
    playedMetrics = null;
    return page.startClip(async (chunk) => storedFiles.append(path, new Uint8Array(await chunk.arrayBuffer())));
  },
  stopLiveTrackingRecording: async () => {
    const clip = await page.stopClip();
    return { ...clip, metrics: playedMetrics ?? clip.metrics };
  },
};

const holdPage = (view: unknown) => {
  if (view instanceof HTMLElement) view.append(page.element);
};

export const MarnfeldLive = ({ style }: PreviewProps) => <View ref={holdPage} style={style} aria-hidden />;
