import { useLayoutEffect, useMemo, useState } from 'react';
import { useObservablePart } from '@/components/hooks/useObservableValue';
import type { AnalysisVideo } from '@/core/api';
import { LiveVideoReferences } from './LiveVideoReferences';
import type { ItemOfType } from './queueItem';
import { UploadingQueueView } from './UploadingQueueView';

export type AnalysisVideoSource = Omit<AnalysisVideo, 'publicUrl'> & { source: { uri: string } };

/** Until the server has the video, the clip on the phone plays, and is kept there for as long. */
export const useAnalysisVideoSourceWithLocalFallback = (
  analysisId: string,
  uploadedVideo: AnalysisVideo | null | undefined,
): AnalysisVideoSource | null => {
  const [clip, setClip] = useState<ItemOfType<'liveVideoSync'> | null>(null);
  const isUploaded = Boolean(uploadedVideo);
  // Right after a start the screen may be there before the queue is read: each change of it is a reason to look again.
  const hasClip = useObservablePart(UploadingQueueView.queue, () => LiveVideoReferences.has(analysisId));

  useLayoutEffect(() => {
    const item = hasClip && !isUploaded ? LiveVideoReferences.acquireReference(analysisId) : null;
    setClip(item);
    if (item) return () => LiveVideoReferences.releaseReference(analysisId);
  }, [analysisId, hasClip, isUploaded]);

  return useMemo(() => {
    if (uploadedVideo) {
      const { publicUrl, durationMillis, posterUrl, blurhash } = uploadedVideo;
      return { source: { uri: publicUrl }, durationMillis, posterUrl, blurhash };
    }
    if (clip?.payload.analysisId !== analysisId) return null;
    return { source: { uri: clip.fileUri }, durationMillis: Number(clip.payload.videoDurationMillis) };
  }, [analysisId, uploadedVideo, clip]);
};
