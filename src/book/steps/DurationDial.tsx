import { View } from 'react-native';
import { colors } from '@/core/theme';
import { Circle, Path, Svg } from '@/platform/svg';

const SIZE = 44;

const QUARTER = 'M22 22V6a16 16 0 0 1 16 16z';
const HALF = 'M22 6a16 16 0 0 1 0 32z';
const THREE_QUARTERS = 'M22 22V6A16 16 0 1 1 6 22z';
const WHOLE = `${HALF}M22 38a16 16 0 0 1 0-32z`;

const SWEEPS: Record<number, { firstHour: string; secondHour?: string }> = {
  15: { firstHour: QUARTER },
  30: { firstHour: HALF },
  45: { firstHour: THREE_QUARTERS },
  60: { firstHour: WHOLE },
  90: { firstHour: WHOLE, secondHour: HALF },
};

/** A clock's face, filled as far as the minute hand gets in a lesson. An unusual length leaves its place empty. */
export const DurationDial = ({ minutes }: { minutes: number }) => {
  const sweep = SWEEPS[minutes];
  if (!sweep) return <View style={{ width: SIZE }} />;
  return (
    <Svg width={SIZE} height={SIZE} viewBox="0 0 44 44" aria-hidden>
      <Circle cx={22} cy={22} r={20.5} fill={colors.mintGreen} stroke={colors.deepGreen} strokeWidth={2} />
      <Path d={sweep.firstHour} fill={colors.tovanikGreen} />
      {sweep.secondHour ? <Path d={sweep.secondHour} fill={colors.complementary[1]} /> : null}
      <Path d="M22 22V6" stroke={colors.deepGreen} strokeWidth={2} strokeLinecap="round" />
      <Circle cx={22} cy={22} r={2.5} fill={colors.deepGreen} />
    </Svg>
  );
};
