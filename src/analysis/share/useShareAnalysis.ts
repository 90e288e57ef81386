import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useIsMounted, useOneAtATime } from '@/components/hooks';
import { type AnalysisResults, TrackingMode } from '@/core/api';
import { t } from '@/core/i18n';
import { logError } from '@/core/log';
import { socialShare } from '@/platform/social-share';
import { captureView } from '@/platform/view-picture';
import { dottedDate } from '../dottedDate';
import { orientations } from '../riderMetrics';
import { ShareResultsItemsSheet } from './ShareResultsItemsSheet';
import { clearSharingCache } from './sharingCache';

const TAG = 'AnalysisResult';

const findScoredViews = (data: AnalysisResults) =>
  orientations.filter(
    (view) => data.trackingMode === TrackingMode.RIDER && typeof data.performance?.[view] === 'number',
  );

/** `picture` is for the `PerformanceShareImage` of `scoredViews`. */
export const useShareAnalysis = (data: AnalysisResults) => {
  const { id: analysisId, socialVideo } = data;
  const scoredViews = findScoredViews(data);
  const picture = useRef<View>(null);
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  const oneAtATime = useOneAtATime(TAG);
  useEffect(() => clearSharingCache, []);

  const capturePicture = () =>
    scoredViews.length > 0 && picture.current
      ? captureView(picture.current, { fileName: 'performance-image', quality: 0.8 })
      : null;

  const shareAnalysis = async () => {
    if (!socialVideo) {
      logError(TAG, 'Analysis sharing attempt but no video', { analysisId });
      await promiseDialog(ErrorDialog);
      return;
    }
    try {
      const [socials, performanceImagePath] = await Promise.all([socialShare.findStoryApps(), capturePicture()]);
      if (!isMounted() || !navigation.isFocused()) return;
      await promiseDialog(ShareResultsItemsSheet, {
        analysisId,
        title: `${dottedDate(data.date)} ${data.name}`,
        description: t(`Marnfeld.RESULT.SHARE.${data.trackingMode === TrackingMode.HORSE ? 'TORMI' : 'VELOR'}_MESSAGE`),
        videoUrl: socialVideo.publicUrl,
        videoPosterUrl: socialVideo.posterUrl,
        videoPosterBlurhash: socialVideo.blurhash,
        performanceImagePath,
        socials,
      });
    } catch (e) {
      logError(TAG, 'Show share sheet error', { e, analysisId });
    }
  };

  return { picture, scoredViews, onShowShareSheet: () => oneAtATime(shareAnalysis) };
};
