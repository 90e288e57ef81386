import { sendChatNotification } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { logError, logUnhandled } from '@/core/log';
import type { UserRole } from '@/core/settings';
import { apiRequest } from '@/core/store';
import { documentDb } from '@/platform/document-db';
import { addChatLastMessage, getAllChats, loadChats, readChatMessage, removeChatFromUnread } from '@/state/inbox';
import { getUserId } from '@/state/profile';
import type { AppDispatch, AppState } from '@/state/types';
import { type ChatAnswer, type ChatMessage, messagesOf } from './chatMessage';
import { findUnsentMessages, storeMessage } from './unsentMessages';

const TAG = 'Chat';
const SEND_CHAT_NOTIFICATION = 'SEND_CHAT_NOTIFICATION';

type SendOptions = {
  disableNotifications?: boolean;
  /** The database will not keep the message. A write without a connection waits and is no refusal. */
  onRefused?(): void;
};

export const sendMessageToChat =
  (chatId: string, message: ChatMessage, recieverId: string, recieverRole: UserRole, options: SendOptions = {}) =>
  (dispatch: AppDispatch, getState: () => AppState): void => {
    const isListed = getAllChats(getState()).some(({ id }) => id === chatId);
    const userId = getUserId(getState());
    const isSamePerson = TokenStore.rememberSignIn();
    const [trainerId = '', riderId = ''] = chatId.split('_');
    const { text: messageText, createdAt } = message;
    const { disableNotifications, onRefused } = options;

    const writes = [
      documentDb.set(['chats', chatId], { chatId, riderId, trainerId }).catch(logUnhandled(TAG)),
      storeMessage({ chatId, message, recieverId, recieverRole, disableNotifications }).catch((error: unknown) => {
        logError(TAG, 'Message was not stored', { chatId, error });
        if (!isSamePerson()) return;
        onRefused?.();
        // The inbox shows it as the chat's last message.
        if (isListed && userId) dispatch(loadChats(userId));
      }),
    ];
    if (!isListed && userId) {
      // The server lists a chat only once its document is there.
      Promise.all(writes)
        .then(() => isSamePerson() && dispatch(loadChats(userId)))
        .catch(logUnhandled(TAG));
    }
    if (!disableNotifications) {
      const notice = { createdAt: createdAt.toISOString(), messageText, recieverId, recieverRole };
      dispatch(apiRequest([SEND_CHAT_NOTIFICATION], () => sendChatNotification(notice))).catch(logUnhandled(TAG));
    }
    dispatch(addChatLastMessage({ chatId, messageText, createdAt }));
  };

/** What a person wrote without a connection, before the app was closed. */
export const sendUnsentMessages =
  (userId: string) =>
  async (dispatch: AppDispatch): Promise<void> => {
    const isSamePerson = TokenStore.rememberSignIn();
    const unsent = await findUnsentMessages(userId);
    if (!isSamePerson()) return;
    for (const { chatId, message, recieverId, recieverRole, disableNotifications } of unsent) {
      dispatch(sendMessageToChat(chatId, message, recieverId, recieverRole, { disableNotifications }));
    }
    // Others may have written since: an old message isn't the chat's last one.
    if (unsent.length > 0) dispatch(loadChats(userId));
  };

/** `newest` is the last message that the person has seen there. */
export const setChatVisited =
  (userId: string, chatId: string, newest?: ChatMessage) =>
  (dispatch: AppDispatch): void => {
    if (newest) dispatch(readChatMessage({ chatId, messageText: newest.text, createdAt: newest.createdAt }));
    else dispatch(removeChatFromUnread(chatId));
    // The clock of the phone that wrote it may be ahead.
    const visitedTime = Math.max(Date.now(), newest?.createdAt.getTime() ?? 0);
    documentDb.set(['visitedChats', userId, 'chats', chatId], { visitedTime }).catch(logUnhandled(TAG));
  };

export const answerToQuestion = async (chatId: string, messageId: string, answer: ChatAnswer): Promise<void> => {
  const found = await documentDb.query(messagesOf(chatId), { where: [{ field: '_id', equals: messageId }] });
  await Promise.all(
    found.map(({ id }) => documentDb.update([...messagesOf(chatId), id], { 'question.answer': answer })),
  );
};
