import { chooseFiles } from '../browser/chooseFiles';
import { keepFile } from '../browser/pickedFiles';
import type { ImagePicker, PickedAsset, PickerOptions, PickerResult } from './contract';

export type { ImagePicker, PickedAsset, PickerOptions, PickerResult } from './contract';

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

const assetOf = async (file: File): Promise<PickedAsset> => {
  const uri = await keepFile(file);
  const measures = file.type.startsWith('video/') ? await measureVideo(uri) : undefined;
  return { uri, type: file.type, fileName: file.name, fileSize: file.size, ...measures };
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
