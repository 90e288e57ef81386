import { mdiAccountSearch, mdiArrowTopRight, mdiDotsHorizontal, mdiFilterOutline } from '@mdi/js';
import { memo } from 'react';
import { colors } from '@/core/theme';
import { Path, Svg, type SvgProps } from '@/platform/svg';

const symbol = (path: string) =>
  memo((props: Omit<SvgProps, 'children'>) => (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill={colors.richBlack} aria-hidden {...props}>
      <Path d={path} />
    </Svg>
  ));

export const searchPersonIcon = symbol(mdiAccountSearch);
/** Points up to the right. Turned by 90° it stands for a fall, by 45° for no change. */
export const arrowTrendingIcon = symbol(mdiArrowTopRight);
export const moreIcon = symbol(mdiDotsHorizontal);
export const filterIcon = symbol(mdiFilterOutline);
