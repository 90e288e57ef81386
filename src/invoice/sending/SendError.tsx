import { StyleSheet } from 'react-native';
import { font } from '@/core/theme';
import { FieldError } from '../form/FieldError';

export const SendError = ({ text }: { text?: string }) => <FieldError text={text} style={styles.error} />;

const styles = StyleSheet.create({ error: { fontSize: font.normal, lineHeight: 21, textAlign: 'center' } });
