import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n';
import { colors, size } from '@/core/theme';

/** The seven slides of the questionnaire and the two pages about interests. */
const PAGES = Array.from({ length: 9 }, (_, index) => index);

export const OnboardingPagination = memo(function OnboardingPagination({ currentIndex }: { currentIndex: number }) {
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-label={t('General.STEP_OF', { step: currentIndex + 1, steps: PAGES.length })}
      aria-valuemin={1}
      aria-valuemax={PAGES.length}
      aria-valuenow={currentIndex + 1}
      style={styles.dots}
    >
      {PAGES.map((index) => (
        <View key={index} style={[styles.dot, index === currentIndex && styles.current]} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingTop: size.isSmall ? 16 : 28 },
  dot: { width: 8, height: 8, borderRadius: 4, opacity: 0.5, backgroundColor: colors.tovanikGreen },
  current: { opacity: 1 },
});
