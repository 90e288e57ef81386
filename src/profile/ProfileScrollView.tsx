import { type PropsWithChildren, type Ref, useState } from 'react';
import { Animated, type ScrollView, View, type ViewStyle } from 'react-native';
import { handleStickyScroll, StickyStatusBarBackground } from '@/components/header';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { trainerProfileStyles as styles } from './trainerProfileStyles';

type Props = PropsWithChildren<{ ref?: Ref<ScrollView>; contentStyle?: ViewStyle }>;

/** The page of a profile or its editor: a white band grows behind the status bar as the content moves under it. */
export const ProfileScrollView = ({ ref, contentStyle, children }: Props) => {
  const [offset] = useState(() => new Animated.Value(0));
  return (
    <View style={styles.screen}>
      <StickyStatusBarBackground scrollOffsetY={offset} />
      <KeyboardScrollView
        ref={ref}
        onScroll={handleStickyScroll(offset)}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.scrollContent, contentStyle]}
      >
        {children}
      </KeyboardScrollView>
    </View>
  );
};
