import type { ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/core/theme';
import { Modal } from '@/platform/modal-host';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { SheetContext } from './sheetContext';
import { useDraggedSheet } from './useDraggedSheet';

/** How much of the sheet lies below the screen, so that one dragged upwards shows no gap. */
const SPARE_HEIGHT = 1000;

type Props = {
  /** Asked for by the phone's back button or by dragging the sheet down; dismissing is up to the caller. */
  onCancel: () => void;
  children?: ReactNode;
};

export const FullScreenOverlay = ({ onCancel, children }: Props) => {
  const { height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const { offset, sheet, slideIn, slideOut } = useDraggedSheet(height, onCancel);
  return (
    <Modal onRequestClose={onCancel} onWillOpen={slideIn} onWillClose={slideOut}>
      <View style={[styles.backdrop, { paddingTop: top }]} onAccessibilityEscape={onCancel}>
        <Animated.View
          style={[
            styles.sheet,
            {
              height: height - top + SPARE_HEIGHT,
              paddingBottom: SPARE_HEIGHT + bottom,
              transform: [{ translateY: offset }],
            },
          ]}
        >
          <SheetContext.Provider value={sheet}>{children}</SheetContext.Provider>
        </Animated.View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, overflow: 'hidden', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: colors.white },
});
