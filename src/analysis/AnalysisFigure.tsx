import { View } from 'react-native';
import { type EventAnalysis, TrackingMode } from '@/core/api';
import { HorseHeadFigure } from './HorseHeadFigure';
import { reinMetricsOf } from './horse-figures/reinMetrics';
import { RiderFigure } from './RiderFigure';
import { findMostCompleteOrientation } from './riderMetrics';

/** The rider or the horse's head as they were measured, in a square. */
export const AnalysisFigure = ({ analysis, size }: { analysis: EventAnalysis; size: number }) => {
  const square = { width: size, height: size };
  return (
    <View style={square}>
      {analysis.trackingMode === TrackingMode.RIDER && (
        <RiderFigure facing={findMostCompleteOrientation(analysis.metrics)} metrics={analysis.metrics} {...square} />
      )}
      {analysis.trackingMode === TrackingMode.HORSE && (
        <HorseHeadFigure headAngle={reinMetricsOf(analysis.metrics)?.headAvg ?? 0} {...square} />
      )}
    </View>
  );
};
