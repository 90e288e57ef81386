/*
 * Holds the titles of the tools and the small labels that are laid over their cards. Neither label
 * takes touches, so a press on one reaches what lies beneath.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { radius, space } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

/** The same in every language. */
export const toolTitles = { horse: 'Pellino Analytics', rider: 'Korvane Analytics' } as const;

/**
 * `alignSelf` in its style keeps the badge as wide as its text, where a column would otherwise
 * stretch it.
 */
export const NewBadge = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.badge, style]}>
    <Text style={styles.new}>{t('Marnfeld.STATS_CARD.NEW')}</Text>
  </View>
);

/**
 * `titleStyle` comes after the shared style and so can replace its size and colour. Only the
 * second line is announced as a header.
 */
export const ToolName = ({ title, titleStyle }: { title: string; titleStyle: StyleProp<TextStyle> }) => (
  <View style={styles.names}>
    <Text style={styles.name}>Tovanik</Text>
    <Text accessibilityRole="header" style={[styles.name, titleStyle]}>
      {title}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: space.small,
    paddingVertical: 3,
    borderRadius: radius.pill,
    backgroundColor: colors.warmYellow,
    pointerEvents: 'none',
  },
  new: { fontFamily: font.BOLD, fontSize: font.xSmall, color: colors.richBlack },
  names: { pointerEvents: 'none' },
  name: { fontFamily: font.BOLD, fontSize: font.small, color: colors.white },
});
