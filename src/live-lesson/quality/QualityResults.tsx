import { StyleSheet, Text, View } from 'react-native';
import { radius, shadow, space, text } from '@/components/design';
import { useObservableValue } from '@/components/hooks';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { audioQuality, videoQuality } from './qualityGrades';
import type { StatsSampler } from './statsSampler';

const MEDIA = [
  {
    medium: 'video',
    gradeOf: videoQuality,
    quality: 'Streaming.VIDEO_QUALITY_LABEL',
    bitRate: 'Streaming.VIDEO_BIT_RATE_LABEL',
    loss: 'Streaming.VIDEO_PACKEGE_LOST_LABEL',
  },
  {
    medium: 'audio',
    gradeOf: audioQuality,
    quality: 'Streaming.AUDIO_QUALITY_LABEL',
    bitRate: 'Streaming.AUDIO_BIT_RATE_LABEL',
    loss: 'Streaming.AUDIO_PACKEGE_LOST_LABEL',
  },
] as const;

export const QualityResults = ({ sampler }: { sampler: StatsSampler }) => {
  const stats = useObservableValue(sampler.stats);
  return MEDIA.map(({ medium, gradeOf, ...labels }) => (
    <View key={medium} style={styles.card}>
      <Text style={styles.grade}>{`${t(labels.quality)} ${gradeOf(stats[medium])}`}</Text>
      <Figure label={t(labels.bitRate)} value={stats[medium].bitRate} unit=" kbps" />
      <Figure label={t(labels.loss)} value={stats[medium].packetsLostPercent} unit="%" />
    </View>
  ));
};

const Figure = ({ label, value = '', unit }: { label: string; value?: string; unit: string }) => (
  <View accessible style={styles.figure}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{`${value}${unit}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: space.small,
    padding: space.large,
    borderRadius: radius.card,
    backgroundColor: colors.white,
    ...shadow.card,
  },
  grade: { ...text.body, fontFamily: font.BOLD },
  figure: { flexDirection: 'row', alignItems: 'baseline', gap: space.small },
  label: { ...text.label, flex: 1 },
  value: { ...text.body, fontVariant: ['tabular-nums'] },
});
