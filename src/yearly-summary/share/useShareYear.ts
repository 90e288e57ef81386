import type { RefObject } from 'react';
import type { View } from 'react-native';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useIsMounted, useOneAtATime } from '@/components/hooks';
import { t } from '@/core/i18n';
import { createLogger, errorMessage } from '@/core/log';
import { settings } from '@/core/settings';
import { socialShare } from '@/platform/social-share';
import { captureViewAtSize } from '@/platform/view-picture';
import { ShareModal, type ShareTarget } from './ShareModal';

const TAG = 'ShareSlide';
const PIXELS = { width: 1080, height: 1920 };

const logger = createLogger(TAG);

const send = (target: ShareTarget, url: string) => {
  const about = { title: t('YearlySummary.MY_TRASK_YEAR'), type: 'image/png' };
  if (target === 'OTHER') return socialShare.openFile({ ...about, url });
  if (target === 'snapchat') return socialShare.openSnapchat({ ...about, url });
  return socialShare.openStory(target, { ...about, backgroundImage: url, appId: settings.facebookAppId });
};

export const useShareYear = (year: number, picture: RefObject<View | null>) => {
  const oneAtATime = useOneAtATime(TAG);
  const isMounted = useIsMounted();

  const share = async () => {
    logger.trace('Share begin', { year });
    if (!picture.current) throw new Error('The picture is not drawn.');
    const url = await captureViewAtSize(picture.current, PIXELS);
    if (!isMounted()) return;
    const target = await promiseDialog(ShareModal, {
      previewImageUrl: url,
      previewImageWidth: PIXELS.width,
      previewImageHeight: PIXELS.height,
    });
    if (target) logger.info('Share end', { shareSuccess: await send(target, url) });
  };

  const report = async (error: unknown) => {
    const code = error instanceof Object && 'code' in error ? error.code : undefined;
    logger.error('Share error', { code, message: errorMessage(error) });
    if (isMounted()) await promiseDialog(ErrorDialog, { message: t('General.TRY_AGAIN') });
  };

  return () => oneAtATime(() => share().catch(report));
};
