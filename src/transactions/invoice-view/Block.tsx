import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { LabelText } from '@/components/inputs/LabelText';
import { type TextKey, t } from '@/core/i18n';

/** A label with its values beside it, at the right. */
export const Block = ({ label, children }: { label: TextKey; children: ReactNode }) => (
  <View style={styles.block}>
    <LabelText text={t(label)} style={styles.label} />
    <View style={styles.values}>{children}</View>
  </View>
);

/** A label above what the trainer wrote. */
export const MessageBlock = ({ label, message }: { label: TextKey; message: string | undefined }) => (
  <View style={styles.message}>
    <LabelText text={t(label)} />
    {message ? <Text style={text.body}>{message}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  block: { flexDirection: 'row', gap: space.medium },
  label: { maxWidth: '60%', lineHeight: 21 },
  values: { flex: 1 },
  message: { gap: space.xSmall },
});
