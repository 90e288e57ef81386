import { useState } from 'react';
import { type LayoutChangeEvent, type StyleProp, Text, type TextStyle } from 'react-native';

type Props = {
  text: string;
  limit: number;
  isExpanded: boolean;
  /** The text needs more lines than the limit. */
  onTooLong(): void;
  style: StyleProp<TextStyle>;
};

/** Is drawn whole, then cut: when that makes it lower, the text is too long. A new text needs a new element. */
export const CutText = ({ text, limit, isExpanded, onTooLong, style }: Props) => {
  const [wholeHeight, setWholeHeight] = useState<number>();
  const [isTooLong, setIsTooLong] = useState(false);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    if (wholeHeight === undefined) setWholeHeight(height);
    else if (!isTooLong && height < wholeHeight) {
      setIsTooLong(true);
      onTooLong();
    }
  };

  const showsWhole = wholeHeight === undefined || (isExpanded && isTooLong);
  return (
    <Text numberOfLines={showsWhole ? undefined : limit} onLayout={measure} style={style}>
      {text}
    </Text>
  );
};
