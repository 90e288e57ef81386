import { deleteRiderAnalysis, ignoreGone } from '@/core/api';
import { oneAtATime } from '@/core/events';
import { isSureToDelete } from '../live-tracking/isSureToDelete';
import { announceChange } from '../result/announceChange';
import { BackgroundUploader } from './BackgroundUploader';
import { LiveVideoReferences } from './LiveVideoReferences';
import type { UploadQueueEntry } from './queueItem';
import { isClip } from './videoFiles';

const askOnce = oneAtATime(isSureToDelete);

/** A picked video stays in the library, while there is no other copy of a filmed ride. */
export const giveUpVideo = async ({ metadataFile, metadata: { fileUri } }: UploadQueueEntry) => {
  if (isClip(fileUri) && !(await askOnce())) return;
  await BackgroundUploader.cancel(metadataFile);
  // The ride may have got its analysis while its rider was asked.
  const analysed = LiveVideoReferences.getReferencedItems().find((item) => item.fileUri === fileUri);
  if (!analysed) return;
  await deleteRiderAnalysis(analysed.payload.analysisId).catch(ignoreGone);
  announceChange(analysed.payload.analysisId);
};
