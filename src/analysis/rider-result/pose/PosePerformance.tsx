import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { FadeInAnimation } from '@/components/layout/FadeInAnimation';
import type { OrientationScores } from '@/core/api/records/analyses';
import type { Orientation, RiderMetrics } from '@/core/api/records/metrics';
import { colors } from '@/core/theme';
import { RiderFigure } from '../../RiderFigure';
import { look } from '../look';
import { IdealPositionProgressBar } from './IdealPositionProgressBar';
import { MetricsBoxes } from './MetricsBoxes';
import { OrientationSwitchSelector } from './OrientationSwitchSelector';

type Props = {
  metrics: RiderMetrics;
  performance?: OrientationScores | null;
  averagePerformance?: OrientationScores | null;
  orientation: Orientation;
  onChangeOrientation: (orientation: Orientation) => void;
};

const BACKDROP_LINES = [1, 2, 3, 4, 5, 6, 7];

export const PosePerformance = (props: Props) => {
  const { metrics, performance, averagePerformance, orientation, onChangeOrientation } = props;
  return (
    <View style={[look.panel, styles.panel]}>
      <OrientationSwitchSelector
        orientation={orientation}
        onOrientationChange={onChangeOrientation}
        style={styles.switch}
      />
      <FadeInAnimation key={orientation}>
        <View style={styles.stage}>
          <View style={[StyleSheet.absoluteFill, styles.backdrop]}>
            {BACKDROP_LINES.map((line) => (
              <View key={line} style={styles.line} />
            ))}
          </View>
          <View>
            <RiderFigure facing={orientation} metrics={metrics} />
          </View>
        </View>
        <MetricsBoxes facing={orientation} metrics={metrics} />
        <IdealPositionProgressBar
          myPerformance={performance?.[orientation]}
          avgPerformance={averagePerformance?.[orientation]}
        />
      </FadeInAnimation>
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { paddingVertical: space.large },
  switch: { marginHorizontal: space.large },
  stage: { alignItems: 'center', marginBottom: space.small, overflow: 'hidden' },
  backdrop: { justifyContent: 'space-evenly' },
  line: { height: 1, backgroundColor: colors.white },
});
