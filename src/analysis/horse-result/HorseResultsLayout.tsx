import { useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { space } from '@/components/design';
import type { AnalysisResults, HorseComparisonAnalysis } from '@/core/api/records/analyses';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { AnalysisMainInfo } from '../result/AnalysisMainInfo';
import { AnalysisVideoSection } from '../result/AnalysisVideoSection';
import { horsePaces } from '../vocabulary';
import { HorseComparisonSection } from './compare/HorseComparisonSection';
import { HorseExerciseSection } from './exercise/HorseExerciseSection';
import { HorseAnalysisSectionHeader } from './HorseAnalysisSectionHeader';
import { HorseAnalyzableTime } from './HorseAnalyzableTime';
import { HorseHeadAnglesCarousel } from './HorseHeadAnglesCarousel';
import { HorseHeadTime } from './HorseHeadTime';
import { HorseMovie } from './HorseMovie';
import { HorseJowlCarousel, HorseNeckCarousel } from './HorseNeckCarousel';
import { HorseSimpleMetricSection, legMetrics } from './HorseSimpleMetricSection';

type Props = {
  data: Extract<AnalysisResults, { trackingMode: 'horse' }>;
  onRenameAnalysis: () => void;
  onShowShareSheet: () => void;
};

export const HorseResultsLayout = ({ data, onRenameAnalysis, onShowShareSheet }: Props) => {
  const [compareAnalysis, setCompareAnalysis] = useState<HorseComparisonAnalysis | null>(null);
  const { metrics, pace } = data;
  const horses = {
    metrics,
    horseName: data.horse?.name ?? t('Marnfeld.RESULT.HORSE.CURRENT_HORSE'),
    compareMetrics: compareAnalysis?.metrics,
    compareHorseName: compareAnalysis
      ? (compareAnalysis.horse?.name ?? t('Marnfeld.RESULT.HORSE.COMPARED_HORSE'))
      : undefined,
    style: styles.section,
  };
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <AnalysisMainInfo data={data} onRenameAnalysis={onRenameAnalysis} />
      {horsePaces.includes(pace) && (
        <HorseComparisonSection
          analysisId={data.id}
          pace={pace}
          compareAnalysis={compareAnalysis}
          onCompareAnalysisChange={setCompareAnalysis}
          style={styles.near}
        />
      )}
      <HorseAnalyzableTime metrics={metrics} style={styles.near} />
      <HorseMovie gait={pace} compareGait={compareAnalysis?.pace} {...horses} />
      <HorseHeadAnglesCarousel {...horses} />
      <HorseHeadTime metrics={metrics} compareMetrics={horses.compareMetrics} style={styles.section} />
      <HorseNeckCarousel {...horses} />
      <HorseJowlCarousel {...horses} />
      {legMetrics.map((metric) => (
        <HorseSimpleMetricSection key={metric} metric={metric} {...horses} />
      ))}
      <AnalysisVideoSection
        analysis={data}
        onShare={onShowShareSheet}
        style={[styles.section, styles.inset]}
        videoStyle={styles.video}
      />
      <HorseExerciseSection exercise={data.exercise} style={styles.section} />
      <HorseDisclaimerSection style={styles.section} />
    </ScrollView>
  );
};

const HorseDisclaimerSection = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <HorseAnalysisSectionHeader
    title={t('Marnfeld.RESULT.HORSE.DISCLAIMER.TITLE')}
    message={t('Marnfeld.RESULT.HORSE.DISCLAIMER.MESSAGE')}
    style={style}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingBottom: 48 },
  near: { marginTop: space.xLarge },
  section: { marginTop: space.xxLarge },
  inset: { marginHorizontal: space.large },
  video: { borderRadius: 15 },
});
