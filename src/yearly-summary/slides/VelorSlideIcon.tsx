import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { analysisIcon } from '../YearlySummaryImages';

/** No `CachedImage`: Android can't draw its bitmaps into the picture that is shared. */
export const VelorSlideIcon = ({ size = 40, style }: { size?: number; style?: StyleProp<ImageStyle> }) => (
  <Image source={analysisIcon} style={[{ alignSelf: 'center', width: size, height: size }, style]} />
);

/** As it stands at the top of the analysis slides. */
export const velorHeadIcon = <VelorSlideIcon style={{ marginTop: 50 }} />;
