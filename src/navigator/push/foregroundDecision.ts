import { TokenStore } from '@/core/api/tokens';
import { createEventEmitter } from '@/core/events';
import { t } from '@/core/i18n/translate';
import { createLogger } from '@/core/log';
import { systemAlert } from '@/platform/alert';
import type { ReceivedPush } from '@/platform/push';
import { enqueueAchievement } from '@/state/achievements';
import { invalidateActivities } from '@/state/activities';
import { addChatToUnread } from '@/state/inbox';
import { loadMyHorses } from '@/state/training-diary';
import type { AppDispatch } from '@/state/types';
import { findMatchingDeepLink } from '../links/findMatchingDeepLink';
import { NavigationService } from '../NavigationService';

type NotificationReceived = {
  notification: ReceivedPush;
  /** Keeps the notice hidden and the app from acting on it; works only while the listener runs. */
  silence(): void;
};

type Fields = NonNullable<ReceivedPush['additionalData']>;

const logger = createLogger('Notifications');
const received = createEventEmitter<NotificationReceived>();
let ignoredAchievementId: string | undefined;

const isSilencedByListener = (notification: ReceivedPush) => {
  let isDeciding = true;
  let isSilenced = false;
  const silence = () => {
    if (!isDeciding) throw new Error("Async PN handlers aren't supported.");
    isSilenced = true;
  };
  received.emitEvent({ notification, silence });
  isDeciding = false;
  return isSilenced;
};

const showUnreadChat = (
  { chatId, messageText = '', createdAt = new Date().toISOString() }: Fields,
  dispatch: AppDispatch,
) => {
  dispatch(addChatToUnread({ chatId: String(chatId), messageText: String(messageText), createdAt: String(createdAt) }));
};

const celebrate = (fields: Fields, dispatch: AppDispatch) => {
  if (ignoredAchievementId !== undefined && String(fields.achievementId) === ignoredAchievementId) {
    ignoredAchievementId = undefined;
    return;
  }
  const text = (name: string) => (fields[name] === undefined ? undefined : String(fields[name]));
  dispatch(
    enqueueAchievement({
      heading: String(fields.achievementHeading),
      congratulation: text('achievementCongratulation') ?? '',
      iconLink: text('achievementIcon'),
      theme: text('achievementTheme'),
      quantity: Number(fields.achievementQuantity),
    }),
  );
};

const leadsToActivities = ({ deepLink }: Fields) =>
  deepLink !== undefined && findMatchingDeepLink(String(deepLink))?.deepLink.screen === 'ActivityHome';

const isNobodySignedIn = () => TokenStore.isInitialized() && !TokenStore.getTokens().refreshToken;

/** What the app does with a push that arrives while it is in front. True: the notice stays hidden. */
export const shouldSilenceNotification = (notification: ReceivedPush, dispatch: AppDispatch): boolean => {
  // The log is no place for what people write to each other.
  logger.trace('Received notification', { ...notification, body: undefined });
  if (isSilencedByListener(notification)) return true;
  // It is for the person whose sign-in has run out, and no screen here can show it.
  if (isNobodySignedIn()) return false;

  const { title, body, additionalData = {} } = notification;
  if (additionalData.chatId) {
    showUnreadChat(additionalData, dispatch);
    return true;
  }
  if (additionalData.achievementHeading) {
    celebrate(additionalData, dispatch);
    return true;
  }
  // The server sends no kind for these: it writes them in the person's language.
  const isNewBooking = title === t('General.NEW_BOOKING') || title === t('General.NEW_PROPOSAL');
  // The list in front would contradict the notice.
  if (isNewBooking || leadsToActivities(additionalData)) dispatch(invalidateActivities());
  if (isNewBooking) {
    systemAlert.show(title, body);
    return true;
  }
  if (title === t('TrainingDiary.SHARE_HORSE.NEW_HORSE_PUSH_NOTIFICATION_TITLE')) {
    dispatch(loadMyHorses());
    return NavigationService.activeRouteName === 'TrainingDiaryHome';
  }
  return false;
};

export const addNotificationReceivedListener = received.addListener;

/** Whatever is no chat message may tell of a booking: the server sends no kind. */
export const onBookingPush = (listener: () => void) =>
  received.addListener(({ notification }) => {
    if (!notification.additionalData?.chatId) listener();
  });

/** The next notice of this achievement stays hidden: whoever calls it tells of the achievement itself. */
export const ignoreNextAchievement = (achievementId: string) => {
  ignoredAchievementId = achievementId;
};
