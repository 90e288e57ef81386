import { mdiHelpCircleOutline } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

type Props = { style?: StyleProp<ViewStyle>; theme?: 'light' | 'dark'; onPress: () => void };

export const TrackingTipsLink = ({ style, theme, onPress }: Props) => {
  const color = theme === 'light' ? colors.white : colors.richBlack;
  return (
    <View style={[styles.line, style]}>
      <Icon path={mdiHelpCircleOutline} size={18} color={color} />
      <Text style={[styles.question, { color }]}>{t('Marnfeld.TIPS.HOW_TO_FILM')}</Text>
      <Touchable onPress={onPress} style={styles.link}>
        <Text style={[styles.guide, { color }]}>{t('Marnfeld.TIPS.GUIDE')}</Text>
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.xSmall },
  question: { flexShrink: 0, fontFamily: font.BOLD, fontSize: font.small },
  link: { flexShrink: 1, minHeight: TOUCH_SIZE, justifyContent: 'center' },
  guide: { fontFamily: font.REGULAR, fontSize: font.small, textDecorationLine: 'underline' },
});
