/*
 * Lays out the rider's progress for one chosen pace. The data is grouped by pace, so a change in
 * the selector just picks other analyses and deviations, without loading. The graph and the hand
 * and leg scores come first; the rest follows in a second, deferred render.
 */
import { useDeferredValue, useMemo, useState } from 'react';
import { View } from 'react-native';
import { Pace, type RiderProgress, TrackingMode } from '@/core/api/records/analyses';
import { useCardWidth } from '../../horse-result/sectionLook';
import { PaceSelector } from '../PaceSelector';
import { progressLook } from '../progressLook';
import { CompareBodyPartsInfo } from './CompareBodyPartsInfo';
import { HandLegProgress } from './HandLegProgress';
import { HowToGuide } from './HowToGuide';
import { LatestAnalyses } from './latest/LatestAnalyses';
import { PaceDeviationsList } from './PaceDeviationsList';
import { PerformanceProgress } from './performance/PerformanceProgress';
import { findRichestPaceAndRichestOrientations } from './richestPace';

export const RiderProgressLayout = ({ data, studentId }: { data: RiderProgress; studentId?: string | null }) => {
  // The search runs again only for new data, not for each change of pace.
  const { richestPace, richestOrientations } = useMemo(
    () => findRichestPaceAndRichestOrientations(data.performances),
    [data],
  );
  // The richest pace is just the starting value: data that arrives later does not move the user
  // away from the pace in view. Without a richest pace it starts on walk.
  const [pace, setPace] = useState(richestPace ?? Pace.WALK);
  const cardWidth = useCardWidth();
  // What lies below the first screenful is drawn once the graph is there.
  const isGraphShown = useDeferredValue(true, false);
  // A pace may have no analyses. The graph then gets an empty list, and the hand and leg scores
  // draw nothing.
  const analyses = data.performances[pace];
  const deviations = data.deviations[pace];

  // The shared card appears when the pace has analyses or deviations, and each half is drawn only
  // if its own data is there.
  return (
    <>
      <PaceSelector pace={pace} onPaceChange={setPace} trackingMode={TrackingMode.RIDER} />
      <PerformanceProgress pace={pace} analyses={analyses ?? []} richestOrientation={richestOrientations[pace]} />
      <HandLegProgress pace={pace} analyses={analyses} />
      {isGraphShown && (
        <>
          {(analyses || deviations) && (
            <View style={progressLook.card}>
              {analyses && <CompareBodyPartsInfo analyses={analyses} containerWidth={cardWidth} />}
              {deviations && <PaceDeviationsList deviations={deviations} pace={pace} />}
            </View>
          )}
          <LatestAnalyses studentId={studentId} />
          <HowToGuide />
        </>
      )}
    </>
  );
};
