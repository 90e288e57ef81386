import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, shadow, space } from '@/components/design';
import { colors } from '@/core/theme';

type Props = {
  height: number;
  name: string;
  onPress(): void;
  buttonText: string;
  onButtonPress(): void;
  /** Other controls, laid over the card: one button can't hold another. */
  controls?: ReactNode;
  children: ReactNode;
};

export const SuggestionCard = ({ height, name, onPress, buttonText, onButtonPress, controls, children }: Props) => (
  <View style={[styles.card, { height }]}>
    <Touchable accessibilityLabel={name} onPress={onPress} style={styles.face}>
      {children}
    </Touchable>
    {controls}
    <Btn text={buttonText} onPress={onButtonPress} style={styles.button} textStyle={styles.buttonText} />
  </View>
);

const styles = StyleSheet.create({
  card: { ...shadow.card, borderRadius: radius.card, backgroundColor: colors.white },
  face: { flex: 1, borderRadius: radius.card, overflow: 'hidden' },
  button: { position: 'absolute', left: space.medium, right: space.medium, bottom: space.small, width: 'auto' },
  buttonText: { textTransform: 'none' },
});
