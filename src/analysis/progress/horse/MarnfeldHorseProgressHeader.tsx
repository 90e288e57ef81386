/*
 * Swaps the header's title for a metric button as the page scrolls. The position comes from the
 * shared progressScrollOffsetY, so scrolling moves the styles without rendering the component. A
 * press is sent out as headerMetricButtonPressed, since the header has no handler of its own for
 * it.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Animated, StyleSheet } from 'react-native';
import { text } from '@/components/design';
import { MarnfeldHeader } from '../../MarnfeldHeader';
import type { AnalysisRouteParams } from '../../routeParams';
import { headerMetricButtonPressed, progressScrollOffsetY } from '../progressSignals';
import { HorseProgressMetricButton } from './HorseProgressMetricButton';
import { DEFAULT_METRIC } from './horseProgressMetrics';

/**
 * Clamping holds the end values outside the input range, so overscrolling cannot push an opacity
 * past 0 or 1.
 */
const whileScrolling = (inputRange: number[], outputRange: number[]) =>
  progressScrollOffsetY.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

const titleFade = { opacity: whileScrolling([0, 24], [1, 0]) };
/**
 * The button follows the title: up to 24 it slides down from 300 above while still transparent,
 * then it fades in. At 12 the title is half faded; at 36 the button is half visible.
 */
const buttonEntrance = {
  opacity: whileScrolling([24, 48], [0, 1]),
  transform: [{ translateY: whileScrolling([0, 24], [-300, 0]) }],
};

/** As the page's own metric button scrolls away, the title gives way to another. */
export const MarnfeldHorseProgressHeader = ({ title, backText }: { title: string; backText?: string }) => {
  const { metric = DEFAULT_METRIC } = useRoute<RouteProp<AnalysisRouteParams, 'AnalyticsProgress'>>().params;
  return (
    <MarnfeldHeader backText={backText}>
      <Animated.View style={[styles.layer, styles.untouchable, titleFade]}>
        <Animated.Text accessibilityRole="header" numberOfLines={1} style={text.subtitle}>
          {title}
        </Animated.Text>
      </Animated.View>
      <Animated.View style={[styles.layer, buttonEntrance]}>
        <HorseProgressMetricButton value={metric} onPress={() => headerMetricButtonPressed.emitEvent()} />
      </Animated.View>
    </MarnfeldHeader>
  );
};

/**
 * Both layers cover the header. box-none lets touches beside the button reach what lies beneath.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  untouchable: { pointerEvents: 'none' },
});
