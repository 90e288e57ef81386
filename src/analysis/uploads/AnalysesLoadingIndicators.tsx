/*
 * Shows a progress card for each video on its way to the server and each analysis being made
 * there. Uploads come from the upload queue, while the analyses join the ids given by the caller
 * with those of videos that have just been uploaded. An id therefore passes from the queue to the
 * local list and from there to the caller's list, and leaves the local one when it is listed,
 * finished or invalidated.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useObservableValue } from '@/components/hooks/useObservableValue';
import { t } from '@/core/i18n';
import { AnalysesListDataSource } from '../AnalysesListDataSource';
import { AnalysisGenericProgress, NoNetworkConnection } from './progressCards';
import { percentOf, timeLeftText } from './progressTexts';
import { uploadCompletedEmitter } from './queueRunner';
import { UploadingNetworkStatus } from './UploadingNetworkStatus';
import { type UploadQueueViewEntry, useAnalysesUploadQueue, useUploadProgress } from './useAnalysesUploadQueue';
import { useAnalysisStep } from './useAnalysisStep';

/** What is still on its way: videos that upload or wait, and those that the server analyses. */
export const AnalysesLoadingIndicators = ({ analyzedAnalysesIds }: { analyzedAnalysesIds: string[] }) => {
  // A measured clip's analysis is finished already, and its own video tells of the upload.
  const uploads = useAnalysesUploadQueue().filter(({ type }) => type !== 'liveVideoSync');
  // The network status is shared by all rows, while a refusal concerns one upload. Either of them
  // replaces the progress with the card that has no progress bar of its own.
  const hasNetwork = useObservableValue(UploadingNetworkStatus.isAvailable);
  const { analyzingIds, forget } = useAnalyzingIds(analyzedAnalysesIds);
  // Without this an empty block would still take up its padding.
  if (uploads.length + analyzingIds.length === 0) return null;
  return (
    <View style={styles.block}>
      {uploads.map((upload) =>
        hasNetwork && !upload.isRefused ? (
          <UploadingAnalysisProgress key={upload.id} upload={upload} />
        ) : (
          <NoNetworkConnection key={upload.id} onCancel={upload.cancel} />
        ),
      )}
      {analyzingIds.map((id) => (
        <AnalyzingAnalysisProgress key={id} analysisId={id} onFinished={forget} />
      ))}
    </View>
  );
};

/** A video just uploaded has its row before the list has heard of it. */
const useAnalyzingIds = (listedIds: string[]) => {
  const [justUploaded, setJustUploaded] = useState<string[]>([]);
  useEffect(
    () =>
      uploadCompletedEmitter.addListener((item) => {
        // The listener is added once, so it has to build on the current ids and not on those of
        // the first render.
        if (item.type === 'upload') setJustUploaded((ids) => [...ids, item.payload.analysisId]);
      }),
    [],
  );
  const unlisted = justUploaded.filter((id) => !listedIds.includes(id));
  // Sets state while rendering, which React allows here because the condition ends it: the next
  // pass has only unlisted ids, so both lengths agree.
  if (unlisted.length < justUploaded.length) setJustUploaded(unlisted);
  // A short video may be finished before the list has ever shown it as being analysed.
  const forget = useCallback(
    (finishedId: string) => setJustUploaded((ids) => ids.filter((id) => id !== finishedId)),
    [],
  );
  // Its rider may have deleted it meanwhile.
  useEffect(
    () => AnalysesListDataSource.addInvalidatedListener((changes) => changes?.invalidateIds?.forEach(forget)),
    [forget],
  );
  // Listed ids are left out of `unlisted`, so no id comes from both lists and the React keys don't
  // clash between them.
  return { analyzingIds: [...listedIds, ...unlisted], forget };
};

const UploadingAnalysisProgress = ({ upload }: { upload: UploadQueueViewEntry }) => {
  // Both values count as 0 until the first progress of this upload is known.
  const { progress = 0, timeLeft = 0 } = useUploadProgress(upload.id) ?? {};
  return (
    <AnalysisGenericProgress
      title={t('Marnfeld.LIST.UPLOAD.TITLE', { progress: percentOf(progress) })}
      progress={progress}
      time={timeLeftText(progress, timeLeft)}
      onCancel={upload.cancel}
    />
  );
};

type AnalyzingProps = { analysisId: string; onFinished(analysisId: string): void };

const AnalyzingAnalysisProgress = ({ analysisId, onFinished }: AnalyzingProps) => {
  const step = useAnalysisStep(analysisId);
  const progress = step?.progress ?? 0;
  useEffect(() => {
    // This drops the id from the just uploaded ones only. A listed id keeps its row until the
    // caller's list changes.
    if (progress >= 1) onFinished(analysisId);
  }, [progress, analysisId, onFinished]);
  // Assumes an even pace: after 30 s at a progress of 0.25, the rest is 30 × 0.75 / 0.25 = 90 s.
  const time = step
    ? timeLeftText(progress, ((Date.now() - step.startedAt) * (1 - progress)) / progress)
    : t('Marnfeld.LIST.UNPAID_ANALYSIS.INITIALIZING');
  const title = t('Marnfeld.LIST.UNPAID_ANALYSIS.ANALYSIS_PROCESSING_TITLE_TEXT', { progress: percentOf(progress) });
  return <AnalysisGenericProgress title={title} progress={progress} time={time} />;
};

const styles = StyleSheet.create({ block: { gap: 12, padding: 16 } });
