/*
 * Draws the bar at the bottom of a registration step: one button and, if asked for, a row of dots
 * for the steps. While isWaiting is set, a spinner takes the place of the button's text. The bar
 * itself drops no presses, so onPress has to cope with a second one.
 */
import { ActivityIndicator, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { space } from '@/components/design';
import { KeyboardAvoidingBottomView } from '@/components/layout/KeyboardAvoidingBottomView';
import { t } from '@/core/i18n/first';
import { colors } from '@/core/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';

type Props = {
  onPress: (event: GestureResponderEvent) => void;
  text?: string;
  /** The last press is still at work. */
  isWaiting?: boolean;
  /** Counted from 1. */
  activeStep?: number;
  /**
   * With the default of 0 there are no dots, even if showPaginationDots is set.
   */
  stepsCount?: number;
  showPaginationDots?: boolean;
};

/** The bar at the bottom of a registration, which rides on the keyboard. */
export const Slider = ({
  onPress,
  text = t('General.NEXT'),
  isWaiting = false,
  activeStep = 1,
  stepsCount = 0,
  showPaginationDots = false,
}: Props) => {
  // Added to the bar's own padding, so the green runs to the phone's edge while the button stays
  // above the inset.
  const { bottom } = useSafeAreaInsets();
  return (
    <KeyboardAvoidingBottomView hiddenHeight={bottom} style={[styles.bar, { paddingBottom: bottom + space.medium }]}>
      <View style={styles.button}>
        <Btn text={text} onPress={onPress} aria-busy={isWaiting} textStyle={isWaiting && styles.hidden} />
        {isWaiting && <ActivityIndicator color={colors.richBlack} style={styles.spinner} />}
      </View>
      {showPaginationDots && <Dots activeStep={activeStep} stepsCount={stepsCount} />}
    </KeyboardAvoidingBottomView>
  );
};

/**
 * For step 2 of 4 the second of four dots is filled. A screen reader meets the row as one element
 * that tells the page and the count.
 */
const Dots = ({ activeStep, stepsCount }: { activeStep: number; stepsCount: number }) => (
  <View
    accessible
    accessibilityLabel={t('General.PAGE_X_OUT_OF_Y', { page: activeStep, count: stepsCount })}
    style={styles.dots}
  >
    {Array.from({ length: stepsCount }, (_, index) => index + 1).map((step) => (
      <View key={step} style={[styles.dot, step === activeStep && styles.activeDot]} />
    ))}
  </View>
);

/** What the bar covers of the form above it, without the phone's own inset. */
export const SLIDER_HEIGHT = 92;

/**
 * The hidden text keeps its room, so the button holds its size while the spinner lies over it.
 * SLIDER_HEIGHT isn't measured: a change to the bar's height has to be made there too.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    paddingTop: space.medium,
    paddingHorizontal: space.xLarge,
    backgroundColor: colors.bgGreen,
  },
  button: { width: '100%', maxWidth: 400 },
  hidden: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  dots: { flexDirection: 'row', gap: space.small, marginTop: space.medium },
  dot: { width: 8, height: 8, borderWidth: 1, borderColor: colors.tovanikGreen, borderRadius: 4 },
  activeDot: { backgroundColor: colors.tovanikGreen },
});
