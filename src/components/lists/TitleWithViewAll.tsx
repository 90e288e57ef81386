import { mdiChevronRight } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, TOUCH_SIZE, text as texts } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

type Props = { text: string; onViewAll?: () => void; style?: StyleProp<ViewStyle> };

export const TitleWithViewAll = ({ text, onViewAll, style }: Props) => (
  <View style={[styles.row, style]}>
    <Text accessibilityRole="header" style={styles.title}>
      {text}
    </Text>
    <Touchable onPress={onViewAll} style={styles.link}>
      <Text style={styles.linkText}>{t('General.VIEW_ALL')}</Text>
      <Icon path={mdiChevronRight} size={20} color={colors.deepGreen} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.large },
  title: { ...texts.subtitle, flexShrink: 1, marginVertical: space.xSmall },
  link: { flexDirection: 'row', alignItems: 'center', minHeight: TOUCH_SIZE, flexShrink: 0 },
  linkText: { fontFamily: font.REGULAR, fontSize: font.small, color: colors.deepGreen },
});
