import { pictureFile } from '@/platform/picture-file';

export { loaderGreen } from './loaderGreen';

/** The kit's picture files; any image view takes them as its source. `npm run draw` draws them. */
export const photoIcon = pictureFile(require('../assets/photo20X20.png'));
export const nameIcon = pictureFile(require('../assets/name20X20.png'));
export const calendarIcon = pictureFile(require('../assets/age20X20.png'));
export const mapIcon = pictureFile(require('../assets/district20X20.png'));
export const pinIcon = pictureFile(require('../assets/location20X20.png'));
export const siteIcon = pictureFile(require('../assets/site20X20.png'));
export const phoneIcon = pictureFile(require('../assets/phone20X20.png'));
export const emailIcon = pictureFile(require('../assets/email20X20.png'));
export const deleteIcon = pictureFile(require('../assets/delete22X22.png'));
export const deleteWhiteIcon = pictureFile(require('../assets/delete16X16.png'));
export const arrowIcon = pictureFile(require('../assets/arrow22X22.png'));
export const mailImage = pictureFile(require('../assets/mail.png'));
export const acceptedImage = pictureFile(require('../assets/accepted.png'));
export const countryIcon = pictureFile(require('../assets/district.png'));
export const companyIcon = pictureFile(require('../assets/company.png'));
export const downloadIcon = pictureFile(require('../assets/download.png'));
export const horseBackgroundImage = pictureFile(require('../assets/horseBackground.png'));
export const horsePlaceholderImage = pictureFile(require('../assets/horsePlaceholder.png'));
export const zipCodeIcon = pictureFile(require('../assets/zipCode.png'));
export const organizationIcon = pictureFile(require('../assets/organization.png'));
export const imgStarsBig = pictureFile(require('../assets/imgStarsBig.png'));
export const arrowDownWhiteIcon = pictureFile(require('../assets/arrowDownWhite.png'));
export const infoIcon = pictureFile(require('../assets/info.png'));
export const likeIcon = pictureFile(require('../assets/like.png'));
export const likedIcon = pictureFile(require('../assets/liked.png'));
export const bookmarkIcon = pictureFile(require('../assets/bookmark.png'));
export const bookmarkFillIcon = pictureFile(require('../assets/bookmarkFill.png'));
export const disciplineBannerIcon = pictureFile(require('../assets/disciplineBannerTemplate.png'));
export const checkmarkGreenOnWhiteIcon = pictureFile(require('../assets/checkmarkGreenOnWhite.png'));
export const premiumIcon = pictureFile(require('../assets/premium.png'));
export const wifiIcon = pictureFile(require('../assets/wifiIcon.png'));
export const greenEnvelopeIcon = pictureFile(require('../assets/green-envelope.png'));
