import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE } from '@/components/design';
import { colors, font } from '@/core/theme';
import { LOGO_SIZE } from './providerLogos';

type Props = {
  text: string;
  iconComponent: ReactNode;
  onPress: () => void;
  /** Where the text alone doesn't name the service. */
  accessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export const SocialProviderButton = ({ text, iconComponent, containerStyle, textStyle, ...press }: Props) => (
  <Touchable {...press} activeOpacity={0.8} style={[styles.pill, containerStyle]}>
    <View>{iconComponent}</View>
    <Text style={[styles.text, textStyle]}>{text}</Text>
    <View style={styles.counterweight} />
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xSmall,
    paddingHorizontal: space.medium,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
  text: {
    flexGrow: 1,
    flexShrink: 0,
    fontFamily: font.BOLD,
    fontSize: font.normal,
    color: colors.richBlack,
    textAlign: 'center',
  },
  // Keeps the text in the pill's middle, as long as there is room.
  counterweight: { flexShrink: 1, width: LOGO_SIZE },
});
