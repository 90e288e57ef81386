import type { ReactNode, Ref } from 'react';
import { type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';

type Props = {
  ref?: Ref<ScrollView>;
  children?: ReactNode;
  renderTopArea?: () => ReactNode;
  contentBackgroundColor?: string;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  /** Of a bar that rides on the keyboard. */
  barHeight?: number;
};

export const ActionSheetLikeScrollView = ({
  ref,
  children,
  renderTopArea,
  contentBackgroundColor: backgroundColor = colors.white,
  keyboardShouldPersistTaps,
  barHeight,
}: Props) => (
  <View style={styles.page}>
    {/* Seen where the page is pulled past its end. */}
    <View style={[styles.beyondEnd, { backgroundColor }]} />
    <KeyboardScrollView
      ref={ref}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      barHeight={barHeight}
      style={styles.scroll}
      contentContainerStyle={styles.content}
    >
      <View style={styles.top}>{renderTopArea?.()}</View>
      <View style={styles.ground}>
        <View style={[styles.sheet, { backgroundColor }]}>{children}</View>
      </View>
    </KeyboardScrollView>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.deepGreen },
  beyondEnd: { position: 'absolute', top: '50%', right: 0, bottom: 0, left: 0 },
  scroll: { flex: 1 },
  content: { flexGrow: 1 },
  top: { backgroundColor: colors.deepGreen },
  // Shows through at the sheet's rounded corners.
  ground: { flexGrow: 1, backgroundColor: colors.deepGreen },
  sheet: { flexGrow: 1, padding: 20, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
});
