import { memo, useDeferredValue, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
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
import type { MetricSectionProps } from './sectionLook';
import { useIsScrolledPast } from './useIsScrolledPast';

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
  const stride = useIsScrolledPast();
  // What lies below the first screenful follows it. The horse waits, since its frames would hold that work up.
  const isTopShown = useDeferredValue(true, false);
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.content}
      onScroll={stride.onScroll}
      scrollEventThrottle={16}
    >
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
      <View onLayout={stride.onLayout}>
        <HorseMovie
          gait={pace}
          compareGait={compareAnalysis?.pace}
          isPaused={!isTopShown || stride.isPast}
          {...horses}
        />
      </View>
      {isTopShown && (
        <>
          <AngleSections {...horses} />
          <AnalysisVideoSection
            analysis={data}
            onShare={onShowShareSheet}
            style={[styles.section, styles.inset]}
            videoStyle={styles.video}
          />
          <HorseExerciseSection exercise={data.exercise} style={styles.section} />
          <HorseDisclaimerSection style={styles.section} />
        </>
      )}
    </ScrollView>
  );
};

const AngleSections = memo((horses: MetricSectionProps) => (
  <>
    <HorseHeadAnglesCarousel {...horses} />
    <HorseHeadTime {...horses} />
    <HorseNeckCarousel {...horses} />
    <HorseJowlCarousel {...horses} />
    {legMetrics.map((metric) => (
      <HorseSimpleMetricSection key={metric} metric={metric} {...horses} />
    ))}
  </>
));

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
