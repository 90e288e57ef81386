import { takeEvery } from 'redux-saga/effects';
import { type ChatListEntry, getChat } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n/translate';
import { logError } from '@/core/log';
import { askServer, isolated, putAction, waitFor } from '@/core/store';
import { documentDb } from '@/platform/document-db';
import { type InboxChat, loadChats, loadChatsFailed, loadChatsSuccess, refreshChats } from './inbox';

const describeChat = async ({ chatId, chatCompanion }: ChatListEntry, userId: string): Promise<InboxChat> => {
  const [messages, visit] = await Promise.all([
    documentDb.newest(['chats', chatId, 'messages'], 'createdAt', 1),
    documentDb.getDoc(['visitedChats', userId, 'chats', chatId]),
  ]);
  const chat = { id: chatId, companion: chatCompanion };
  const { text, createdAt, user } = messages[0]?.data ?? {};
  if (typeof text !== 'string' || !(createdAt instanceof Date)) {
    return { ...chat, lastMessage: t('Inbox.NEW_CHAT_MESSAGE') };
  }
  // Answering a booking writes into a chat that its author may never have opened.
  const isOwn = user instanceof Object && '_id' in user && user._id === userId;
  const unread = !isOwn && (typeof visit?.visitedTime !== 'number' || createdAt.getTime() > visit.visitedTime);
  return { ...chat, lastMessage: text, lastMessageDate: createdAt, unread };
};

function* buildChatList({
  payload: userId,
  type,
}: ReturnType<typeof loadChats | typeof refreshChats>): Generator<unknown, void, never> {
  const isSamePerson = TokenStore.rememberSignIn();
  try {
    const entries =
      type === refreshChats.type ? yield* waitFor(getChat) : yield* askServer(getChat, ['inbox/loadChatsFromServer']);
    const chats = yield* waitFor(() => Promise.all(entries.map((entry) => describeChat(entry, userId))));
    // The next person must not see the chats of the one who has signed out.
    if (isSamePerson()) yield* putAction(loadChatsSuccess(chats));
  } catch (error) {
    logError('InboxSaga', 'Error loading chats', error);
    if (isSamePerson()) yield* putAction(loadChatsFailed());
  }
}

export function* chatList() {
  yield takeEvery([loadChats, refreshChats], isolated(buildChatList));
}
