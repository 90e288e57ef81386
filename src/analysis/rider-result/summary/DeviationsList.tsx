import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { radius, space, text } from '@/components/design';
import type { Deviation as DeviationRecord } from '@/core/api/records/analyses';
import { colors } from '@/core/theme';
import { getBodyPartText } from './bodyPartText';
import { DeviationExerciseCategories } from './DeviationExerciseCategories';
import { PerformanceIcon } from './PerformanceIcon';

type Props = { deviations: readonly DeviationRecord[]; style?: StyleProp<ViewStyle> };

export const DeviationsList = ({ deviations, style }: Props) => (
  <View style={[styles.list, style]}>
    {deviations.map((deviation) => (
      <Deviation key={`${deviation.metricName} ${deviation.improvementSuggestion}`} data={deviation} />
    ))}
  </View>
);

const Deviation = ({ data }: { data: DeviationRecord }) => (
  <View style={styles.card}>
    <View style={styles.advice}>
      <View style={styles.titleRow}>
        <PerformanceIcon performance={data.performance} />
        <Text style={styles.title}>{getBodyPartText(data.metricName)}</Text>
      </View>
      <Text style={styles.suggestion}>{data.improvementSuggestion}</Text>
    </View>
    {data.exerciseCategories.length > 0 && <DeviationExerciseCategories categories={data.exerciseCategories} />}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: space.medium },
  card: { borderRadius: radius.card, backgroundColor: colors.white, overflow: 'hidden' },
  advice: { gap: space.small, padding: space.large },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  title: { ...text.subtitle, flexShrink: 1 },
  suggestion: { ...text.body, color: colors.velor.bodyText },
});
