import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { space, text } from '@/components/design';
import { t } from '@/core/i18n';
import { webAddresses } from '@/core/settings/webAddresses';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { look } from '../look';
import { formatStability, gradeStability, type StabilityScore } from './stabilityScores';

type Props = {
  latestHandScore: StabilityScore;
  latestLegScore: StabilityScore;
  progressData?: Record<'averageHandScore' | 'averageLegScore' | 'maxHandScore' | 'maxLegScore', StabilityScore>;
  style?: StyleProp<ViewStyle>;
};

const SCOPE = 'Marnfeld.RESULT.STABILITY';

const picture = (name: string) => ({ uri: `${webAddresses.assets}/assets/velor/metrics/${name}.png` });

export const HandLegMovement = ({ latestHandScore, latestLegScore, progressData, style }: Props) => (
  <View style={[look.panel, styles.panel, style]}>
    <Text accessibilityRole="header" style={look.title}>
      {t(`${SCOPE}.TITLE`)}
    </Text>
    <Text style={look.subtitle}>{t(`${SCOPE}.SUBTITLE`)}</Text>
    <View accessible style={styles.legend}>
      <Text style={text.caption}>{t(`${SCOPE}.SHAKY`)}</Text>
      <Text style={[text.caption, look.bold]}>0</Text>
      <CachedImage source={picture('hand-leg-gradient-arrow')} resizeMode="contain" style={styles.arrow} />
      <Text style={[text.caption, look.bold]}>10</Text>
      <Text style={text.caption}>{t(`${SCOPE}.STEADY`)}</Text>
    </View>
    <View style={styles.halves}>
      <Half
        limb="hand"
        score={latestHandScore}
        history={progressData && { max: progressData.maxHandScore, average: progressData.averageHandScore }}
      />
      <View style={styles.divider} />
      <Half
        limb="leg"
        score={latestLegScore}
        history={progressData && { max: progressData.maxLegScore, average: progressData.averageLegScore }}
      />
    </View>
  </View>
);

type HalfProps = { limb: 'hand' | 'leg'; score: StabilityScore; history?: Record<'max' | 'average', StabilityScore> };

const Half = ({ limb, score, history }: HalfProps) => (
  <View testID={`${limb} stability`} style={[styles.half, limb === 'hand' && styles.reversed]}>
    <CachedImage
      source={picture(`${limb}-movement-${gradeStability(score)}`)}
      resizeMode="contain"
      style={styles.picture}
    />
    <View accessible style={styles.texts}>
      <Text style={text.label}>{t(limb === 'hand' ? `${SCOPE}.HAND` : `${SCOPE}.LEG`)}</Text>
      <Text style={[look.bold, styles.score]}>{formatStability(score)}</Text>
      {history && (
        <>
          <Text style={text.caption}>{`${t(`${SCOPE}.MAX`)} ${formatStability(history.max)}`}</Text>
          <Text style={text.caption}>{`${t(`${SCOPE}.AVG`)} ${formatStability(history.average)}`}</Text>
        </>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: { paddingHorizontal: space.small },
  legend: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, marginVertical: space.large },
  arrow: { width: 72, height: 8 },
  halves: { flexDirection: 'row', gap: space.small },
  divider: { width: 1, backgroundColor: colors.silver },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.xSmall },
  reversed: { flexDirection: 'row-reverse' },
  picture: { flexShrink: 1, width: 75, height: 75 },
  texts: { minWidth: 64, alignItems: 'center' },
  score: { fontSize: font.xxLarge, lineHeight: 40 },
});
