import type { ReactNode, Ref } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/core/theme';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';

type Props = {
  ref?: Ref<ScrollView>;
  scrollable?: boolean;
  /** Of a bar that rides on the keyboard. */
  barHeight?: number;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The ground of a form: the focused field stays above the keyboard. */
export const ScreenContainer = ({
  ref,
  scrollable = false,
  barHeight,
  style,
  contentContainerStyle,
  children,
}: Props) => (
  <KeyboardScrollView
    ref={ref}
    scrollEnabled={scrollable}
    barHeight={barHeight}
    keyboardShouldPersistTaps="handled"
    style={[styles.screen, style]}
    contentContainerStyle={styles.content}
  >
    <View style={[styles.inner, contentContainerStyle]}>{children}</View>
  </KeyboardScrollView>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingBottom: 20 },
  inner: {
    flexGrow: 1,
    paddingTop: 30,
    paddingHorizontal: 16,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
  },
});
