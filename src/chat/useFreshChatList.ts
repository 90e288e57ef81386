import { useEffect } from 'react';
import { onReturnToApp } from '@/core/onReturnToApp';
import { addNotificationReceivedListener } from '@/navigator/push/foregroundDecision';
import { getStore } from '@/state/getStore';
import { getAllChats, loadChats, refreshChats } from '@/state/inbox';
import { getUserId } from '@/state/profile';

const askWith = (request: typeof loadChats | typeof refreshChats) => () => {
  const { dispatch, getState } = getStore();
  const userId = getUserId(getState());
  if (userId) dispatch(request(userId));
};
export const reloadChats = askWith(loadChats);
export const refreshShownChats = askWith(refreshChats);

const listenForNewChats = () =>
  addNotificationReceivedListener(({ notification }) => {
    const chatId = notification.additionalData?.chatId;
    if (chatId && !getAllChats(getStore().getState()).some(({ id }) => id === chatId)) reloadChats();
  });

/** Brings in the messages that no push can mark: those that came while the app was away, and a stranger's first. */
export const useFreshChatList = () => {
  useEffect(() => onReturnToApp(reloadChats), []);
  useEffect(listenForNewChats, []);
};
