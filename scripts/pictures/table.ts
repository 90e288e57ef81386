import {
  mdiAccountOutline,
  mdiBookmark,
  mdiBookmarkOutline,
  mdiCalendarMonthOutline,
  mdiCamera,
  mdiCardAccountDetailsOutline,
  mdiCheckBold,
  mdiChevronDown,
  mdiChevronLeft,
  mdiClose,
  mdiDownload,
  mdiEmail,
  mdiEmailOutline,
  mdiFlagOutline,
  mdiHeart,
  mdiHeartOutline,
  mdiInformationOutline,
  mdiMailboxOutline,
  mdiMapMarkerOutline,
  mdiMapOutline,
  mdiOfficeBuildingOutline,
  mdiPhoneOutline,
  mdiSeal,
  mdiWeb,
  mdiWifi,
} from '@mdi/js';
import { colors } from '../../src/core/theme/colors';
import {
  accepted,
  disciplineBanner,
  horseBackground,
  horsePlaceholder,
  letter,
  schedule,
  stars,
} from './illustrations';

export type Picture = { file: string; width: number; height: number; svg: string };

export const picture = (file: string, width: number, height: number, field: string, content: string): Picture => ({
  file,
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${field}">${content}</svg>`,
});

const WHOLE = '0 0 24 24';
/** Chevrons, crosses and plus signs leave much of their field empty. */
const CLOSE_UP = '3 3 18 18';

const icon = (file: string, size: number, path: string, color: string, field = WHOLE) =>
  picture(file, size, size, field, `<path d="${path}" fill="${color}"/>`);

const rowIcon = (file: string, path: string) => icon(file, 20, path, colors.deepGreen);

const cameraBadge = `<circle cx="12" cy="12" r="12" fill="${colors.deepGreen}"/><path d="${mdiCamera}" fill="${colors.white}" transform="translate(5 4.8) scale(.583)"/>`;

export const pictures: Picture[] = [
  picture('photo20X20.png', 20, 20, WHOLE, cameraBadge),
  rowIcon('name20X20.png', mdiAccountOutline),
  rowIcon('age20X20.png', mdiCalendarMonthOutline),
  rowIcon('district20X20.png', mdiMapOutline),
  rowIcon('location20X20.png', mdiMapMarkerOutline),
  rowIcon('site20X20.png', mdiWeb),
  rowIcon('phone20X20.png', mdiPhoneOutline),
  rowIcon('email20X20.png', mdiEmailOutline),
  rowIcon('district.png', mdiFlagOutline),
  rowIcon('company.png', mdiOfficeBuildingOutline),
  rowIcon('zipCode.png', mdiMailboxOutline),
  rowIcon('organization.png', mdiCardAccountDetailsOutline),
  rowIcon('wifiIcon.png', mdiWifi),
  rowIcon('info.png', mdiInformationOutline),
  icon('delete22X22.png', 22, mdiClose, colors.richBlack, CLOSE_UP),
  icon('delete16X16.png', 16, mdiClose, colors.white, CLOSE_UP),
  icon('arrow22X22.png', 22, mdiChevronLeft, colors.richBlack, CLOSE_UP),
  icon('arrowDownWhite.png', 22, mdiChevronDown, colors.white, CLOSE_UP),
  icon('checkmarkGreenOnWhite.png', 20, mdiCheckBold, colors.tovanikGreen),
  icon('download.png', 24, mdiDownload, colors.deepGreen),
  icon('like.png', 20, mdiHeartOutline, colors.steelGray),
  icon('liked.png', 20, mdiHeart, colors.softOrange),
  icon('bookmark.png', 24, mdiBookmarkOutline, colors.deepGreen),
  icon('bookmarkFill.png', 24, mdiBookmark, colors.deepGreen),
  icon('premium.png', 24, mdiSeal, colors.amber),
  icon('green-envelope.png', 28, mdiEmail, colors.tovanikGreen),
  picture('horsePlaceholder.png', 160, 160, '0 0 100 100', horsePlaceholder),
  picture('horseBackground.png', 546, 200, '0 0 546 200', horseBackground),
  picture('accepted.png', 120, 120, '0 0 120 120', accepted),
  picture('mail.png', 160, 120, '0 0 160 120', letter),
  picture('../../calendar/time-slot/form/schedule.png', 200, 150, '0 0 160 120', schedule),
  picture('imgStarsBig.png', 180, 120, '0 0 180 120', stars),
  picture('disciplineBannerTemplate.png', 343, 120, '0 0 343 120', disciplineBanner),
];
