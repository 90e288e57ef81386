import { useEffect, useRef, useState } from 'react';
import { ErrorDialog, InfoDialog, promiseDialog } from '@/components/dialogs';
import { useOneAtATime } from '@/components/hooks';
import { SavePermissionService } from '@/components/photos/SavePermissionService';
import { isOutOfReach, postCreateShareUrlAsync } from '@/core/api';
import { createObservableValue, type ObservableValue } from '@/core/events';
import { t } from '@/core/i18n';
import { logError } from '@/core/log';
import { settings } from '@/core/settings';
import { trackMarnfeldEvent } from '@/core/usageEvents';
import { mediaLibrary } from '@/platform/media-library';
import { share } from '@/platform/share';
import { type StoryApp, socialShare } from '@/platform/social-share';
import { CANCEL_ERROR_MESSAGE, cancelablePromise } from '../cancelablePromise';
import { announceChange } from '../result/announceChange';
import { downloadVideoFile } from './sharingCache';

export type ShareContentType = 'video' | 'image';
type SharingMedia = StoryApp | 'download' | 'other';

export type SharedResults = {
  analysisId: string;
  title: string;
  description: string;
  videoUrl: string;
  /** The address of the picture's file. */
  performanceImagePath: string | null;
  onResolve(): void;
};

type Download = { progress: ObservableValue<number>; cancel(): void };
type Outcome = 'shared' | 'saved' | 'backedOut' | 'notAllowed' | 'failed' | 'downloadCanceled';

const TAG = 'ShareResultsItemsSheet';

export const useSharing = (results: SharedResults) => {
  const { analysisId, title, description: message, videoUrl, performanceImagePath, onResolve } = results;
  const [download, setDownload] = useState<Download | null>(null);
  const [isMakingLink, setMakingLink] = useState(false);
  const isClosed = useRef(false);
  const oneAtATime = useOneAtATime(TAG);
  // Also when the sheet goes away.
  useEffect(() => download?.cancel, [download]);

  const close = () => {
    isClosed.current = true;
    onResolve();
  };
  const dismiss = () => {
    if (isClosed.current) return;
    trackMarnfeldEvent('social_share_cancel');
    close();
  };

  const shareLink = async (): Promise<Outcome> => {
    setMakingLink(true);
    const { url } = await postCreateShareUrlAsync(analysisId, title, message);
    return !isClosed.current && (await share.open({ url, title, message })).isShared ? 'shared' : 'backedOut';
  };

  const fetchVideo = () => {
    const progress = createObservableValue(0);
    const job = cancelablePromise((token) => downloadVideoFile(token, videoUrl, progress.set));
    setDownload({ progress, cancel: job.cancel });
    return job;
  };

  /** The picture, or else the video as soon as it is on this device. Null when the sheet has been closed by then. */
  const fileToShare = async (picture: string | null) => {
    const url = isClosed.current ? null : (picture ?? (await fetchVideo()));
    return isClosed.current ? null : url;
  };

  const saveToLibrary = async (picture: string | null): Promise<Outcome> => {
    if (!(await SavePermissionService.ensureSavePermissionGiven())) return 'notAllowed';
    const url = await fileToShare(picture);
    if (!url) return 'backedOut';
    return (await (picture ? mediaLibrary.savePhoto(url) : mediaLibrary.saveVideo(url))) ? 'saved' : 'notAllowed';
  };

  const openApp = async (app: StoryApp | 'other', picture: string | null): Promise<Outcome> => {
    const url = await fileToShare(picture);
    if (!url) return 'backedOut';
    const background = picture ? { backgroundImage: url } : { backgroundVideo: url };
    const isShared = await (app === 'other'
      ? socialShare.openFile({ url, type: 'image/png', title, message })
      : socialShare.openStory(app, { ...background, appId: settings.facebookAppId }));
    return isShared ? 'shared' : 'backedOut';
  };

  const attempt = async (medium: SharingMedia, picture: string | null): Promise<Outcome> => {
    const isLink = medium === 'other' && !picture;
    try {
      if (isLink) return await shareLink();
      return await (medium === 'download' ? saveToLibrary(picture) : openApp(medium, picture));
    } catch (e) {
      if (e instanceof Error && e.message === CANCEL_ERROR_MESSAGE) return 'downloadCanceled';
      if (isLink) logError(TAG, 'Unexpected error when sharing video link', e);
      else logError(TAG, 'Error when sharing', { e, videoUrl, mediaType: medium });
      if (isOutOfReach(e)) announceChange(analysisId);
      return 'failed';
    }
  };

  const shareTo = async (sharingMedia: SharingMedia, contentType: ShareContentType) => {
    const isImage = contentType === 'image';
    const outcome = await attempt(sharingMedia, isImage ? performanceImagePath : null);
    if (isClosed.current) return;
    if (outcome === 'downloadCanceled') return setDownload(null);

    if (outcome === 'shared' || outcome === 'saved') {
      trackMarnfeldEvent('social_share_success', { sharingMedia, contentType });
    }
    // The sheet closes first: another dialog would wait behind it.
    if (outcome === 'backedOut' || outcome === 'notAllowed') dismiss();
    else close();
    if (outcome === 'failed' || outcome === 'notAllowed') await promiseDialog(ErrorDialog);
    if (outcome === 'saved') {
      await promiseDialog(InfoDialog, {
        title: t('Marnfeld.RESULT.SHARE.DOWNLOADING_COMPLETED'),
        message: t(`Marnfeld.RESULT.SHARE.DOWNLOADED_${isImage ? 'IMAGE' : 'VIDEO'}`),
      });
    }
  };

  return {
    download,
    isMakingLink,
    dismiss,
    shareTo: (medium: SharingMedia, contentType: ShareContentType) => oneAtATime(() => shareTo(medium, contentType)),
  };
};
