/*
 * Lays out a registration step: the header, a scroll view with the fields, and the footer. The
 * Slider used as footer is placed absolutely and lies over the scroll view, so the content ends
 * with padding for the bar, the phone's inset and some space. Without it the last field couldn't
 * be scrolled clear of the bar.
 */
import type { ComponentProps, ReactNode, Ref } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { colors } from '@/core/theme';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { RegistrationHeader } from './RegistrationHeader';
import { SLIDER_HEIGHT } from './Slider';

type Props = ComponentProps<typeof RegistrationHeader> & {
  /**
   * Owned by the caller, which can so scroll to a field that needs attention.
   */
  scrollView: Ref<ScrollView>;
  footer: ReactNode;
  children: ReactNode;
};

/** A step's form between its header and its bottom bar. */
export const StepFrame = ({ navigation, scrollView, footer, children }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <RegistrationHeader navigation={navigation} />
      <KeyboardScrollView
        ref={scrollView}
        barHeight={SLIDER_HEIGHT}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: SLIDER_HEIGHT + bottom + space.xLarge }]}
      >
        {children}
      </KeyboardScrollView>
      {footer}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgGreen },
  content: { paddingTop: space.small },
});
