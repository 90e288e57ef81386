import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { colors, font } from '@/core/theme';

type Props = { text: string; onPress?: () => void; style?: StyleProp<ViewStyle> };

export const ListPlaceholder = ({ text, onPress, style }: Props) => {
  const label = <Text style={styles.text}>{text}</Text>;
  if (!onPress) return <View style={[styles.box, style]}>{label}</View>;
  return (
    <Touchable activeOpacity={0.8} onPress={onPress} style={[styles.box, style]}>
      {label}
    </Touchable>
  );
};

const styles = StyleSheet.create({
  box: {
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.slateGray,
    borderRadius: 5,
  },
  text: {
    fontFamily: font.REGULAR,
    fontSize: font.normal,
    lineHeight: 21,
    color: colors.deepGreen,
    textAlign: 'center',
  },
});
