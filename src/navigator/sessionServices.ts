import { keptMessages } from '@/chat/keptMessages';
import { AppStorage } from '@/core/storage';
import { forgetInvitation } from '@/landing/launchInvitation';
import { getStore } from '@/state/getStore';
import type { SessionServices } from '@/state/session';
import { Notifications } from './push/Notifications';
import { loadSignedInCode, loadSignedInScreens, signedInCodeIfLoaded } from './tabs/SignedInScreens';

/** What the features do around a sign-in and a sign-out. Each loads its code only when it is called. */
export const sessionServices: SessionServices = {
  loadScreens: loadSignedInScreens,
  offerPushPrompt: async () => (await loadSignedInCode()).offerPushPrompt(),
  forgetInvitation,
  tagPushUser: Notifications.setUserEmailAndTags,
  forgetPushUser: Notifications.forgetUser,
  finishInterruptedRide: async () => {
    if ((await AppStorage.unfinishedRides.read()).length === 0) return;
    const { UnfinishedGpsTracker } = await import('@/training-diary/UnfinishedGpsTracker');
    await UnfinishedGpsTracker.finishInterruptedGpsIfExists();
  },
  tellOfMissingFiles: async () => {
    if ((await AppStorage.feedbackVideos.read()).length > 0) {
      await (await import('@/book/interruptedVideos')).tellOfMissingFiles();
    }
    if ((await AppStorage.fileUploads.read()).length > 0) {
      await (await import('@/training-diary/interruptedUploads')).tellOfMissingFiles();
    }
  },
  sendUnsentMessages: async (userId) => {
    if ((await keptMessages.read()).length === 0) return;
    const { sendUnsentMessages } = await import('@/chat/chatOperations');
    await getStore().dispatch(sendUnsentMessages(userId));
  },
  startUploads: (userId) => signedInCodeIfLoaded()?.startUploads(userId),
  stopUploads: (reason) => signedInCodeIfLoaded()?.stopUploads(reason),
};
