import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { space } from '@/components/design';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { colors, font } from '@/core/theme';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';

const looks = {
  green: { background: colors.deepGreen, title: colors.white },
  white: { background: colors.white, title: colors.black },
};

/** What is kept free on each side of the title: room for an icon or for a text. */
const sideWidths = { icon: 48, text: 92 };

/** A generous estimate for a title in full size. */
const LETTER_WIDTH = 8.7;

type Props = {
  look: keyof typeof looks;
  title?: string;
  ownsStatusBar: boolean;
  isDarkStatusBar: boolean;
  widestControl?: keyof typeof sideWidths;
  style?: StyleProp<ViewStyle>;
  /** Stands before the title and ends where it begins. */
  back?: ReactNode;
  /** The row of further buttons, laid over the whole header. */
  children?: ReactNode;
};

export const HeaderFrame = ({
  look,
  title,
  ownsStatusBar,
  isDarkStatusBar,
  widestControl = 'icon',
  style,
  back,
  children,
}: Props) => {
  const { background, title: titleColor } = looks[look];
  const minWidth = sideWidths[widestControl];
  const isCrowded = (title ?? '').length * LETTER_WIDTH > useWindowDimensions().width - 2 * minWidth;
  return (
    <SyncSafeAreaView
      edges={ownsStatusBar ? ['top', 'left', 'right'] : ['left', 'right']}
      style={[{ backgroundColor: background }, style]}
    >
      {ownsStatusBar && <FocusAwareStatusBar barStyle={isDarkStatusBar ? 'dark-content' : 'light-content'} />}
      <View style={styles.line}>
        <View style={[styles.side, { minWidth }]}>{back}</View>
        {title ? (
          <Text
            accessibilityRole="header"
            numberOfLines={isCrowded ? 2 : 1}
            style={[styles.title, isCrowded && styles.crowdedTitle, { color: titleColor }]}
          >
            {title}
          </Text>
        ) : null}
        <View style={[styles.side, { minWidth }]} />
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
  side: { flexGrow: 1, flexShrink: 0, flexBasis: 0, flexDirection: 'row', paddingLeft: space.large, paddingRight: 6 },
  title: {
    flexShrink: 1,
    minWidth: 0,
    marginBottom: 2,
    fontFamily: font.BOLD,
    fontSize: font.large,
    lineHeight: 22,
    textAlign: 'center',
  },
  crowdedTitle: { fontSize: 14, lineHeight: 17 },
  buttons: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.large,
    pointerEvents: 'box-none',
  },
});
