import noto from '@iconify-json/noto/icons.json';
import { colors } from '../../src/core/theme/colors';
import { disc, placed } from './markup';

export const BADGE = 128;

const PLEATS = 20;

/** A rosette as they are won at shows, round an emoji of the Noto family. */
const rosette = (emoji: keyof typeof noto.icons, ribbon: string) => {
  const pleats = Array.from(
    { length: PLEATS },
    (_, pleat) => `<circle cx="64" cy="12" r="10" transform="rotate(${(360 / PLEATS) * pleat} 64 64)"/>`,
  );
  return [
    `<g fill="${ribbon}">${pleats.join('')}</g>`,
    disc(64, 64, 53, ribbon),
    `<circle cx="64" cy="64" r="52" fill="none" stroke="#fff" stroke-opacity=".6" stroke-width="1.5" stroke-dasharray="3 3.8"/>`,
    disc(64, 64, 47, colors.white),
    placed(32, 32, 0.5, noto.icons[emoji].body),
  ].join('');
};

/** By the achievement's id. */
export const badges = {
  '1_logged_event': rosette('carrot', colors.tovanikGreen),
  '10_logged_events': rosette('sports-medal', colors.doveBlue),
  '50_logged_events': rosette('trophy', colors.deepGreen),
};
