import { useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { getPaceName } from '@/analysis/vocabulary';
import type { Pace } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { GenericSlide } from '../kit/GenericSlide';
import { animateTo, between, useGrowingPanel } from '../kit/motion';
import { NeonText } from '../kit/NeonText';
import { velorHeadIcon } from './VelorSlideIcon';

type Props = { pace: Pace; value: number; onNextSlide(): void };

export const VelorImprovementSlide = ({ pace, value, onNextSlide }: Props) => {
  const [swap] = useState(() => new Animated.Value(0));
  const [isAdmired, setAdmired] = useState(false);
  // Two presses can come before the slide is drawn again.
  const presses = useRef(0);
  const press = () => {
    if (presses.current++ > 0) return onNextSlide();
    setAdmired(true);
    animateTo(swap, 1).start();
  };
  const leaving = { opacity: between(swap, 1, 0), transform: [{ translateY: between(swap, 0, -200) }] };
  const coming = { opacity: swap, transform: [{ translateY: between(swap, 200, 0) }] };

  return (
    <GenericSlide onNextPress={press} backgroundAnimatedStyle={useGrowingPanel()}>
      {velorHeadIcon}
      <View style={styles.stage}>
        <Animated.View aria-hidden={isAdmired} style={[styles.block, leaving]}>
          <Text style={styles.line}>{t('YearlySummary.IMPROVEMENT.YOU_IMPROVED')}</Text>
          <Text style={styles.percent}>{`${Math.round(value * 100)}%`}</Text>
          <Text style={styles.line}>
            {t('YearlySummary.IMPROVEMENT.IN_PACE', { pace: getPaceName(pace).toLowerCase() })}
          </Text>
        </Animated.View>
        <Animated.View aria-hidden={!isAdmired} style={[styles.block, coming]}>
          <NeonText style={styles.wow}>{t('YearlySummary.IMPROVEMENT.WOW')}</NeonText>
          <Text style={[styles.line, styles.regular]}>{t('YearlySummary.IMPROVEMENT.WHAT_A_STAR')}</Text>
        </Animated.View>
      </View>
    </GenericSlide>
  );
};

const styles = StyleSheet.create({
  stage: { flex: 1, justifyContent: 'center', pointerEvents: 'none' },
  block: { position: 'absolute', left: 32, right: 32 },
  line: { fontFamily: font.BOLD, fontSize: font.xLarge, color: colors.richBlack, textAlign: 'center' },
  regular: { fontFamily: font.REGULAR },
  percent: {
    fontFamily: font.BOLD,
    fontSize: 90,
    lineHeight: 110,
    marginTop: 10,
    marginBottom: 6,
    color: colors.tovanikGreen,
    textAlign: 'center',
  },
  wow: { fontSize: 60 },
});
