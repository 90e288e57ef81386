import type { TrackerFile } from '../contract';
import { DETECTOR_INPUT_SIDE, type Sighting } from '../measuring/detection';
import { POSE_INPUT_SIDE, type Square } from '../measuring/landmarks';
import { createSurface } from './surface';

type Results = { detector: Sighting; pose: number[] };

export type ReadFile = (name: TrackerFile) => Promise<ArrayBuffer>;
export type ModelFiles = Record<'runtime' | 'graph' | 'weights', ArrayBuffer>;
export type ModelRequest = { files: ModelFiles } | { model: keyof Results; pixels: Uint8ClampedArray };

/** Looks at one square of a picture at a time. */
export type Model<Name extends keyof Results> = (picture: CanvasImageSource, crop: Square) => Promise<Results[Name]>;

const INPUT_SIDES = { detector: DETECTOR_INPUT_SIDE, pose: POSE_INPUT_SIDE };

/** Starts a model in a worker of its own, which lives until `stopped` says so. */
export const startModel = async <Name extends keyof Results>(
  model: Name,
  readFile: ReadFile,
  stopped: AbortSignal,
): Promise<Model<Name>> => {
  const [script, runtime, graph, weights] = await Promise.all([
    readFile('worker'),
    readFile('runtime'),
    readFile(`${model}-graph`),
    readFile(`${model}-weights`),
  ]);
  stopped.throwIfAborted();
  const address = URL.createObjectURL(new Blob([script], { type: 'text/javascript' }));
  const worker = new Worker(address);
  let fail: (error: unknown) => void;
  worker.onerror = ({ message }) => fail(new Error(`The ${model} worker failed: ${message}`));
  stopped.addEventListener('abort', () => {
    worker.terminate();
    URL.revokeObjectURL(address);
    fail(stopped.reason);
  });

  const ask = (request: ModelRequest, handedOver: Transferable[] = []) =>
    new Promise<Results[Name]>((resolve, reject) => {
      stopped.throwIfAborted();
      fail = reject;
      worker.onmessage = ({ data }) => ('error' in data ? reject(new Error(data.error)) : resolve(data.result));
      worker.postMessage(request, handedOver);
    });
  await ask({ files: { runtime, graph, weights } });

  const side = INPUT_SIDES[model];
  const input = createSurface({ width: side, height: side }, { willReadFrequently: true });
  return (picture, crop) => {
    // Moved and not cut out, since Safari draws nothing of a cut that reaches past the picture's edge.
    const scale = side / crop.side;
    input.resetTransform();
    input.fillRect(0, 0, side, side);
    input.setTransform(scale, 0, 0, scale, -crop.x * scale, -crop.y * scale);
    input.drawImage(picture, 0, 0);
    const pixels = input.getImageData(0, 0, side, side).data;
    return ask({ model, pixels }, [pixels.buffer]);
  };
};
