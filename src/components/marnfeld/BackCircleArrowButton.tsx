/*
 * Renders an arrow in a filled circle and the translated words for going back as a single touch
 * target. It knows nothing of navigation: what happens is up to `onPress`.
 */
import { mdiArrowLeft } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

type Props = { style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle>; onPress: () => void };

export const BackCircleArrowButton = ({ style, textStyle, onPress }: Props) => (
  <Touchable onPress={onPress} style={[styles.row, style]}>
    <View style={styles.circle}>
      <Icon path={mdiArrowLeft} size={20} />
    </View>
    <Text style={[styles.text, textStyle]}>{t('General.GO_BACK')}</Text>
  </Touchable>
);

/**
 * The row's minimum height keeps the button at least `TOUCH_SIZE` high, whatever the circle
 * measures. The circle is round only because its radius is half of its 36 points, so change width,
 * height and radius together.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.small,
  },
  circle: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.velor.gray,
  },
  text: { fontFamily: font.BOLD, fontSize: font.normal, color: colors.richBlack },
});
