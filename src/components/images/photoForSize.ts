import type { PhotoAltSizes } from '@/core/api';

/** The smallest picture that covers `size` points on a screen of that density. No other size stands in for a missing one. */
export const photoForSize = (photo: PhotoAltSizes, size: number, pixelRatio: number) => {
  const pixels = Math.round(size * pixelRatio);
  if (pixels <= 72) return photo.photo72x72;
  if (pixels <= 256) return photo.photo256x256;
  return photo.photoOriginal;
};
