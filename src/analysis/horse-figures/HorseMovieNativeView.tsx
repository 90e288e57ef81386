import { NavigationContext } from '@react-navigation/native';
import { memo, useContext, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useMayMove } from '@/components/hooks/useMayMove';
import { Pace } from '@/core/api/records/analyses';
import type { HorseMetrics } from '@/core/api/records/metrics';
import { Path, Svg } from '@/platform/svg';
import { type PathElement, reshapePath } from '@/platform/svg-path';
import { reinMetricsOf } from './reinMetrics';
import { STRIDE_VIEW_BOX, strideFrame } from './strideFrames';
import { HorseFigureColor } from './toolkit';

type Props = {
  metrics: HorseMetrics;
  gait: Pace;
  linesColor?: string;
  isPaused?: boolean;
  style?: StyleProp<ViewStyle>;
};

const LAYERS = ['ground', 'far', 'near', 'marks'] as const;

/** A horse that moves on the spot. Its paths are reshaped in place, so that no frame draws a component. */
export const HorseMovieNativeView = memo(function HorseMovieNativeView(props: Props) {
  const { metrics, linesColor = HorseFigureColor.CURRENT_HORSE, isPaused = false, style } = props;
  const gait = props.gait === Pace.MIXED ? Pace.WALK : props.gait;
  const strideMillis = (reinMetricsOf(metrics)?.strideSeconds ?? 0) * 1000;
  const mayMove = useMayMove();
  const moves = mayMove && !isPaused && strideMillis > 0;
  const navigation = useContext(NavigationContext);
  const paths = useRef<(PathElement | null)[]>([]);

  useEffect(() => {
    if (!moves) return;
    let request = 0;
    let shown: unknown;
    // All horses count their strides from the same moment, so that two with one stride time keep in step.
    const move = (now: number) => {
      const frame = strideFrame(gait, now / strideMillis);
      if (frame !== shown)
        for (const [index, layer] of LAYERS.entries()) reshapePath(paths.current[index], frame[layer]);
      shown = frame;
      request = requestAnimationFrame(move);
    };
    const stop = () => cancelAnimationFrame(request);
    const start = () => {
      stop();
      request = requestAnimationFrame(move);
    };
    if (navigation?.isFocused() ?? true) start();
    const listeners = [navigation?.addListener('focus', start), navigation?.addListener('blur', stop)];
    return () => {
      stop();
      for (const stopListening of listeners) stopListening?.();
    };
  }, [moves, gait, strideMillis, navigation]);

  const still = strideFrame(gait, 0);
  const looks = {
    ground: { fill: linesColor, fillOpacity: 0.25 },
    far: { fill: linesColor, fillOpacity: 0.62 },
    near: { fill: linesColor },
    marks: { fill: '#FFFFFF' },
  };
  return (
    <View aria-hidden style={style}>
      <Svg key={gait} width="100%" height="100%" viewBox={STRIDE_VIEW_BOX} style={StyleSheet.absoluteFill}>
        {LAYERS.map((layer, index) => (
          <Path
            key={layer}
            ref={(path: PathElement | null) => {
              paths.current[index] = path;
            }}
            d={still[layer]}
            {...looks[layer]}
          />
        ))}
      </Svg>
    </View>
  );
});
