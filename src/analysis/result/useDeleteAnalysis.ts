import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { promiseDialog, SingleActionDialog } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useCloseScreen, useIsMounted, useOneAtATime } from '@/components/hooks';
import { deleteRiderAnalysis, ignoreGone } from '@/core/api';
import { t } from '@/core/i18n';
import { logError } from '@/core/log';
import { BackgroundUploader } from '../uploads/BackgroundUploader';
import { UploadingQueue } from '../uploads/UploadingQueue';
import { analysisDeletePressed } from './analysisDeletePressed';
import { announceChange } from './announceChange';

const TAG = 'AnalysisResult';
const logFailure = (e: unknown) => logError(TAG, 'Failed to delete analysis', { e });

const dropWaitingRecording = async (analysisId: string) => {
  const entry = (await UploadingQueue.getQueue()).find(
    ({ metadata }) => metadata.type === 'liveVideoSync' && metadata.payload.analysisId === analysisId,
  );
  if (entry) await BackgroundUploader.cancel(entry.metadataFile);
};

/** Answers the header's trash can. */
export const useDeleteAnalysis = (analysisId: string) => {
  const navigation = useNavigation();
  const { saveOrTell } = useAnotherTry('command');
  const closeScreen = useCloseScreen();
  const isMounted = useIsMounted();
  const oneAtATime = useOneAtATime(TAG);

  const deleteAnalysis = async () => {
    const answer = await promiseDialog(SingleActionDialog, {
      title: t('Marnfeld.RESULT.DELETE.TITLE'),
      message: t('Marnfeld.RESULT.DELETE.MESSAGE'),
    });
    if (answer !== SingleActionDialog.Result.OK || !isMounted()) return;
    if (!(await saveOrTell(() => deleteRiderAnalysis(analysisId).catch(ignoreGone), logFailure))) return;
    announceChange(analysisId);
    // The route may show another analysis by now.
    if (isMounted()) closeScreen();
    await dropWaitingRecording(analysisId).catch(logFailure);
  };

  const onPress = useEffectEvent(() => navigation.isFocused() && oneAtATime(deleteAnalysis));
  useEffect(() => analysisDeletePressed.addListener(() => onPress()), []);
};
