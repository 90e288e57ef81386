import { Notifications } from '@/navigator/push';

/** Each call listens for itself, so its undo can end no other screen's silence, however often it is called. */
const silenceWhere = (isSilenced: (analysisId: unknown) => boolean) =>
  Notifications.addNotificationReceivedListener(({ notification, silence }) => {
    const analysisId = notification.additionalData?.analysisId;
    if (analysisId && isSilenced(analysisId)) silence();
  });

/** Keeps pushes about what the person is looking at from showing. Both give their undo. */
export const analysisNotificationSilencer = {
  silenceAnalysis: (analysisId: string) => silenceWhere((pushedId) => pushedId === analysisId),
  silenceAllAnalyses: () => silenceWhere(() => true),
};
