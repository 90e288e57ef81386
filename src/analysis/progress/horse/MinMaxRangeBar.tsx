/*
 * Draws a horizontal scale with an optional green zone, ticks for the smallest and largest angle,
 * a marker and a speech bubble at the average. All of them are placed by the same mapping from
 * angle to share of the width, so they stay in line with each other. The gradient's stops are
 * clamped to the bar, while ticks, marker and bubble are not.
 */
import { StyleSheet, Text, View } from 'react-native';
import { FormattedText } from '@/components/cards/FormattedText';
import { space } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { LinearGradient } from '@/platform/linear-gradient';
import { progressLook } from '../progressLook';

type Span = readonly [from: number, to: number];

type Props = {
  avgAngle: number;
  /**
   * Leaving out minAngle or maxAngle leaves out its tick.
   */
  minAngle?: number;
  maxAngle?: number;
  bubbleText: string;
  /**
   * The two ends must differ, as their distance is a divisor.
   */
  range: Span;
  /**
   * Should span at least twice BLEND, so that the gradient's stops do not run backwards.
   */
  goodRange?: Span;
  width: number;
  /**
   * Hides the marker alone; the bubble stays at avgAngle.
   */
  showMarker?: boolean;
};

const TRACK_COLOR = '#DBDBDB';
/**
 * Pairs by position with the four locations of the gradient: grey up to the first, blending to
 * green by the second, green up to the third, grey again from the fourth.
 */
const ZONE_COLORS = [TRACK_COLOR, colors.tovanikGreen, colors.tovanikGreen, TRACK_COLOR] as const;
/** Degrees on either side of the good zone's edges. */
const BLEND = 5;

/** An angle outside the scale lies outside the bar. */
export const MinMaxRangeBar = (props: Props) => {
  const { avgAngle, minAngle, maxAngle, bubbleText, range, goodRange, width, showMarker = true } = props;
  // On a scale from -30 to 30, the angle 15 gives 45 / 60 = 0.75, which at takes to 253.5 on a bar
  // 338 wide.
  const fraction = (angle: number) => (angle - range[0]) / (range[1] - range[0]);
  const at = (angle: number) => ({ left: fraction(angle) * width });
  // Gradient locations have to lie between 0 and 1. On that scale a zone starting at -28 would
  // begin to blend at -33, or -0.05, which becomes 0.
  const stop = (angle: number) => Math.max(0, Math.min(1, fraction(angle)));

  // Tests for undefined because 0 is a valid angle and must keep its tick.
  const tick = (angle: number | undefined, label: string) =>
    angle !== undefined && (
      <View style={[styles.tick, at(angle)]}>
        <Text style={styles.tickLabel}>{label}</Text>
      </View>
    );

  return (
    <View style={[styles.block, { width }]}>
      {goodRange ? (
        <LinearGradient
          colors={ZONE_COLORS}
          locations={[
            stop(goodRange[0] - BLEND),
            stop(goodRange[0] + BLEND),
            stop(goodRange[1] - BLEND),
            stop(goodRange[1] + BLEND),
          ]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={styles.track}
        />
      ) : (
        <View style={styles.track} />
      )}
      {tick(minAngle, t('Marnfeld.PROGRESS.HORSE.MIN'))}
      {tick(maxAngle, t('Marnfeld.PROGRESS.HORSE.MAX'))}
      {showMarker && <View style={[progressLook.marker, styles.marker, at(avgAngle)]} />}
      <View style={[styles.bubblePlace, at(avgAngle)]}>
        <View style={styles.bubble}>
          <View style={styles.tip} />
          <FormattedText numberOfLines={1} style={styles.bubbleText}>
            {bubbleText}
          </FormattedText>
        </View>
      </View>
    </View>
  );
};

/**
 * The track's height of 20 with its margins of 5 above and below; ticks span it, and the marker's
 * top lies at its half.
 */
const DRAWING_HEIGHT = 30;
/** Of the boxes in which a text is centred on its place. */
const CENTERING_WIDTH = 200;
/**
 * Moves a box back by half its width, so its middle falls on the angle: at left 253.5 it spans
 * 153.5 to 353.5.
 */
const centering = { width: CENTERING_WIDTH, marginLeft: -CENTERING_WIDTH / 2 };

/**
 * bubblePlace is shifted but stays in the flow, so the block grows with the bubble. The tip is a
 * turned square, 4 above the bubble's edge, and comes before the text so as not to cover it.
 */
const styles = StyleSheet.create({
  block: { marginTop: space.medium },
  track: { height: 20, marginVertical: 5, borderRadius: 10, backgroundColor: TRACK_COLOR },
  tick: { position: 'absolute', width: 1, height: DRAWING_HEIGHT, marginLeft: -0.5, backgroundColor: colors.black },
  tickLabel: {
    ...centering,
    position: 'absolute',
    top: -12,
    fontFamily: font.REGULAR,
    fontSize: font.xxSmall,
    lineHeight: 12,
    color: colors.richBlack,
    textAlign: 'center',
  },
  marker: { top: DRAWING_HEIGHT / 2 },
  bubblePlace: { ...centering, marginTop: space.xSmall, alignItems: 'center' },
  bubble: {
    minWidth: 80,
    alignItems: 'center',
    paddingVertical: space.xSmall,
    paddingHorizontal: space.small,
    borderRadius: 15,
    backgroundColor: colors.white,
    boxShadow: '0 1px 6px rgba(36, 45, 48, 0.2)',
  },
  tip: {
    position: 'absolute',
    top: -4,
    width: 10,
    height: 10,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
  bubbleText: { fontFamily: font.REGULAR, fontSize: font.xSmall, lineHeight: 16, color: colors.richBlack },
});
