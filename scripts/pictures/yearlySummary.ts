import { mdiBrain, mdiHeart, mdiStarFourPoints } from '@mdi/js';
import { placeholderTones as tones } from '../../src/components/icons/placeholderTones';
import { riderClothes, riderFace } from '../../src/components/icons/riderPaths';
import { colors } from '../../src/core/theme/colors';
import { horsePlaceholder } from './illustrations';
import { disc, filled, placed } from './markup';
import { scenes } from './scenery/scenes';
import type { Picture } from './table';

const picture = (file: string, width: number, height: number, field: string, content: string): Picture => ({
  file: `../../../server/assets/summary-2023/${file}`,
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${field}">${content}</svg>`,
});

/** A circle cut from this square of a scene keeps the whole horse. */
const AROUND_THE_HORSE = '466 112 310 310';

const brain =
  placed(0, 2, 0.92, filled(mdiBrain, colors.tovanikGreen)) +
  placed(16, 0, 0.34, filled(mdiStarFourPoints, colors.deepGreen));

const rider = disc(50, 50, 50, tones.ground) + filled(riderFace, tones.accent) + filled(riderClothes, tones.shade);

/** Where two circles of 150 overlap by 25. */
const overlap =
  filled('M12.5 0a75 75 0 0 1 0 83 75 75 0 0 1 0-83z', colors.velor.green) +
  placed(3.5, 32.5, 0.75, filled(mdiHeart, colors.brightPurple));

export const yearlySummaryPictures = [
  ...[scenes.arena, scenes.jump, scenes.stable, scenes.mountain, scenes.forest].map((scene, index) =>
    picture(`transition-${index + 1}.jpg`, 224, 224, AROUND_THE_HORSE, scene),
  ),
  picture('ai-brain.png', 40, 40, '0 0 24 24', brain),
  picture('rider-placeholder.png', 150, 150, '0 0 100 100', rider),
  picture('horse-placeholder.png', 150, 150, '0 0 100 100', horsePlaceholder),
  picture('intersection-icon.png', 25, 83, '0 0 25 83', overlap),
];
