import { pictureFile } from '@/platform/picture-file';

export const riderHeader = pictureFile(require('./assets/headerPhotoRider.jpg'));
export const trainerHeader = pictureFile(require('./assets/headerPhotoTrainer.jpg'));
export const iconUnavailable = pictureFile(require('./assets/iconUnavailable.png'));
export const notAvailableForNewStudents = pictureFile(require('./assets/notAvailableForNewStudents.png'));
export const tabPaymentsGrey = pictureFile(require('./assets/paymentsGrey.png'));
