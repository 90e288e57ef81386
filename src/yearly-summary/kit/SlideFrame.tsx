import type { PropsWithChildren } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { FocusAwareStatusBar } from '@/components/header/FocusAwareStatusBar';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { colors } from '@/core/theme';
import { useEntrance } from './motion';

export const panelCorners = {
  borderTopLeftRadius: 15,
  borderTopRightRadius: 15,
  borderBottomLeftRadius: 40,
  borderBottomRightRadius: 40,
};

/** The white page of a slide, which fades in over the slide before it. */
export const SlideFrame = ({ children }: PropsWithChildren) => (
  <Animated.View needsOffscreenAlphaCompositing style={[styles.slide, { opacity: useEntrance() }]}>
    <FocusAwareStatusBar barStyle="dark-content" />
    <SyncSafeAreaView style={styles.page}>{children}</SyncSafeAreaView>
  </Animated.View>
);

const styles = StyleSheet.create({
  slide: { flex: 1 },
  page: { flex: 1, paddingHorizontal: 16, paddingVertical: 8, backgroundColor: colors.white },
});
