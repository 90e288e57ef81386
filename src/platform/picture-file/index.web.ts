import { PICTURE_DENSITY, type PictureSource } from './contract';

export type { PictureSource } from './contract';

/** A picture file that the app carries: in the browser `require` gives its address and its size in pixels. */
export const pictureFile = ({ uri, width, height }: PictureSource): PictureSource => ({
  uri,
  width: width / PICTURE_DENSITY,
  height: height / PICTURE_DENSITY,
});
