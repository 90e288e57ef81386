import { getJson, post } from '../client';
import { path } from '../query';
import type { ChatCompanion, ChatListEntry, ChatNotificationRequest } from '../records';

export const getChat = () => getJson<ChatListEntry[]>('/chat');

export const getChatCompanionUser = (chatId: string) =>
  getJson<{ companion: ChatCompanion }>(path`/chat/${chatId}/companion`);

export const sendChatNotification = (notice: ChatNotificationRequest) => post('/chat/sendChatNotification', notice);
