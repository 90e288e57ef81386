import { deleteRiderAnalysis, ignoreGone } from '@/core/api';
import { oneAtATime } from '@/core/events';
import { isSureToDelete } from '../live-tracking/isSureToDelete';
import { announceChange } from '../result/announceChange';
import { BackgroundUploader } from './BackgroundUploader';
import { analysisIdOf, type UploadQueueEntry, type UploadQueueItem } from './queueItem';
import { uploadCompletedEmitter } from './queueRunner';
import { UploadingQueue } from './UploadingQueue';
import { isClip } from './videoFiles';

const askOnce = oneAtATime(isSureToDelete);

/** Its analysis goes too: it may have been made, and its video sent, while the rider was asked. */
const giveUpRide = async ({ metadataFile, metadata: { fileUri } }: UploadQueueEntry) => {
  let sent: UploadQueueItem | undefined;
  const stopListening = uploadCompletedEmitter.addListener((item) => {
    if (item.fileUri === fileUri) sent = item;
  });
  const isSure = await askOnce().finally(stopListening);
  if (!isSure) return;
  const waiting = await UploadingQueue.getHead((entry) => entry.metadataFile === metadataFile);
  if (waiting) await BackgroundUploader.cancel(metadataFile);
  const ride = sent ?? waiting?.metadata;
  const analysisId = ride && analysisIdOf(ride);
  if (!analysisId) return;
  await deleteRiderAnalysis(analysisId).catch(ignoreGone);
  announceChange(analysisId);
};

/** A picked video stays in the library, while there is no other copy of a filmed ride. */
export const giveUpVideo = (entry: UploadQueueEntry) =>
  isClip(entry.metadata.fileUri) ? giveUpRide(entry) : BackgroundUploader.cancel(entry.metadataFile);
