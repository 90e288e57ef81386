import { openSheet } from '../browser/sheet';
import { words } from '../browser/words';

const openStream = async () => {
  if (!navigator.mediaDevices) throw new DOMException('This page has no camera.', 'NotFoundError');
  return navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
};

const photoOf = (video: HTMLVideoElement): Promise<File> => {
  const canvas = document.createElement('canvas');
  canvas.width = video.videoWidth;
  canvas.height = video.videoHeight;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  return new Promise((resolve, reject) => {
    canvas.toBlob((blob) => {
      if (blob) resolve(new File([blob], `photo-${Date.now()}.jpg`, { type: blob.type }));
      else reject(new Error('The camera gave no picture.'));
    }, 'image/jpeg');
  });
};

/** Null when the person left without a picture. */
export const takePhoto = async (): Promise<File | null> => {
  const stream = await openStream();
  const video = document.createElement('video');
  video.muted = true;
  video.playsInline = true;
  video.srcObject = stream;
  video.style.cssText = 'width: 100%; border-radius: 10px; background: #000; aspect-ratio: 4 / 3; object-fit: cover';
  try {
    await video.play();
    const isTaken = await openSheet({
      title: words.takePhoto,
      content: video,
      buttons: { [words.cancel]: false, [words.takePhoto]: true },
    });
    return isTaken ? await photoOf(video) : null;
  } finally {
    for (const track of stream.getTracks()) track.stop();
  }
};
