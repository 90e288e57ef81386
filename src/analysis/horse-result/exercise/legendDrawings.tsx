import { View } from 'react-native';
import { colors } from '@/core/theme';
import { Circle, Path, Svg } from '@/platform/svg';

export const renderLine = (backgroundColor: string, height = 4) => (
  <View style={{ width: 64, height, marginVertical: (6 - height) / 2, borderRadius: 2, backgroundColor }} />
);

const strokes = (d: string, strokeWidth: number, stroke: string = colors.black) => (
  <Path d={d} fill="none" stroke={stroke} strokeWidth={strokeWidth} strokeLinecap="round" />
);

export const renderCollected = () => (
  <Svg width={64} height={6} viewBox="0 0 33 3" aria-hidden>
    {strokes('M1.3 1.5h1.9m3.8 0h3.8m3.8 0h3.8m3.8 0h3.8m3.8 0h1.9', 2)}
  </Svg>
);

export const renderExtended = () => (
  <Svg width={64} height={6} viewBox="0 0 37 3" aria-hidden>
    {strokes('M1.5 1.5h12.3m3.3 0h1.8m3.3 0h13.3', 1.9)}
  </Svg>
);

export const renderTransitionImage = (from: string, to: string) => (
  <Svg width={86} height={28} viewBox="0 0 43 14" aria-hidden>
    {strokes('M2.16 6.95H18.13', 2, from)}
    {strokes('M24.16 6.95H40.13', 2, to)}
    <Circle cx={18.37} cy={7.49} r={6.5} fill={from} />
    <Circle cx={24.63} cy={7.49} r={6.5} fill={to} />
  </Svg>
);

/** Three places of the horse, seen from above. */
const marks = (d: string) => (
  <Svg width={75} height={75} viewBox="0 0 50 50" aria-hidden>
    {strokes(d, 2)}
  </Svg>
);

export const renderLegYield = () => marks('M29.6 4.7v12.1M23.8 19.7v12.1M17.5 35.5v12.1');
export const renderHalfPass = () => marks('M29.6 4.7q-3.5 6 0 12.1M23.8 19.7q-3.5 6 0 12.1M17.5 35.5q-3.5 6 0 12.1');
export const renderShoulderIn = () => marks('M29 5.9l-6.4 10.2M29 19.9l-6.4 10.2M29 33.9l-6.4 10.2');
export const renderTravers = () => marks('M22.6 6q0 8 4.9 10M22.6 20q0 8 4.9 10M22.6 34q0 8 4.9 10');
