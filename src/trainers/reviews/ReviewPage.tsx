import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { colors } from '@/core/theme';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';

export const ReviewPage = ({ children }: PropsWithChildren) => (
  <KeyboardScrollView keyboardShouldPersistTaps="handled" style={styles.page} contentContainerStyle={styles.content}>
    {children}
  </KeyboardScrollView>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { gap: space.xLarge, padding: space.large, paddingTop: space.xLarge, paddingBottom: 48 },
});
