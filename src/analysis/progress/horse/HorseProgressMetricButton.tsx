/*
 * Draws a rounded button that names the current metric between an eye and a chevron. It keeps no
 * state: the page and the navigation header each pass their own value and press handler.
 */
import { mdiChevronDown, mdiEyeOutline } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { progressLook } from '../progressLook';
import { getMetricName } from './horseProgressMetrics';

type Props = { value: string; onPress: () => void; style?: StyleProp<ViewStyle> };

/**
 * The caller's style comes after the button's own and can override it, as the page does to add a
 * shadow and a white ground. hitSlop widens the touch height from 40 to 44.
 */
export const HorseProgressMetricButton = ({ value, onPress, style }: Props) => (
  <Touchable
    accessibilityHint={t('Marnfeld.PROGRESS.HORSE.SELECT_METRIC')}
    onPress={onPress}
    hitSlop={2}
    style={[styles.button, style]}
  >
    <Icon path={mdiEyeOutline} size={18} />
    <Text numberOfLines={1} style={progressLook.strong}>
      {getMetricName(value)}
    </Text>
    <Icon path={mdiChevronDown} size={18} />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.medium,
    borderRadius: radius.pill,
  },
});
