import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { space } from '@/components/design';
import { t } from '@/core/i18n/first';
import { colors, font } from '@/core/theme';

export const Divider = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]}>
    <View style={styles.line} />
    <Text style={styles.text}>{t('Landing.ALTERNATIVE_SIGN_IN')}</Text>
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.medium, width: '100%' },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: colors.white },
  text: { fontFamily: font.BOLD, fontSize: font.xSmall, color: colors.white, textTransform: 'uppercase' },
});
