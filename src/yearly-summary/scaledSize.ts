import { Dimensions, PixelRatio } from 'react-native';

const DESIGN_WIDTH = 393;

const { width, height } = Dimensions.get('window');
const factor = Math.min(width, height) / DESIGN_WIDTH;

/** A size of the design, on this phone as it was when the app started. */
export const scaledSize = (size: number) => PixelRatio.roundToNearestPixel(size * factor);
