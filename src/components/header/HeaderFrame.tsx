import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { space } from '@/components/design';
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
  /** Stands before the title and ends where it begins. */
  back?: ReactNode;
  /** The row of further buttons, laid over the whole header. */
  children?: ReactNode;
};

export const HeaderFrame = ({ look, title, ownsStatusBar, isDarkStatusBar, style, back, children }: Props) => {
  const { background, title: titleColor, titleInset } = looks[look];
  return (
    <SyncSafeAreaView
      edges={ownsStatusBar ? ['top', 'left', 'right'] : ['left', 'right']}
      style={[{ backgroundColor: background }, style]}
    >
      {ownsStatusBar && <FocusAwareStatusBar barStyle={isDarkStatusBar ? 'dark-content' : 'light-content'} />}
      <View style={styles.line}>
        <View style={[styles.side, { minWidth: titleInset }]}>{back}</View>
        {title ? (
          <Text
            accessibilityRole="header"
            numberOfLines={1}
            maxFontSizeMultiplier={1.3}
            style={[styles.title, { color: titleColor }]}
          >
            {title}
          </Text>
        ) : null}
        <View style={[styles.side, { minWidth: titleInset }]} />
        <View style={styles.buttons}>
          {/* Keeps what follows at the right. */}
          <View />
          {children}
        </View>
      </View>
    </SyncSafeAreaView>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', height: 40 },
  side: { flexGrow: 1, flexShrink: 0, flexBasis: 0, flexDirection: 'row', paddingLeft: space.large },
  title: {
    flexShrink: 1,
    marginBottom: 2,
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
    paddingHorizontal: space.large,
    pointerEvents: 'box-none',
  },
});
