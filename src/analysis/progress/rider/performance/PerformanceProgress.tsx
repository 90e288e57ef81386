import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Pace, type RiderProgressEntry, TrackingMode } from '@/core/api/records/analyses';
import { Orientation } from '@/core/api/records/metrics';
import { useCardWidth } from '../../../horse-result/sectionLook';
import { OrientationSwitchSelector } from '../../../rider-result/pose/OrientationSwitchSelector';
import { NewAnalysisPrompt } from '../../NewAnalysisPrompt';
import { progressLook } from '../../progressLook';
import { scoredIn } from '../richestPace';
import { PerformanceProgressFancyPlaceholder } from './PerformanceProgressFancyPlaceholder';
import { PerformanceProgressGraph } from './PerformanceProgressGraph';

type Props = { analyses: RiderProgressEntry[]; pace: Pace; richestOrientation?: Orientation };

export const PerformanceProgress = ({ analyses, pace, richestOrientation }: Props) => {
  const [orientation, setOrientation] = useState(richestOrientation ?? Orientation.LEFT);
  const width = useCardWidth();
  // A new list closes the open details.
  const scored = useMemo(() => scoredIn(analyses, orientation), [analyses, orientation]);

  return (
    <View style={[progressLook.firstCard, styles.card]}>
      {richestOrientation ? (
        <>
          <OrientationSwitchSelector
            orientation={orientation}
            onOrientationChange={setOrientation}
            style={progressLook.sideSwitch}
          />
          {scored.length < 2 ? (
            <NewAnalysisPrompt trackingMode={TrackingMode.RIDER} />
          ) : (
            <PerformanceProgressGraph analyses={scored} orientation={orientation} containerWidth={width} />
          )}
        </>
      ) : (
        <PerformanceProgressFancyPlaceholder containerWidth={width} pace={pace} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ card: { minHeight: 430 } });
