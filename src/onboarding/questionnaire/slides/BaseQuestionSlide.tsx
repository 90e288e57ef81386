import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { radius, space } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { colors, font, size } from '@/core/theme';

const { Scribbles } = ColorfulSvg;

type Content = { children: ReactNode };

/** The white card of a question: what it holds is spread over its height. */
export const BaseQuestionSlide = ({ children }: Content) => <View style={styles.card}>{children}</View>;

type IconProps = Content & { drawBottomLeftShine?: boolean; drawTopRightArrow?: boolean };

BaseQuestionSlide.Icon = ({ children, drawBottomLeftShine = false, drawTopRightArrow = false }: IconProps) => (
  <View style={styles.circle}>
    {children}
    {drawBottomLeftShine && <Scribbles.ShineBottomLeftStraight style={styles.shine} />}
    {drawTopRightArrow && <Scribbles.TopRightArrowDown style={styles.arrow} />}
  </View>
);

BaseQuestionSlide.QuestionText = ({ children }: Content) => (
  <Text accessibilityRole="header" style={styles.question}>
    {children}
  </Text>
);

const CIRCLE = size.isSmall ? 92 : 112;

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: size.isSmall ? space.small : space.medium,
    paddingVertical: size.isSmall ? space.medium : space.large,
    borderRadius: radius.card,
    backgroundColor: colors.white,
  },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CIRCLE / 2,
    backgroundColor: colors.mintGreen,
  },
  shine: { position: 'absolute', left: -30, bottom: -18, width: 40, height: 40, color: colors.warmYellow },
  arrow: { position: 'absolute', right: -38, top: -10, width: 44, height: 44, color: colors.warmYellow },
  question: {
    paddingHorizontal: size.isSmall ? space.small : space.xLarge,
    fontFamily: font.REGULAR,
    fontSize: font.semiXLarge,
    lineHeight: 25,
    color: colors.richBlack,
    textAlign: 'center',
  },
});
