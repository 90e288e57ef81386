import { pictureFile } from '@/platform/picture-file';

export { acceptedImage } from '@/components/icons/pictures';

export const audioImage = pictureFile(require('./assets/audio.png'));
export const videoImage = pictureFile(require('./assets/video.png'));
export const successful = pictureFile(require('./assets/successful.png'));
export const crediCard = pictureFile(require('./assets/creditcartBold.png'));
export const groupTraining = pictureFile(require('./assets/nameGroup.png'));
