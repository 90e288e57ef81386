import { TokenStore } from '@/core/api/tokens';
import { logUnhandled } from '@/core/log';
import { documentDb } from '@/platform/document-db';
import { type ChatMessage, messagesOf } from './chatMessage';
import { keptMessages, type Sending } from './keptMessages';

const changeKept = (toNext: (kept: Sending[]) => Sending[]) => {
  keptMessages.change(toNext).catch(logUnhandled('Chat'));
};

const without = (kept: Sending[], { _id }: ChatMessage) => kept.filter(({ message }) => message._id !== _id);

const forget = (message: ChatMessage) => changeKept((kept) => without(kept, message));

const underWay = new Set<string>();

/** The database's own queue waits for a connection only while the app runs, so the phone keeps the message too. */
export const storeMessage = async (sending: Sending) => {
  const { chatId, message } = sending;
  const isSamePerson = TokenStore.rememberSignIn();
  underWay.add(message._id);
  changeKept((kept) => [...without(kept, message), sending]);
  try {
    await documentDb.add(messagesOf(chatId), message);
  } finally {
    underWay.delete(message._id);
    // A sign-out breaks the write off: the message waits for its author's return.
    if (isSamePerson()) forget(message);
  }
};

/** What this person wrote before the app was closed, and the database never got. */
export const findUnsentMessages = async (userId: string): Promise<Sending[]> => {
  const unsent: Sending[] = [];
  for (const sending of await keptMessages.read()) {
    const { chatId, message } = sending;
    if (message.user._id !== userId || underWay.has(message._id)) continue;
    const stored = await documentDb.query(messagesOf(chatId), { where: [{ field: '_id', equals: message._id }] });
    if (stored.length > 0) forget(message);
    else unsent.push(sending);
  }
  return unsent;
};
