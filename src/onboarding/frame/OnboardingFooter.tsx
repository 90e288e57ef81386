import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Btn, Touchable } from '@/components/buttons';
import { text } from '@/components/design';
import { size } from '@/core/theme';
import { OnboardingPagination } from './OnboardingPagination';

type Props = {
  /** The buttons above the dots. */
  children: ReactNode;
  currentIndex: number;
  skipText?: string;
  onSkip?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const OnboardingFooter = ({ children, currentIndex, skipText, onSkip, style }: Props) => (
  <View style={[styles.area, style]}>
    {children}
    <OnboardingPagination currentIndex={currentIndex} />
    {skipText && (
      <Touchable accessibilityRole="link" onPress={onSkip} hitSlop={12} style={styles.skip}>
        <Text style={styles.skipText}>{skipText}</Text>
      </Touchable>
    )}
  </View>
);

/** The button of a page that has only one. */
OnboardingFooter.Button = ({ text: label, onPress }: { text: string; onPress: () => void }) => (
  <Btn text={label} onPress={onPress} style={styles.button} />
);

const styles = StyleSheet.create({
  // On a small phone the way out would lie below its edge.
  area: size.isSmall ? { marginTop: 12, paddingBottom: 8 } : { minHeight: 140, marginTop: 17 },
  button: { width: 'auto', marginHorizontal: 56 },
  skip: { alignSelf: 'center', marginTop: size.isSmall ? 14 : 27 },
  skipText: { ...text.label, textDecorationLine: 'underline' },
});
