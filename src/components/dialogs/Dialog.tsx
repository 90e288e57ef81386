import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { shadow } from '@/components/design';
import { colors } from '@/core/theme';
import { keyboard } from '@/platform/keyboard';
import { Modal } from '@/platform/modal-host';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { Backdrop } from './Backdrop';
import { DialogMessage, DialogTitle } from './DialogText';
import { useKeyboardAnimatedHeight } from './useKeyboardAnimatedHeight';

export type DialogProps = { style?: StyleProp<ViewStyle>; children?: ReactNode; onCancel?: () => void };

export const Dialog = ({ style, children, onCancel }: DialogProps) => (
  <Modal onRequestClose={() => onCancel?.()}>
    <Backdrop onPress={onCancel} />
    <Box style={style}>{children}</Box>
  </Modal>
);

/** Drawn by the modal's host, so the keyboard lifts it by its whole height, also over a tab bar. */
const Box = ({ style, children }: Pick<DialogProps, 'style' | 'children'>) => {
  const lift = useKeyboardAnimatedHeight();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.window, { paddingTop: top + MARGIN, paddingBottom: bottom + MARGIN }]}>
      <Animated.View {...keyboard.closeByPress} style={[styles.box, style, { marginBottom: lift }]}>
        {children}
      </Animated.View>
    </View>
  );
};

Dialog.Title = DialogTitle;
Dialog.Message = DialogMessage;

const MARGIN = 16;

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  box: {
    width: '90%',
    minWidth: 270,
    maxWidth: 480,
    flexShrink: 1,
    padding: 15,
    borderRadius: 13,
    backgroundColor: colors.white,
    ...shadow.floating,
  },
});
