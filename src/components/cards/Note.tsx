import { StyleSheet, Text } from 'react-native';
import { colors, font } from '@/core/theme';

type Props = { label: string; text: string; loading?: boolean };

export const Note = ({ label, text, loading = false }: Props) =>
  loading ? null : (
    <Text style={styles.note}>
      <Text style={styles.label}>{label}: </Text>
      {text}
    </Text>
  );

const styles = StyleSheet.create({
  note: { marginBottom: 10, fontFamily: font.BOLD, fontSize: 15, lineHeight: 21, color: colors.deepGreen },
  label: { color: colors.tovanikGreen },
});
