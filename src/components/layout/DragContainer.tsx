import { type ReactNode, useRef } from 'react';
import { Animated, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { dragAreaStyle } from '@/platform/drag-area';
import { HIGHEST_POSITION, useDragPosition } from './useDragPosition';

type Props = {
  initialPosition?: number;
  /** A release at or below it calls `onMaxDragPositionReached`. */
  maxPosition?: number;
  onMaxDragPositionReached?: () => void;
  /** Dragged together with the handle bar. */
  headerElement?: ReactNode;
  children?: ReactNode;
};

const HANDLE_REACH = { bottom: 24 };

/**
 * A panel over its parent whose top edge follows the finger; a press on its handle raises or lowers it, for those who
 * can't drag. What it's given at first holds as long as it is shown.
 */
export const DragContainer = ({
  initialPosition = 260,
  maxPosition,
  onMaxDragPositionReached,
  headerElement,
  children,
}: Props) => {
  const { translateY, panHandlers, restingPosition, limitTo, toggle } = useDragPosition({
    initialPosition,
    maxPosition,
    onMaxDragPositionReached,
  });
  const heights = useRef({ panel: 0, zone: 0 });
  const measure =
    (part: 'panel' | 'zone') =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      heights.current[part] = nativeEvent.layout.height;
      const { panel, zone } = heights.current;
      if (panel > 0 && zone > 0) limitTo(HIGHEST_POSITION + panel - zone);
    };
  // What hangs below the parent's edge is taken off the content, whose end could not be scrolled to otherwise.
  const hidden = restingPosition === null ? 0 : restingPosition - HIGHEST_POSITION;
  return (
    <Animated.View
      onLayout={measure('panel')}
      style={[styles.panel, { transform: [{ translateY }], paddingBottom: hidden }]}
    >
      <View {...panHandlers} onLayout={measure('zone')} style={dragAreaStyle}>
        <Touchable
          aria-label={t(restingPosition === HIGHEST_POSITION ? 'General.SHOW_LESS' : 'General.SHOW_MORE')}
          activeOpacity={1}
          hitSlop={HANDLE_REACH}
          onPress={toggle}
          style={styles.bar}
        >
          <View style={styles.handle} />
        </Touchable>
        {headerElement}
      </View>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  panel: { position: 'absolute', top: HIGHEST_POSITION, right: 0, bottom: 0, left: 0, zIndex: 100 },
  bar: {
    zIndex: 1,
    height: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 5,
    borderTopRightRadius: 5,
    backgroundColor: colors.white,
  },
  handle: { width: 49, height: 5, borderRadius: 3, backgroundColor: colors.steelGray },
});
