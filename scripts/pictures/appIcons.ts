import { colors } from '../../src/core/theme/colors';
import { horse } from './illustrations';
import type { Picture } from './table';

const mark = horse(colors.white, colors.tovanikGreen, colors.deepGreen);

const svg = (content: string, size?: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg"${size ? ` width="${size}" height="${size}"` : ''} viewBox="0 0 100 100">${content}</svg>`;

const icon = (file: string, content: string): Picture => ({ file, width: 1024, height: 1024, svg: svg(content, 1024) });

/** What the phone shows on its home screen and while the app starts; stores ask for exactly this size. */
export const appIcons: Picture[] = [
  icon('app-icon.png', `<rect width="100" height="100" fill="${colors.deepGreen}"/>${mark}`),
  // Phones cut this one into a shape of their own and may take a third of it away.
  icon('app-icon-foreground.png', `<g transform="translate(24 24) scale(.52)">${mark}</g>`),
  // Of a notification's icon Android shows the outline alone.
  icon(
    'notification-icon.png',
    `<mask id="mark">${horse(colors.white, colors.white, colors.black)}</mask><rect width="100" height="100" fill="${colors.white}" mask="url(#mark)"/>`,
  ),
];

/** For the browser's tab. For a vector file the browser opens a whole page of its own, in the midst of the start. */
export const browserIcon: Picture = {
  file: '../../../public/icon.png',
  width: 64,
  height: 64,
  svg: svg(`<rect width="100" height="100" rx="23" fill="${colors.deepGreen}"/>${mark}`, 64),
};
