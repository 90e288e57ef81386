import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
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

type InboxState = { chats: InboxChat[] };

const initialState: InboxState = { chats: [] };

const showMessage = ({ chats }: InboxState, { chatId, messageText, createdAt }: NewMessage, unread: boolean) => {
  const chat = chats.find(({ id }) => id === chatId);
  if (chat) Object.assign(chat, { lastMessage: messageText, lastMessageDate: new Date(createdAt), unread });
};

const slice = createSlice({
  name: 'inbox',
  initialState,
  reducers: {
    loadChatsSuccess: (state, { payload }: PayloadAction<InboxChat[]>) => {
      state.chats = payload;
    },
    addChatToUnread: (state, { payload }: PayloadAction<NewMessage>) => showMessage(state, payload, true),
    addChatLastMessage: (state, { payload }: PayloadAction<NewMessage>) => showMessage(state, payload, false),
    removeChatFromUnread: ({ chats }, { payload }: PayloadAction<string>) => {
      const chat = chats.find(({ id }) => id === payload);
      if (chat) chat.unread = false;
    },
  },
});

/** Rebuilds the list for the signed-in user with this id. */
export const loadChats = createAction<string>('inbox/loadChats');
export const { loadChatsSuccess, addChatToUnread, addChatLastMessage, removeChatFromUnread } = slice.actions;
export const inbox = slice.reducer;
