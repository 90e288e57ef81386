import { pictureFile } from '@/platform/picture-file';

/** Apart from the other pictures, because the start shows it. */
export const loaderGreen = pictureFile(require('../assets/loader-green.gif'));
