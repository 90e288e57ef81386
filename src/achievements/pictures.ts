import { pictureFile } from '@/platform/picture-file';

export const lockedAchievement = pictureFile(require('./assets/locked.png'));
export const achievementPlaceholder = pictureFile(require('./assets/placeholder.png'));
export const achievementsCarousel = pictureFile(require('./assets/carousel.jpg'));
