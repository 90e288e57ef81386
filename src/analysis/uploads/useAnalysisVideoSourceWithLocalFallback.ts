import { useLayoutEffect, useMemo, useState } from 'react';
import type { AnalysisVideo } from '@/core/api';
import { LiveVideoReferences } from './LiveVideoReferences';
import type { ItemOfType } from './queueItem';

export type AnalysisVideoSource = Omit<AnalysisVideo, 'publicUrl'> & { source: { uri: string } };

/** Until the server has the video, the clip on the phone plays, and is kept there for as long. */
export const useAnalysisVideoSourceWithLocalFallback = (
  analysisId: string,
  uploadedVideo: AnalysisVideo | null | undefined,
): AnalysisVideoSource | null => {
  const [clip, setClip] = useState<ItemOfType<'liveVideoSync'> | null>(null);
  const isUploaded = Boolean(uploadedVideo);

  useLayoutEffect(() => {
    const item = isUploaded ? null : LiveVideoReferences.acquireReference(analysisId);
    setClip(item);
    if (item) return () => LiveVideoReferences.releaseReference(analysisId);
  }, [analysisId, isUploaded]);

  return useMemo(() => {
    if (uploadedVideo) {
      const { publicUrl, durationMillis, posterUrl, blurhash } = uploadedVideo;
      return { source: { uri: publicUrl }, durationMillis, posterUrl, blurhash };
    }
    if (clip?.payload.analysisId !== analysisId) return null;
    return { source: { uri: clip.fileUri }, durationMillis: Number(clip.payload.videoDurationMillis) };
  }, [analysisId, uploadedVideo, clip]);
};
