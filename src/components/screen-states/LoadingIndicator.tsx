import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n';
import { TovanikActivityIndicator, type TovanikActivityIndicatorProps } from './TovanikActivityIndicator';

type Props = Pick<TovanikActivityIndicatorProps, 'size'> & { style?: StyleProp<ViewStyle> };

/** For a part of a screen. A screen reader finds it by itself. */
export const LoadingIndicator = ({ size, style }: Props) => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel={t('General.LOADING')} style={style}>
    <TovanikActivityIndicator size={size} />
  </View>
);
