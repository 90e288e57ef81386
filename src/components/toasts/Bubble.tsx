import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors, font } from '@/core/theme';
import { Path, Svg } from '@/platform/svg';

export type BubbleProps = {
  styleContainer?: StyleProp<ViewStyle>;
  stylePointer?: StyleProp<ViewStyle>;
  positionPointer?: 'top' | 'bottom';
  tooltipText: string;
};

type Props = Omit<BubbleProps, 'styleContainer'> & { children?: ReactNode };

/** The dark speech bubble with its pointer; children stand above the text. */
export const Bubble = ({ stylePointer, positionPointer, tooltipText, children }: Props) => (
  <>
    {positionPointer === 'top' && <Pointer style={stylePointer} />}
    <View style={styles.bubble}>
      {children}
      <Text style={styles.text}>{tooltipText}</Text>
    </View>
    {positionPointer === 'bottom' && <Pointer style={[styles.pointsDown, stylePointer]} />}
  </>
);

const Pointer = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.pointer, style]}>
    <Svg width={24} height={12} viewBox="0 0 24 12">
      <Path d="M0 12C5 12 8 0 12 0s7 12 12 12z" fill={colors.richBlack} />
    </Svg>
  </View>
);

export const bubbleStyles = StyleSheet.create({
  column: { position: 'absolute', minWidth: 250, maxWidth: 300 },
});

const styles = StyleSheet.create({
  bubble: { borderRadius: 10, backgroundColor: colors.richBlack },
  text: { margin: 10, fontFamily: font.BOLD, fontSize: font.small, lineHeight: 20, color: colors.white },
  pointer: { alignSelf: 'center', width: 24, height: 12 },
  pointsDown: { transform: [{ scaleY: -1 }] },
});
