// A script of its own, bundled by `scripts/steps/prepareTracker.mjs`. Each model runs in one copy of it.
import { setWasmPaths } from '@tensorflow/tfjs-backend-wasm';
import { loadGraphModelSync } from '@tensorflow/tfjs-converter';
import { env, setBackend, tensor4d, tidy } from '@tensorflow/tfjs-core';
import { CLASS_COUNT, DETECTOR_INPUT_SIDE, DETECTOR_STRIDES, readSighting } from '../measuring/detection';
import { POSE_INPUT_SIDE } from '../measuring/landmarks';
import type { ModelFiles, ModelRequest } from './model';

type GraphModel = ReturnType<typeof loadGraphModelSync>;

/** The detector takes one plane for each colour, blue first. */
const PLANES = [
  { channel: 2, mean: 103.53, deviation: 57.375 },
  { channel: 1, mean: 116.28, deviation: 57.12 },
  { channel: 0, mean: 123.675, deviation: 58.395 },
];

const load = async ({ runtime, graph, weights }: ModelFiles) => {
  const address = URL.createObjectURL(new Blob([runtime], { type: 'application/wasm' }));
  env().set('WASM_HAS_MULTITHREAD_SUPPORT', false);
  // It wants an address for each of its builds. Every system that runs the app can run the one with SIMD.
  setWasmPaths({
    'tfjs-backend-wasm.wasm': address,
    'tfjs-backend-wasm-simd.wasm': address,
    'tfjs-backend-wasm-threaded-simd.wasm': address,
  });
  if (!(await setBackend('wasm'))) throw new Error('The models cannot run on this device.');
  return loadGraphModelSync([JSON.parse(new TextDecoder().decode(graph)), weights]);
};

const detect = (model: GraphModel, pixels: Uint8ClampedArray) => {
  const area = DETECTOR_INPUT_SIDE ** 2;
  const input = new Float32Array(3 * area);
  PLANES.forEach(({ channel, mean, deviation }, plane) => {
    for (let at = 0; at < area; at++) input[plane * area + at] = ((pixels[at * 4 + channel] ?? 0) - mean) / deviation;
  });
  return tidy(() => {
    const outputs = [model.execute(tensor4d(input, [1, 3, DETECTOR_INPUT_SIDE, DETECTOR_INPUT_SIDE]))].flat();
    const grids = DETECTOR_STRIDES.map((stride) => {
      const ofGrid = outputs.filter(({ shape }) => shape[1] === (DETECTOR_INPUT_SIDE / stride) ** 2);
      const scores = ofGrid.find(({ shape }) => shape[2] === CLASS_COUNT);
      const sides = ofGrid.find((output) => output !== scores);
      return { stride, scores: scores?.dataSync() ?? [], sides: sides?.dataSync() ?? [] };
    });
    return readSighting(grids);
  });
};

const findPose = (model: GraphModel, pixels: Uint8ClampedArray) => {
  const input = new Int32Array(3 * POSE_INPUT_SIDE ** 2);
  for (let at = 0; at < input.length; at++) input[at] = pixels[at + Math.floor(at / 3)] ?? 0;
  return tidy(() => {
    const [output] = [model.execute(tensor4d(input, [1, POSE_INPUT_SIDE, POSE_INPUT_SIDE, 3], 'int32'))].flat();
    return Array.from(output?.dataSync() ?? []);
  });
};

let loaded: GraphModel | undefined;

const answer = async (request: ModelRequest) => {
  if ('files' in request) {
    loaded = await load(request.files);
    return undefined;
  }
  if (!loaded) throw new Error('No model is loaded.');
  return (request.model === 'detector' ? detect : findPose)(loaded, request.pixels);
};

self.onmessage = ({ data }: MessageEvent<ModelRequest>) =>
  answer(data).then(
    (result) => self.postMessage({ result }),
    (error) => self.postMessage({ error: String(error) }),
  );
