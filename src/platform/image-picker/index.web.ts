import { chooseFiles } from '../browser/chooseFiles';
import { keepFile } from '../browser/pickedFiles';
import type { ImagePicker, PickedAsset, PickerOptions, PickerResult } from './contract';

export type { ImagePicker, PickedAsset, PickerOptions, PickerResult } from './contract';

const ACCEPTED: Record<PickerOptions['mediaType'], string> = {
  photo: 'image/*',
  video: 'video/*',
  mixed: 'image/*,video/*',
};

const videoDuration = (uri: string): Promise<number | undefined> =>
  new Promise((resolve) => {
    const video = document.createElement('video');
    video.preload = 'metadata';
    video.addEventListener('loadedmetadata', () => resolve(Math.round(video.duration * 1000)));
    video.addEventListener('error', () => resolve(undefined));
    video.src = uri;
  });

const assetOf = async (file: File): Promise<PickedAsset> => {
  const uri = await keepFile(file);
  const duration = file.type.startsWith('video/') ? await videoDuration(uri) : undefined;
  return { uri, type: file.type, fileName: file.name, fileSize: file.size, duration };
};

const answer = async (picking: Promise<File[] | null>): Promise<PickerResult> => {
  try {
    const files = await picking;
    return files ? { assets: await Promise.all(files.map(assetOf)) } : { didCancel: true };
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
  library: ({ mediaType }) => answer(chooseFiles({ accept: ACCEPTED[mediaType] })),
};
