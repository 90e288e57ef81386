import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors, font } from '@/core/theme';
import { GenericSlide } from '../kit/GenericSlide';
import { useMoveElement } from '../kit/MoveElementProvider';
import { useGrowingPanel } from '../kit/motion';
import { scaledSize } from '../scaledSize';
import { VelorSlideIcon } from './VelorSlideIcon';

export const VelorIntroSlide = ({ onNextSlide }: { onNextSlide(): void }) => {
  const { moveElement } = useMoveElement();
  const hasFlown = useRef(false);
  const flyButton = () => {
    if (hasFlown.current) return;
    hasFlown.current = true;
    moveElement('start-button', 'next-button').catch(logUnhandled('YearlySummary'));
  };
  return (
    <GenericSlide onNextPress={onNextSlide} backgroundAnimatedStyle={useGrowingPanel()}>
      <View style={styles.content} onLayout={flyButton}>
        <VelorSlideIcon />
        <Text accessibilityRole="header" style={styles.title}>
          Korvane Analytics
        </Text>
        <Text style={styles.blurb}>{t('YearlySummary.VELOR_INTRO.BLURB')}</Text>
      </View>
    </GenericSlide>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', paddingHorizontal: 32 },
  title: {
    marginTop: 16,
    fontFamily: font.BOLD,
    fontSize: scaledSize(34),
    color: colors.tovanikGreen,
    textAlign: 'center',
  },
  blurb: {
    marginTop: 8,
    fontFamily: font.BOLD,
    fontSize: scaledSize(40),
    lineHeight: scaledSize(45),
    color: colors.richBlack,
    textAlign: 'center',
  },
});
