import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { radius, space } from '@/components/design';
import type { AnalysisResults } from '@/core/api/records/analyses';
import { colors } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import { isTrainer } from '@/state/profile';
import { AnalysisReminderSection } from '../reminder/AnalysisReminderSection';
import { AnalysisMainInfo } from '../result/AnalysisMainInfo';
import { AnalysisVideoSection } from '../result/AnalysisVideoSection';
import { findMostCompleteOrientation, hasMeasuredAngle } from '../riderMetrics';
import { BodyPartsInfo } from './body-parts/BodyPartsInfo';
import { PosePerformance } from './pose/PosePerformance';
import { HandLegMovement } from './stability/HandLegMovement';
import { getHandMovementMetric, getLegMovementMetric } from './stability/stabilityScores';
import { AnalysisSummary } from './summary/AnalysisSummary';

type Props = {
  data: Extract<AnalysisResults, { trackingMode: 'rider' }>;
  onRenameAnalysis: () => void;
  onShowShareSheet: () => void;
};

export const RiderResultsLayout = ({ data, onRenameAnalysis, onShowShareSheet }: Props) => {
  const { metrics, pace } = data;
  const [orientation, setOrientation] = useState(() => findMostCompleteOrientation(metrics));
  const isRider = !useAppSelector(isTrainer);
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <AnalysisMainInfo data={data} onRenameAnalysis={onRenameAnalysis} />
      <View style={styles.sections}>
        <View style={styles.ride}>
          <AnalysisVideoSection analysis={data} onShare={onShowShareSheet} videoStyle={styles.video} />
          <PosePerformance
            metrics={metrics}
            performance={data.performance}
            averagePerformance={data.averagePerformance}
            orientation={orientation}
            onChangeOrientation={setOrientation}
          />
        </View>
        <HandLegMovement
          latestHandScore={getHandMovementMetric(metrics, pace)}
          latestLegScore={getLegMovementMetric(metrics, pace)}
        />
        {/* Nobody is congratulated on a seat that was not measured. */}
        {hasMeasuredAngle(metrics) && <AnalysisSummary deviations={data.deviations} />}
        <BodyPartsInfo metrics={metrics} date={data.date} />
        {isRider && <AnalysisReminderSection />}
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 48 },
  sections: { gap: space.large, marginTop: space.large, marginHorizontal: space.large },
  ride: { borderRadius: radius.card, backgroundColor: colors.velor.gray },
  video: { borderTopLeftRadius: radius.card, borderTopRightRadius: radius.card },
});
