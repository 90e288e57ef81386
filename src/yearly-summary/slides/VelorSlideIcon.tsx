import type { ImageStyle, StyleProp } from 'react-native';
import { CachedImage } from '@/platform/cached-image';
import { analysisIcon } from '../YearlySummaryImages';

export const VelorSlideIcon = ({ size = 40, style }: { size?: number; style?: StyleProp<ImageStyle> }) => (
  <CachedImage source={analysisIcon} style={[{ alignSelf: 'center', width: size, height: size }, style]} />
);

/** As it stands at the top of the analysis slides. */
export const velorHeadIcon = <VelorSlideIcon style={{ marginTop: 50 }} />;
