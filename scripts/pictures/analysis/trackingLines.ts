import type { Point } from '../../../src/core/horse-figure/geometry';
import { headFrame } from '../../../src/core/horse-figure/head';
import { type Figure, skeletonOf } from '../../../src/core/horse-figure/horseFigure';
import { riderOn } from '../../../src/core/horse-figure/rider';
import { trunkFrame } from '../../../src/core/horse-figure/skeleton';
import { colors } from '../../../src/core/theme/colors';
import { disc, stroked } from '../markup';

const linked = (...chains: Point[][]) => {
  const bones = chains.map((chain) => `M${chain.map(([x, y]) => `${x} ${-y}`).join('L')}`);
  const joints = chains.flat().map(([x, y]) => disc(x, -y, 2.3, colors.velor.green) + disc(x, -y, 1.3, colors.white));
  return stroked(bones.join(''), colors.velor.green, 1.3) + joints.join('');
};

/** What an analysis follows, to be laid over the same figure. */
export const trackingLines = {
  rider: (figure: Figure) => {
    const { ear, shoulder, elbow, hand, hip, knee, ankle } = riderOn(skeletonOf(figure), 0).joints;
    return linked([ear, shoulder, hip, knee, ankle], [shoulder, elbow, hand]);
  },
  horse: (figure: Figure) => {
    const skeleton = skeletonOf(figure);
    const [head, trunk] = [headFrame(skeleton), trunkFrame(skeleton)];
    const { rightFore: fore, rightHind: hind } = skeleton;
    const withers = trunk(29, 97);
    return linked(
      [head(35, -4), head(2, -3), withers, trunk(43, 76), fore.elbow, fore.knee, fore.fetlock],
      [hind.hip, hind.stifle, hind.hock, hind.fetlock],
    );
  },
};
