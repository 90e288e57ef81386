import { StyleSheet, View } from 'react-native';
import { FormattedText } from '@/components/cards';
import { shadow, space } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

const { CalendarDiary, Scribbles } = ColorfulSvg;

export const CongratulationsSlide = () => (
  <View style={styles.slide}>
    <View style={styles.circle}>
      <CalendarDiary style={styles.diary} />
      <Scribbles.ShineBottomLeftStraight style={styles.shine} />
      <Scribbles.TopRightArrowDown style={styles.arrow} />
    </View>
    <FormattedText style={styles.message} strongStyle={styles.strong}>
      {t('TrainingDiary.ONBOARDING.FIRST_LOGGED_ACTIVITY_MESSAGE')}
    </FormattedText>
  </View>
);

const styles = StyleSheet.create({
  slide: { flex: 1, alignItems: 'center', justifyContent: 'space-evenly', gap: space.xLarge },
  circle: {
    ...shadow.floating,
    width: 167,
    height: 167,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 84,
    backgroundColor: colors.tovanikGreen,
  },
  diary: { width: 84, height: 84, color: colors.white },
  shine: {
    position: 'absolute',
    left: -28,
    top: -20,
    width: 48,
    height: 48,
    color: colors.warmYellow,
    transform: [{ rotate: '90deg' }],
  },
  arrow: {
    position: 'absolute',
    right: -34,
    bottom: -24,
    width: 48,
    height: 48,
    color: colors.warmYellow,
    transform: [{ scaleY: -1 }],
  },
  message: {
    paddingHorizontal: space.large,
    fontFamily: font.REGULAR,
    fontSize: font.semiXLarge,
    lineHeight: 26,
    color: colors.richBlack,
    textAlign: 'center',
  },
  strong: { fontFamily: font.BOLD, color: colors.tovanikGreen },
});
