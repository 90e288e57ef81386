import { StyleSheet } from 'react-native';
import { FieldError } from '@/components/inputs/FieldError';
import { font } from '@/core/theme';

export const SendError = ({ text }: { text?: string }) => <FieldError error={text} style={styles.error} />;

const styles = StyleSheet.create({ error: { fontSize: font.normal, lineHeight: 21, textAlign: 'center' } });
