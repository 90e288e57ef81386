import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { space, text } from '@/components/design';
import { labelLook } from '@/components/inputs/LabelText';
import { colors, font } from '@/core/theme';

type Props = {
  label: string;
  title: string;
  /** Empty ones are left out. */
  details: readonly (string | null | undefined)[];
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

export const InfoRow = ({ label, title, details, style, titleStyle }: Props) => {
  const lines = details.filter(Boolean);
  return (
    <View style={[styles.row, style]}>
      <Text style={[labelLook.label, styles.label]}>{label}</Text>
      <View style={styles.texts}>
        <Text style={[styles.title, titleStyle]}>{title}</Text>
        {lines.length > 0 && <Text style={styles.details}>{lines.join('\n')}</Text>}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.small, paddingVertical: space.medium },
  label: { lineHeight: 21, color: colors.slateGray },
  texts: { flex: 1 },
  title: { ...text.body, fontFamily: font.BOLD, fontSize: font.small, textAlign: 'right' },
  details: { ...text.label, lineHeight: 20, textAlign: 'right' },
});
