import { mdiClose } from '@mdi/js';
import { type ReactNode, useState } from 'react';
import { Animated, ScrollView, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';
import { keyboard } from '@/platform/keyboard';
import { Modal } from '@/platform/modal-host';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { ActionSheetCheckmarkItem, ActionSheetItem } from './ActionSheetItem';
import { Backdrop } from './Backdrop';
import { useKeyboardAnimatedHeight } from './useKeyboardAnimatedHeight';

/** This much of the sheet lies below the window: it rises from there, and leaves no gap above a moving keyboard. */
const HIDDEN_HEIGHT = 200;

type Props = {
  title?: string;
  onCancel?: () => void;
  children?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
};

export const ActionSheet = ({ onCancel, ...rest }: Props) => {
  const { offset, open, close } = useSheetMotion();
  return (
    <Modal onRequestClose={() => onCancel?.()} onWillOpen={open} onWillClose={close}>
      <Backdrop onPress={onCancel} />
      <Sheet {...rest} onCancel={onCancel} offset={offset} />
    </Modal>
  );
};

/** Drawn by the modal's host, so the keyboard lifts it by its whole height, also over a tab bar. */
const Sheet = ({ title, onCancel, children, contentStyle, offset }: Props & { offset: Animated.Value }) => {
  const lift = useKeyboardAnimatedHeight();
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Animated.View style={[styles.window, { paddingTop: top + 24, marginBottom: lift }]}>
      <Animated.View
        {...keyboard.closeByPress}
        style={[styles.sheet, contentStyle, { transform: [{ translateY: offset }] }]}
      >
        {title ? (
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
        ) : null}
        <ScrollView
          style={styles.rows}
          contentContainerStyle={{ paddingBottom: Math.max(30, bottom + 8) }}
          alwaysBounceVertical={false}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
        <IconButton
          path={mdiClose}
          size={22}
          color={colors.slateGray}
          accessibilityLabel={t('General.CLOSE')}
          onPress={onCancel}
          style={styles.close}
        />
      </Animated.View>
    </Animated.View>
  );
};

ActionSheet.Item = ActionSheetItem;
ActionSheet.CheckmarkItem = ActionSheetCheckmarkItem;

const useSheetMotion = () => {
  const [offset] = useState(() => new Animated.Value(HIDDEN_HEIGHT));
  const rest = { useNativeDriver: hasNativeDriver, isInteraction: false };
  return {
    offset,
    // Until the spring has ended, a phone looks for the rows where they came from, and drops most presses.
    open: () => Animated.spring(offset, { toValue: 0, overshootClamping: true, ...rest }).start(),
    close: () => Animated.timing(offset, { toValue: HIDDEN_HEIGHT, duration: 200, ...rest }).start(),
  };
};

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    flexShrink: 1,
    marginBottom: -HIDDEN_HEIGHT,
    paddingBottom: HIDDEN_HEIGHT,
    paddingHorizontal: 16,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: colors.white,
  },
  title: {
    marginTop: 16,
    marginBottom: 20,
    paddingHorizontal: 36,
    fontFamily: font.BOLD,
    fontSize: font.semiXLarge,
    lineHeight: 24,
    color: colors.richBlack,
    textAlign: 'center',
  },
  rows: { flexGrow: 0, flexShrink: 1 },
  close: { position: 'absolute', top: 0, right: 0, width: 50, height: 50 },
});
