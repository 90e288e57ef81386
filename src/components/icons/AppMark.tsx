import { memo, type ReactNode } from 'react';
import { colors } from '@/core/theme';
import { Circle, Path, Rect, Svg, type SvgProps } from '@/platform/svg';
import { horseHead } from './horseHead';

type Props = Omit<SvgProps, 'children'>;

/** The `fill` is the ground's colour. */
const AppMark = ({ fill = colors.deepGreen, ground, ...rest }: Props & { ground: ReactNode }) => (
  <Svg width={48} height={48} viewBox="0 0 100 100" aria-hidden {...rest} fill={fill}>
    {ground}
    <Path d={horseHead.head} fill={colors.white} />
    <Path d={horseHead.mane} fill={colors.tovanikGreen} />
    <Circle {...horseHead.eye} />
  </Svg>
);

const circle = <Circle cx={50} cy={50} r={50} />;
const roundedSquare = <Rect width={100} height={100} rx={23} />;

export const TovanikAppCircleIcon = memo((props: Props) => <AppMark {...props} ground={circle} />);
export const TovanikAppRoundedSquareIcon = memo((props: Props) => <AppMark {...props} ground={roundedSquare} />);
