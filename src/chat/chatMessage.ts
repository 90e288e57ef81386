/*
 * Gives a chat message its shape, its place in the database and its id and time. `createMessage`
 * takes the author from its caller, while `createMessageFromCurrentUser` reads the signed-in
 * person from the store and can attach a question.
 */
import { device } from '@/platform/device';
import { getStore } from '@/state/getStore';
import { getUserId, getUserName, getUserPhoto } from '@/state/profile';

export type ChatAnswer = 'YES' | 'NO';

type ChatQuestion = { type: 'TIMESLOT_REQUEST'; answer: ChatAnswer | null };

export type ChatMessage = {
  /** The message's own id, not its document's. */
  _id: string;
  createdAt: Date;
  text: string;
  user: { _id: string; avatar?: string | null; name?: string | null };
  question?: ChatQuestion;
};

export const messagesOf = (chatId: string) => ['chats', chatId, 'messages'];

export const createMessage = (text: string, user: ChatMessage['user']): ChatMessage => ({
  _id: device.uuidV4(),
  createdAt: new Date(),
  text,
  user,
});

export const createMessageFromCurrentUser = (text: string, question?: ChatQuestion): ChatMessage => {
  const state = getStore().getState();
  // A missing photo or name becomes null, so both keys stay defined.
  const author = { _id: getUserId(state) ?? '', avatar: getUserPhoto(state) ?? null, name: getUserName(state) ?? null };
  // Without a question the key is left out altogether.
  return { ...createMessage(text, author), ...(question && { question }) };
};

export const createTimeslotRequestQuestion = (): ChatQuestion => ({ type: 'TIMESLOT_REQUEST', answer: null });
