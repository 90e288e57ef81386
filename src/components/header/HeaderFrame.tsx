import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { styles as theme } from '@/core/theme';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';

const { colors, font } = theme;

type Look = { background: string; title: string /** Kept free on each side for the buttons. */; titleInset: number };

const looks = {
  green: { background: colors.deepGreen, title: colors.white, titleInset: 92 },
  white: { background: colors.white, title: colors.black, titleInset: 48 },
} satisfies Record<string, Look>;

type Props = {
  look: keyof typeof looks;
  title?: string;
  ownsStatusBar: boolean;
  isDarkStatusBar: boolean;
  style?: StyleProp<ViewStyle>;
  /** The button row, laid over the whole header. */
  children: ReactNode;
};

export const HeaderFrame = ({ look, title, ownsStatusBar, isDarkStatusBar, style, children }: Props) => {
  const { background, title: titleColor, titleInset } = looks[look];
  return (
    <SyncSafeAreaView
      edges={ownsStatusBar ? ['top', 'left', 'right'] : ['left', 'right']}
      style={[{ backgroundColor: background }, style]}
    >
      {ownsStatusBar && <FocusAwareStatusBar barStyle={isDarkStatusBar ? 'dark-content' : 'light-content'} />}
      <View>
        <Text
          accessibilityRole="header"
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
          style={[styles.title, { color: titleColor, marginHorizontal: titleInset }]}
        >
          {title}
        </Text>
        <View style={styles.buttons}>{children}</View>
      </View>
    </SyncSafeAreaView>
  );
};

const styles = StyleSheet.create({
  title: {
    minHeight: 22,
    marginTop: 8,
    marginBottom: 10,
    fontFamily: font.BOLD,
    fontSize: font.large,
    lineHeight: 22,
    textAlign: 'center',
  },
  buttons: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
});
