import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CutText } from './CutText';

export type ReadMoreProps = {
  text: string;
  /** 3 when absent or 0; null cuts nothing. */
  numberOfLines?: number | null;
  /** Once expanded, the text can be cut again. */
  seeLess?: boolean;
  style?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
};

const DEFAULT_LINES = 3;

export const ReadMore = ({ text, numberOfLines, seeLess = false, style, linkStyle }: ReadMoreProps) => {
  const limit = numberOfLines === null ? null : numberOfLines || DEFAULT_LINES;
  const [isExpanded, setIsExpanded] = useState(false);
  const [width, setWidth] = useState(0);
  const measured = `${limit} ${width} ${text}`;
  const [tooLong, setTooLong] = useState<string>();

  if (limit === null) return <Text style={[styles.text, style]}>{text}</Text>;

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <CutText
        key={measured}
        text={text}
        limit={limit}
        isExpanded={isExpanded}
        onTooLong={() => setTooLong(measured)}
        style={[styles.text, style]}
      />
      {tooLong === measured && (!isExpanded || seeLess) && (
        <Touchable onPress={() => setIsExpanded(!isExpanded)} aria-expanded={isExpanded} style={styles.link}>
          <Text style={[styles.linkText, linkStyle]}>{t(isExpanded ? 'General.SEE_LESS' : 'General.SEE_ALL')}</Text>
        </Touchable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  text: { fontFamily: font.REGULAR, fontSize: 14, lineHeight: 20, color: colors.slateGray },
  // The finger's area reaches below the link without pushing what follows away.
  link: { alignSelf: 'flex-start', minWidth: 44, paddingTop: 8, paddingBottom: 16, marginBottom: -12 },
  linkText: { fontFamily: font.BOLD, fontSize: 13, lineHeight: 20, color: colors.richBlack },
});
