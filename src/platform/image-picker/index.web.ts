import { chooseFiles } from '../browser/chooseFiles';
import { keepFile } from '../browser/pickedFiles';
import type { ImagePicker, PickedAsset, PickerOptions, PickerResult } from './contract';
import { readCreationTime } from './creationTime';

export type { PickedAsset, PickerOptions, PickerResult } from './contract';

const ACCEPTED: Record<PickerOptions['mediaType'], string> = {
  photo: 'image/*',
  video: 'video/*',
  mixed: 'image/*,video/*',
};

const measureVideo = (uri: string): Promise<Pick<PickedAsset, 'duration' | 'width' | 'height'> | undefined> =>
  new Promise((resolve) => {
    const video = document.createElement('video');
    video.preload = 'metadata';
    video.addEventListener('loadedmetadata', () =>
      resolve({ duration: Math.round(video.duration * 1000), width: video.videoWidth, height: video.videoHeight }),
    );
    video.addEventListener('error', () => resolve(undefined));
    video.src = uri;
  });

const creationTimeOf = (file: File) =>
  readCreationTime(async (offset, length) => new Uint8Array(await file.slice(offset, offset + length).arrayBuffer()));

const assetOf = async (file: File, includeCreationDate: boolean): Promise<PickedAsset> => {
  const uri = await keepFile(file);
  const measures = file.type.startsWith('video/') ? await measureVideo(uri) : undefined;
  const timestamp = includeCreationDate ? await creationTimeOf(file) : undefined;
  return { uri, type: file.type, fileName: file.name, fileSize: file.size, ...measures, timestamp };
};

const answer = async (picking: Promise<File[] | null>, includeCreationDate = false): Promise<PickerResult> => {
  try {
    const files = await picking;
    if (!files) return { didCancel: true };
    return { assets: await Promise.all(files.map((file) => assetOf(file, includeCreationDate))) };
  } catch (error) {
    const isMissing = error instanceof DOMException && error.name === 'NotFoundError';
    return { errorCode: isMissing ? 'camera_unavailable' : 'others', errorMessage: String(error) };
  }
};

const takePhoto = async () => {
  const { takePhoto: take } = await import('./camera.web');
  const photo = await take();
  return photo && [photo];
};

export const imagePicker: ImagePicker = {
  camera: () => answer(takePhoto()),
  library: ({ mediaType, includeCreationDate }) =>
    answer(chooseFiles({ accept: ACCEPTED[mediaType] }), includeCreationDate),
};
