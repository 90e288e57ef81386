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

const cardWithInformationSign =
  'M20 4H4a2 2 0 0 0-2 2v12c0 1.1.9 2 2 2h9.1A6 6 0 0 1 22 13.8V6a2 2 0 0 0-2-2zm0 7H4V8h16zM18 15h2v2h-2zM18 18h2v5h-2z';

export const searchPersonIcon = symbol(mdiAccountSearch);
/** Rises; a quarter turn makes it fall, half of that keeps it level. */
export const arrowTrendingIcon = symbol(mdiArrowTopRight);
export const moreIcon = symbol(mdiDotsHorizontal);
export const filterIcon = symbol(mdiFilterOutline);
export const creditCardInfo = symbol(cardWithInformationSign);
