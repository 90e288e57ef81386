/*
 * Draws a star on a round disc that screen readers meet as a checkbox. It keeps no state: a press
 * calls onPress, and the disc changes colour when the caller passes another value for selected.
 */
import { mdiStar } from '@mdi/js';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

type Props = { selected: boolean; onPress: () => void; style?: StyleProp<ViewStyle> };

export const FavouriteButton = ({ selected, onPress, style }: Props) => (
  <Touchable
    accessibilityRole="checkbox"
    accessibilityLabel={t('TrainerCard.FAVOURITE')}
    aria-checked={selected}
    hitSlop={4}
    onPress={onPress}
    style={style}
  >
    <View style={[styles.disc, selected && styles.selected]}>
      <Icon path={mdiStar} size={22} color={colors.white} />
    </View>
  </Touchable>
);

/**
 * Half of it, 18.5, is the corner radius that makes the disc a circle. The hitSlop of 4 on each
 * side widens the pressable area to 45.
 */
const SIZE = 37;

const styles = StyleSheet.create({
  disc: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: colors.silver60,
  },
  selected: { backgroundColor: colors.softOrange },
});
