import { mdiChevronLeft, mdiChevronRight } from '@mdi/js';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { shadow, TOUCH_SIZE } from '@/components/design';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

type Props = {
  direction: 'left' | 'right';
  onPress: () => void;
  size?: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A white disc that turns a carousel by one slide. */
export const CarouselArrow = ({ direction, onPress, size = TOUCH_SIZE, disabled, style }: Props) => (
  <IconButton
    path={direction === 'left' ? mdiChevronLeft : mdiChevronRight}
    size={28}
    accessibilityLabel={t(direction === 'left' ? 'General.PREVIOUS' : 'General.NEXT')}
    onPress={onPress}
    disabled={disabled}
    style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }, style]}
  />
);

const styles = StyleSheet.create({ disc: { backgroundColor: colors.white, ...shadow.card } });
