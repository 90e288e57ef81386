import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SvgIconCheckBox, Touchable } from '@/components/buttons';
import { space } from '@/components/design';
import type { ColorfulSvg } from '@/components/icons';
import { colors, font } from '@/core/theme';

type Props = {
  Icon: typeof ColorfulSvg.Horse;
  title: string;
  marked: boolean;
  onMark: () => void;
  style?: StyleProp<ViewStyle>;
};

export const InterestCard = ({ Icon, title, marked, onMark, style }: Props) => (
  <Touchable
    accessibilityRole="checkbox"
    aria-checked={marked}
    onPress={onMark}
    style={[styles.card, marked && styles.marked, style]}
  >
    <View style={styles.top}>
      <Icon style={styles.icon} />
      <SvgIconCheckBox marked={marked} containerStyle={styles.mark} />
    </View>
    <Text style={styles.title}>{title}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    gap: space.small,
    padding: space.large,
    borderWidth: 1.5,
    borderColor: colors.white,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  marked: { borderColor: colors.tovanikGreen },
  top: { flexDirection: 'row', justifyContent: 'space-between' },
  icon: { width: 36, height: 36, color: colors.tovanikGreen },
  mark: { width: 20, height: 20, borderRadius: 10 },
  title: { fontFamily: font.BOLD, fontSize: font.normal, lineHeight: 20, color: colors.richBlack },
});
