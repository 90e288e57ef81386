import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { radius, space, text } from '@/components/design';
import { FocusAwareStatusBar, useShouldDrawStatusBar } from '@/components/header';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { colors, font } from '@/core/theme';

type Props = PropsWithChildren<{ priority: number; style: StyleProp<ViewStyle> }>;

/** The ground of a reminder; the top-most one reaches up behind the status bar. */
export const ReminderBand = ({ priority, style, children }: Props) => {
  const ownsStatusBar = useShouldDrawStatusBar(priority);
  return (
    <SyncSafeAreaView edges={ownsStatusBar ? ['top'] : []} style={style}>
      {ownsStatusBar && <FocusAwareStatusBar barStyle="dark-content" />}
      {children}
    </SyncSafeAreaView>
  );
};

export const reminderLook = StyleSheet.create({
  message: { ...text.label, fontFamily: font.BOLD, color: colors.white },
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: space.large,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
  buttonText: { fontFamily: font.BOLD, fontSize: font.xSmall, color: colors.richBlack, textTransform: 'uppercase' },
});
