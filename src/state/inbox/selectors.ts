import { createSelector } from '@reduxjs/toolkit';
import type { AppState } from '../types';
import type { InboxChat } from './inbox';

export const getAllChats = (state: AppState) => state.inbox.chats;
export const getInboxStatus = (state: AppState) => state.inbox.status;
export const getUnreadChats = createSelector([getAllChats], (chats) =>
  chats.filter(({ unread }) => unread).map(({ id }) => id),
);
export const unreadChats = (state: AppState) => getAllChats(state).some(({ unread }) => unread);
export const getChatCompanion = (chatId: string) => (state: AppState) =>
  getAllChats(state).find(({ id }) => id === chatId)?.companion;

/** Chat ids are made of both people's ids. */
export const chatExistsForTrainer = (chats: InboxChat[], trainerId: string) =>
  chats.some(({ id }) => id.includes(trainerId));
