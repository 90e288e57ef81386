import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { radius, space, text } from '@/components/design';
import { colors } from '@/core/theme';

type Props = {
  title?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styleTitle?: StyleProp<TextStyle>;
  cardOuterStyle?: StyleProp<ViewStyle>;
};

export const Card = ({ title, children, style, styleTitle, cardOuterStyle }: Props) => (
  <View style={[styles.outer, title ? styles.underTitle : null, cardOuterStyle]}>
    {title ? (
      <Text accessibilityRole="header" style={[styles.title, styleTitle]}>
        {title}
      </Text>
    ) : null}
    <View style={[styles.block, style]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  outer: { width: '100%', marginVertical: 5 },
  underTitle: { marginTop: 20 },
  title: { ...text.subtitle, marginBottom: space.small, paddingHorizontal: '5%' },
  block: {
    paddingHorizontal: '5%',
    borderRadius: radius.small,
    backgroundColor: colors.white,
    boxShadow: '0 4px 8px rgba(6, 122, 107, 0.2)',
  },
});
