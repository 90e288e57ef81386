/*
 * Shows an eye icon followed by the fixed word "Analytics" in one row.
 */
import { mdiEyeOutline } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { colors, font } from '@/core/theme';

type Props = {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * The icon gets no colour of its own here, whereas the text has a default one. To recolour the
   * whole title, set `color` in this style and in `textStyle`.
   */
  iconStyle?: StyleProp<TextStyle>;
  iconSize?: number;
};

/** The feature's name, the same in every language. */
export const AnalyticsTitle = ({ style, textStyle, iconStyle, iconSize = 18 }: Props) => (
  <View style={[styles.row, style]}>
    <Icon path={mdiEyeOutline} size={iconSize} style={iconStyle} />
    <Text style={[styles.text, textStyle]}>Analytics</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { fontFamily: font.REGULAR, fontSize: font.small, color: colors.richBlack },
});
