import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ChatCompanion } from '@/core/api';

export type InboxChat = {
  /** The trainer's user id, "_", the rider's user id. */
  id: string;
  companion: ChatCompanion;
  lastMessage: string;
  /** Absent, like `unread`, in a chat without messages. */
  lastMessageDate?: Date;
  unread?: boolean;
};

/** `createdAt` is a text in push notifications. */
type NewMessage = { chatId: string; messageText: string; createdAt: Date | string };

type InboxState = {
  chats: InboxChat[];
  /** Of the first load: a later one that fails leaves the list as it was. */
  status: 'loading' | 'loaded' | 'failed';
};

const initialState: InboxState = { chats: [], status: 'loading' };

const showMessage = ({ chats }: InboxState, { chatId, messageText, createdAt }: NewMessage, unread: boolean) => {
  const chat = chats.find(({ id }) => id === chatId);
  if (chat) Object.assign(chat, { lastMessage: messageText, lastMessageDate: new Date(createdAt), unread });
};

const timeOf = (date: Date | string | undefined) => (date === undefined ? 0 : new Date(date).getTime());

/** Up to which message a chat has been read on this phone. */
const readUntil = ({ chats }: InboxState, chatId: string) => {
  const chat = chats.find(({ id }) => id === chatId);
  return chat?.unread === false ? timeOf(chat.lastMessageDate) : 0;
};

const slice = createSlice({
  name: 'inbox',
  initialState,
  reducers: {
    /** Rebuilds the list for the signed-in user with this id. */
    loadChats: (state, _: PayloadAction<string>) => {
      if (state.status === 'failed') state.status = 'loading';
    },
    loadChatsSuccess: (state, { payload }: PayloadAction<InboxChat[]>) => {
      // The list may have been read before the visit was written.
      const isVisited = ({ id, unread, lastMessageDate }: InboxChat) =>
        unread && timeOf(lastMessageDate) <= readUntil(state, id);
      state.chats = payload.map((chat) => (isVisited(chat) ? { ...chat, unread: false } : chat));
      state.status = 'loaded';
    },
    loadChatsFailed: (state) => {
      if (state.status === 'loading') state.status = 'failed';
    },
    addChatToUnread: (state, { payload }: PayloadAction<NewMessage>) => {
      // In an open chat a message can be read before its notification comes.
      const isRead = timeOf(payload.createdAt) === readUntil(state, payload.chatId);
      if (!isRead) showMessage(state, payload, true);
    },
    addChatLastMessage: (state, { payload }: PayloadAction<NewMessage>) => showMessage(state, payload, false),
    removeChatFromUnread: ({ chats }, { payload }: PayloadAction<string>) => {
      const chat = chats.find(({ id }) => id === payload);
      if (chat) chat.unread = false;
    },
  },
});

export const {
  loadChats,
  loadChatsSuccess,
  loadChatsFailed,
  addChatToUnread,
  addChatLastMessage,
  removeChatFromUnread,
} = slice.actions;
export const inbox = slice.reducer;
