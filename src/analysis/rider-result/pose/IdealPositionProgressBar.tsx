import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { t } from '@/core/i18n';
import { BarBubble, BarMarker, GradientBar } from '../barParts';
import { look } from '../look';

const BUBBLE_WIDTH = 100;
const BUBBLE_ROW = 34;

const stops = {
  colors: ['#FF4C3E', '#FC916B', '#FFC960', '#FFC960', '#00C68E', '#00C68E'],
  locations: [0.26, 0.31, 0.42, 0.6, 0.69, 0.8],
} as const;

/** From 0 to 1; a score that is missing is left off the bar. */
type Props = { myPerformance?: number | null; avgPerformance?: number | null };

export const IdealPositionProgressBar = ({ myPerformance, avgPerformance }: Props) => (
  <View style={styles.frame}>
    <View style={[styles.span, styles.bubbleRow]}>
      {typeof myPerformance === 'number' && (
        <ScoreBubble score={myPerformance} points="down" label={t('Marnfeld.RESULT.PROGRESS.YOU')} />
      )}
    </View>
    <View>
      <GradientBar {...stops} />
      <View style={[StyleSheet.absoluteFill, styles.span]}>
        {typeof avgPerformance === 'number' && <BarMarker testID="average score" position={avgPerformance} />}
        {typeof myPerformance === 'number' && <BarMarker testID="my score" position={myPerformance} />}
      </View>
    </View>
    <View style={[styles.span, styles.bubbleRow]}>
      {typeof avgPerformance === 'number' && (
        <ScoreBubble score={avgPerformance} points="up" label={t('Marnfeld.RESULT.PROGRESS.AVG_ALL')} />
      )}
    </View>
    <View style={styles.ends}>
      <Text style={text.caption}>{t('Marnfeld.RESULT.PROGRESS.LOW')}</Text>
      <Text style={text.caption}>{t('Marnfeld.RESULT.PROGRESS.HIGH')}</Text>
    </View>
  </View>
);

const ScoreBubble = ({ score, points, label }: { score: number; points: 'up' | 'down'; label: string }) => (
  <BarBubble position={score} points={points} minWidth={BUBBLE_WIDTH}>
    <Text accessibilityLabel={`${label}: ${Math.round(score * 100)}%`} style={[text.caption, look.bold]}>
      {label}
    </Text>
  </BarBubble>
);

const styles = StyleSheet.create({
  frame: { marginHorizontal: space.large },
  // A bubble at 0 or 1 ends where the bar does.
  span: { marginHorizontal: BUBBLE_WIDTH / 2 },
  bubbleRow: { minHeight: BUBBLE_ROW },
  ends: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 2 },
});
