import { mdiChevronRight } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, TOUCH_SIZE, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { colors, font } from '@/core/theme';

export const SlideHeader = ({ title, link }: { title: string; link?: { text: string; onPress(): void } }) => (
  <View style={styles.header}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {link && (
      <Touchable onPress={link.onPress} style={styles.link}>
        <Text style={styles.linkText}>{link.text}</Text>
        <Icon path={mdiChevronRight} size={20} color={colors.white} />
      </Touchable>
    )}
  </View>
);

type FigureProps = { label: string; value: string | number; style?: StyleProp<ViewStyle> };

export const Figure = ({ label, value, style }: FigureProps) => (
  <View accessible style={[styles.figure, style]}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  header: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center', gap: space.small },
  title: { ...text.subtitle, flex: 1, color: colors.white },
  link: { minHeight: TOUCH_SIZE, flexDirection: 'row', alignItems: 'center' },
  linkText: { ...text.label, color: colors.white },
  figure: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: space.xSmall },
  label: { ...text.label, color: 'rgba(255,255,255,0.7)' },
  value: { ...text.body, fontFamily: font.BOLD, color: colors.white },
});
