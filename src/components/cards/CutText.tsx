import { useState } from 'react';
import { type LayoutChangeEvent, ScrollView, type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';

type Props = {
  text: string;
  limit: number;
  isExpanded: boolean;
  /** The text needs more lines than the limit. */
  onTooLong(): void;
  style: StyleProp<TextStyle>;
};

/**
 * Is laid out whole, then cut: when that makes it lower, the text is too long. Meanwhile it takes no more room than its
 * limit, so that what follows stays in its place. A new text needs a new element.
 */
export const CutText = ({ text, limit, isExpanded, onTooLong, style }: Props) => {
  const [wholeHeight, setWholeHeight] = useState<number>();
  const [isTooLong, setIsTooLong] = useState(false);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    // A browser lays a covered screen out without any height.
    if (height === 0) return;
    if (wholeHeight === undefined) setWholeHeight(height);
    else if (!isTooLong && height < wholeHeight) {
      setIsTooLong(true);
      onTooLong();
    }
  };

  const isMeasured = wholeHeight !== undefined;
  const showsWhole = !isMeasured || (isExpanded && isTooLong);
  const { lineHeight } = StyleSheet.flatten(style) ?? {};
  const maxHeight = isMeasured || isExpanded || !lineHeight ? undefined : limit * lineHeight;
  return (
    // On a phone a plain view would hand its limit on to the text, which would then never be measured whole.
    // It has nothing to scroll, yet isn't disabled: in a browser a finger on it would then not move the page.
    <ScrollView
      bounces={false}
      scrollsToTop={false}
      showsVerticalScrollIndicator={false}
      style={[styles.window, { maxHeight }]}
    >
      <Text numberOfLines={showsWhole ? undefined : limit} onLayout={measure} style={style}>
        {text}
      </Text>
    </ScrollView>
  );
};

const styles = StyleSheet.create({ window: { flexGrow: 0, flexShrink: 0 } });
