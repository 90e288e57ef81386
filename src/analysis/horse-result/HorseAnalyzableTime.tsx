/*
 * Shows the total time and the share of frames in which the horse was tracked, as a bar between
 * two brackets. That one share decides the filled width, the colour, the percentage and, below
 * 0.6, a warning with a button that opens the guide. The upper bracket spans the whole bar and
 * belongs to the total time, the lower one spans only the filled part and belongs to the tracked
 * share.
 */
import { mdiAlertCircle, mdiHelpCircleOutline } from '@mdi/js';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { FormattedText } from '@/components/cards/FormattedText';
import { radius, space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { clamp } from '@/core/horse-figure/geometry';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors, font } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { Path, Svg } from '@/platform/svg';
import { formatPercent, NOT_MEASURED } from '../horse-figures/angleTexts';
import { type MetricSectionProps, RULE_COLOR } from './sectionLook';

const CONTENT_MARGIN_HORIZONTAL = 35;

/**
 * An undefined `warning` hides both the help button and the warning row; the others are
 * translation keys.
 */
const qualities = {
  GOOD: { color: colors.tovanikGreen, warning: undefined },
  AVERAGE: { color: '#FFA800', warning: 'Marnfeld.RESULT.HORSE.AVG_TRACKING' },
  VERY_BAD: { color: '#FF4C3E', warning: 'Marnfeld.RESULT.HORSE.BAD_TRACKING' },
} as const;

/**
 * Both limits belong to the better grade: 0.6 is GOOD and 0.25 is AVERAGE. NaN fails both
 * comparisons and ends as VERY_BAD.
 */
const qualityOf = (share: number) => {
  if (share >= 0.6) return qualities.GOOD;
  return share >= 0.25 ? qualities.AVERAGE : qualities.VERY_BAD;
};

/**
 * Rounds before splitting, so that 59.6 becomes 60 and reads as 1 minute 0 seconds, not as 60
 * seconds. Likewise 125.4 gives 2 minutes 5 seconds.
 */
const humanizeDurationSeconds = (duration: number) => {
  const whole = Math.round(duration);
  const seconds = `${whole % 60}${t('Marnfeld.RESULT.HORSE.SHORT_TIME.SECONDS')}`;
  return whole < 60 ? seconds : `${Math.floor(whole / 60)}${t('Marnfeld.RESULT.HORSE.SHORT_TIME.MINUTES')} ${seconds}`;
};

const openGuide = () => NavigationShortcuts.web.marnfeld.guide().catch(logUnhandled('HorseAnalyzableTime'));

export const HorseAnalyzableTime = ({ metrics, style }: Pick<MetricSectionProps, 'metrics' | 'style'>) => {
  const { totalTimeSeconds, totalFrames, trackedFrames } = metrics;
  // A missing or zero total gives NaN, which stands for "unknown", while zero tracked frames out
  // of a real total remain a true share of 0.
  const share = totalFrames && typeof trackedFrames === 'number' ? trackedFrames / totalFrames : Number.NaN;
  // NaN can't be a width, so an unknown share leaves the bar empty.
  const filled = clamp(share || 0);
  const { color, warning } = qualityOf(share);
  const time = typeof totalTimeSeconds === 'number' ? humanizeDurationSeconds(totalTimeSeconds) : NOT_MEASURED;
  const width = useWindowDimensions().width - 2 * CONTENT_MARGIN_HORIZONTAL;
  // Bracket coordinates count from the middle of the bar, and the ends stay 4 short of its edges
  // so that the strokes aren't cut. At a width of 320 `end` is 156.
  const end = width / 2 - 4;
  // With a width of 320, a share of 0.75 ends at 240 − 160 = 80; a full bar would end at 160 and
  // is held at 156.
  const endOfFill = clamp(width * filled - width / 2, -end, end);

  return (
    <View style={[styles.section, style]}>
      <FormattedText style={[text.body, styles.label]} strongStyle={styles.strong}>
        {t('Marnfeld.RESULT.HORSE.ANALYSIS_DURATION', { time })}
      </FormattedText>
      <Bracket width={width} color={RULE_COLOR} path={`M0-6V0M${-end} 6V0H${end}V6`} />
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${filled * 100}%`, backgroundColor: color }]} />
      </View>
      <Bracket width={width} color={color} path={`M0 6V0H${-end}V-6M0 0H${endOfFill}V-6`} />
      <View style={styles.tracked}>
        <FormattedText style={[text.body, styles.label, { color }]} strongStyle={styles.strong}>
          {t('Marnfeld.RESULT.HORSE.TRACKED_DURATION', { value: formatPercent(share) })}
        </FormattedText>
        {warning && (
          <IconButton
            path={mdiHelpCircleOutline}
            accessibilityLabel={t('Marnfeld.TIPS.GUIDE')}
            onPress={openGuide}
            style={styles.help}
          />
        )}
      </View>
      {warning && (
        <View style={styles.warning}>
          <Icon path={mdiAlertCircle} size={16} color={color} />
          <Text style={[text.label, { color }]}>{t(warning)}</Text>
        </View>
      )}
    </View>
  );
};

/**
 * The view box is as large as the element, with its origin in the centre, so one path unit is one
 * layout unit and y runs from −6 to 6.
 */
const Bracket = ({ width, color, path }: { width: number; color: string; path: string }) => (
  <Svg width={width} height={12} viewBox={`${-width / 2} -6 ${width} 12`} preserveAspectRatio="none" aria-hidden>
    <Path d={path} stroke={color} strokeWidth={1} fill="none" />
  </Svg>
);

/**
 * `help` is positioned absolutely so that the button doesn't push the centred label aside.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: CONTENT_MARGIN_HORIZONTAL, gap: space.xSmall },
  label: { textAlign: 'center' },
  strong: { fontFamily: font.BOLD },
  track: { height: 9, borderRadius: radius.pill, backgroundColor: RULE_COLOR },
  fill: { height: 9, borderRadius: radius.pill },
  tracked: { justifyContent: 'center' },
  help: { position: 'absolute', right: -10 },
  warning: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 6, pointerEvents: 'none' },
});
