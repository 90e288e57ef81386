import { Image } from 'react-native';
import { PICTURE_DENSITY, type PictureSource } from './contract';

export type { PictureSource } from './contract';

/** A picture file that the app carries, as `require` gives it. */
export const pictureFile = (file: number): PictureSource => {
  const { uri, width, height } = Image.resolveAssetSource(file);
  return { uri, width: width / PICTURE_DENSITY, height: height / PICTURE_DENSITY };
};
