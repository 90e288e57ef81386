/*
 * Sets a white brain icon and the words "AI Powered" side by side in one centred row. "AI" is a
 * nested `Text`, which gives it a bold font and a size of its own within the same line.
 */
import { mdiBrain } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { colors, font } from '@/core/theme';

/**
 * Both are laid over the built-in styles. A colour in `textStyle` reaches the nested "AI" too, but
 * a font family or size doesn't, because that part sets its own.
 */
type Props = { textStyle?: StyleProp<TextStyle>; iconStyle?: StyleProp<TextStyle> };

/** The same in every language. */
export const AiPowered = ({ textStyle, iconStyle }: Props) => (
  <View style={styles.row}>
    <Icon path={mdiBrain} size={14} style={[styles.icon, iconStyle]} />
    <Text style={[styles.powered, textStyle]}>
      <Text style={styles.ai}>AI</Text> Powered
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { color: colors.white },
  powered: { fontFamily: font.REGULAR, fontSize: font.xxSmall, color: colors.white },
  ai: { fontFamily: font.BOLD, fontSize: font.xSmall },
});
