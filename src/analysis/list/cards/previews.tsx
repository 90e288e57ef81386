import { memo, useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import type { HorseMetrics, Pace, RiderMetrics } from '@/core/api';
import { HorseMovieNativeView } from '../../horse-figures/HorseMovieNativeView';
import { isValidHorsedMovie, placeholderHorseMovieMetrics } from '../../horse-figures/strideData';
import { RiderFigure } from '../../RiderFigure';
import { findMostCompleteOrientation } from '../../riderMetrics';
import { PREVIEW_WIDTH, VIDEO_HEIGHT } from './cardLook';

export const PaidAnalysisCardRiderPreview = memo(function RiderPreview({ metrics }: { metrics: RiderMetrics }) {
  // Posing the figure is the slowest part of a card. A reused card does it after the rest of the new analysis is shown.
  const posed = useDeferredValue(metrics);
  const facing = findMostCompleteOrientation(posed);
  return <RiderFigure metrics={posed} facing={facing} width={PREVIEW_WIDTH} height={VIDEO_HEIGHT} />;
});

type HorseProps = { metrics: HorseMetrics; pace: Pace; isPaused: boolean };

export const PaidAnalysisCardHorsePreview = ({ metrics, pace, isPaused }: HorseProps) => (
  <HorseMovieNativeView
    gait={pace}
    metrics={isValidHorsedMovie(metrics, pace) ? metrics : placeholderHorseMovieMetrics}
    isPaused={isPaused}
    style={StyleSheet.absoluteFill}
  />
);
