import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { wideningOf } from '@/components/coach-marks/holeOf';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { Modal } from '@/platform/modal-host';
import {
  getHighlightedElementBounds,
  getHighlightedElementOptions,
  highlightOnboardingView,
} from '@/state/app-messages';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { LegendHighlight } from '../calendar/CalendarLegend';

type Props = {
  highlightId: string;
  onPressNext(): void;
  /** Also the phone's back button. */
  onPressCancel(): void;
  nextLabel: string;
  headerLabel: string;
  mainTextLabel: string;
  totalStepsCount: number;
  currentStepIndex: number;
};

const HEIGHT = 170;

/** A speech bubble at a view of the screen; shows once that view has told where it stands. */
export const OnboardTooltip = ({ highlightId, onPressNext, onPressCancel, ...step }: Props) => {
  const dispatch = useAppDispatch();
  const bounds = useAppSelector(getHighlightedElementBounds);
  const gap = wideningOf(useAppSelector(getHighlightedElementOptions)).top;

  useEffect(() => {
    dispatch(highlightOnboardingView(highlightId));
  }, [highlightId, dispatch]);

  if (!bounds) return null;
  const isAbove = bounds.y - HEIGHT > 40;
  const top = isAbove ? bounds.y - HEIGHT - gap - 16 : bounds.y + gap + 16 + 15;
  const left = highlightId === LegendHighlight.LOGGED ? 20 : 105;
  return (
    <Modal onRequestClose={onPressCancel}>
      <View style={[styles.box, styles.veil, { top }]} />
      <View style={[styles.box, { top }]}>
        <View style={[styles.pointer, isAbove ? styles.pointingDown : styles.pointingUp, { left }]} />
        <View style={styles.headline}>
          <Text accessibilityRole="header" style={styles.large}>
            {step.headerLabel}
          </Text>
          <Text style={styles.small}>
            {t('General.PAGE_X_OUT_OF_Y', { page: step.currentStepIndex + 1, count: step.totalStepsCount })}
          </Text>
        </View>
        <Text aria-live="polite" style={styles.small}>
          {step.mainTextLabel}
        </Text>
        <View style={styles.buttons}>
          <Touchable onPress={onPressCancel} hitSlop={12}>
            <Text style={styles.large}>{t('General.SKIP')}</Text>
          </Touchable>
          <Touchable onPress={onPressNext} hitSlop={4} style={styles.next}>
            <Text style={styles.large}>{step.nextLabel}</Text>
          </Touchable>
        </View>
      </View>
    </Modal>
  );
};

const POINTER = { height: 13, halfWidth: 10, color: 'rgba(15,85,71,0.8)' };
const lettering = { fontFamily: font.BOLD, color: colors.white };

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 15,
    right: 15,
    height: HEIGHT,
    gap: 8,
    padding: 20,
    borderRadius: 10,
    backgroundColor: 'rgba(13,76,63,0.8)',
  },
  // Or the calendar's own texts would show through those of the box.
  veil: { backgroundColor: 'rgba(255,255,255,0.9)' },
  pointer: {
    position: 'absolute',
    borderLeftWidth: POINTER.halfWidth,
    borderRightWidth: POINTER.halfWidth,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  pointingDown: { top: HEIGHT, borderTopWidth: POINTER.height, borderTopColor: POINTER.color },
  pointingUp: { bottom: HEIGHT, borderBottomWidth: POINTER.height, borderBottomColor: POINTER.color },
  headline: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  large: { ...lettering, fontSize: font.semiXLarge, lineHeight: 24 },
  small: { ...lettering, fontSize: font.small, lineHeight: 18 },
  buttons: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 35,
  },
  next: {
    width: '40%',
    marginRight: 20,
    alignItems: 'center',
    paddingVertical: 4,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: 20,
  },
});
