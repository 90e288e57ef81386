import type { ViewStyle } from 'react-native';
import { isAndroidNarrowScreen } from '@/core/settings';

export const ifNarrowScreen = (style: ViewStyle): ViewStyle => (isAndroidNarrowScreen ? style : {});
