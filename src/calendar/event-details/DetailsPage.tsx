import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { colors } from '@/core/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';

/** Facts that scroll, above buttons that stay. */
export const DetailsPage = ({ buttons, children }: { buttons: ReactNode; children: ReactNode }) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <ScrollView contentContainerStyle={styles.facts}>{children}</ScrollView>
      {!!buttons && <View style={styles.buttons}>{buttons}</View>}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  facts: { paddingHorizontal: space.large, paddingBottom: space.large },
  buttons: { gap: space.medium, padding: space.large },
});
