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
  /** By chat: when the companion wrote the newest message that has been read here, by the companion's own clock. */
  readUntil: Record<string, number>;
};

const initialState: InboxState = { chats: [], status: 'loading', readUntil: {} };

const showMessage = ({ chats }: InboxState, { chatId, messageText, createdAt }: NewMessage, unread: boolean) => {
  const chat = chats.find(({ id }) => id === chatId);
  if (chat) Object.assign(chat, { lastMessage: messageText, lastMessageDate: new Date(createdAt), unread });
};

const isRead = ({ readUntil }: InboxState, chatId: string, createdAt: Date | string | undefined) =>
  createdAt !== undefined && new Date(createdAt).getTime() <= (readUntil[chatId] ?? 0);

const slice = createSlice({
  name: 'inbox',
  initialState,
  reducers: {
    /** Rebuilds the list for the signed-in user with this id. */
    loadChats: (state, _: PayloadAction<string>) => {
      if (state.status === 'failed') state.status = 'loading';
    },
    /** The same for a list in sight, which can be read without a connection: nobody is asked to try again. */
    refreshChats: (_, __: PayloadAction<string>) => {},
    loadChatsSuccess: (state, { payload }: PayloadAction<InboxChat[]>) => {
      // The list may have been read before the visit was written.
      const isVisited = ({ id, unread, lastMessageDate }: InboxChat) => unread && isRead(state, id, lastMessageDate);
      state.chats = payload.map((chat) => (isVisited(chat) ? { ...chat, unread: false } : chat));
      state.status = 'loaded';
    },
    loadChatsFailed: (state) => {
      if (state.status === 'loading') state.status = 'failed';
    },
    addChatToUnread: (state, { payload }: PayloadAction<NewMessage>) => {
      // In an open chat messages can be read before their notifications come.
      if (!isRead(state, payload.chatId, payload.createdAt)) showMessage(state, payload, true);
    },
    addChatLastMessage: (state, { payload }: PayloadAction<NewMessage>) => showMessage(state, payload, false),
    readChatMessage: (state, { payload }: PayloadAction<NewMessage>) => {
      showMessage(state, payload, false);
      state.readUntil[payload.chatId] = new Date(payload.createdAt).getTime();
    },
    removeChatFromUnread: ({ chats, readUntil }, { payload }: PayloadAction<string>) => {
      const chat = chats.find(({ id }) => id === payload);
      if (!chat?.unread) return;
      chat.unread = false;
      if (chat.lastMessageDate) readUntil[payload] = chat.lastMessageDate.getTime();
    },
  },
});

export const {
  loadChats,
  loadChatsSuccess,
  loadChatsFailed,
  refreshChats,
  addChatToUnread,
  addChatLastMessage,
  readChatMessage,
  removeChatFromUnread,
} = slice.actions;
export const inbox = slice.reducer;
