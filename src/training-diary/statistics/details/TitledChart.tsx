import type { PropsWithChildren } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { colors, font } from '@/core/theme';

export const TitledChart = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View style={styles.chart}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  chart: { alignItems: 'center', marginBottom: space.xLarge },
  title: {
    ...text.title,
    marginVertical: 20,
    fontSize: font.semiXLarge,
    lineHeight: 24,
    color: colors.slateGray,
    textAlign: 'center',
  },
});
