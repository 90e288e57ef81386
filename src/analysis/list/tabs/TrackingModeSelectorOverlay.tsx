import { useState } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
import { radius } from '@/components/design';
import type { TrackingMode } from '@/core/api';
import { colors } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';
import { Modal } from '@/platform/modal-host';
import { TrackingModeSelectorVideos } from '../../tools/TrackingModeSelectorVideos';

const SLIDE_MILLIS = 300;
const PADDING = 4;

type Props = {
  /** Where in the window the panel's top edge lies. */
  headerBottom: number;
  onResolve(trackingMode: TrackingMode | null): void;
};

export const TrackingModeSelectorOverlay = ({ headerBottom, onResolve }: Props) => {
  const { width } = useWindowDimensions();
  const [offset] = useState(() => new Animated.Value(width));
  const slideTo = (toValue: number) =>
    Animated.timing(offset, {
      toValue,
      duration: SLIDE_MILLIS,
      useNativeDriver: hasNativeDriver,
      isInteraction: false,
    }).start();
  const cancel = () => onResolve(null);

  return (
    <Modal onRequestClose={cancel} onWillOpen={() => slideTo(0)} onWillClose={() => slideTo(width)}>
      <Pressable
        onPress={cancel}
        onAccessibilityEscape={cancel}
        accessible={false}
        tabIndex={-1}
        style={styles.backdrop}
      >
        <Animated.View style={[styles.panel, { top: headerBottom, width, transform: [{ translateX: offset }] }]}>
          <TrackingModeSelectorVideos
            width={width - 2 * PADDING}
            overrideCreateAnalysisPress
            onCreateAnalysisPress={onResolve}
          />
        </Animated.View>
      </Pressable>
    </Modal>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, overflow: 'hidden', backgroundColor: 'rgba(0, 0, 0, 0.5)', cursor: 'auto' },
  panel: {
    position: 'absolute',
    paddingHorizontal: PADDING,
    paddingBottom: PADDING,
    borderBottomLeftRadius: radius.card,
    borderBottomRightRadius: radius.card,
    backgroundColor: colors.white,
  },
});
