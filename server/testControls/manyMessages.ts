import { type Static, Type } from '@sinclair/typebox';
import type { HostedRecords } from '../database/hosted/records';
import { hour } from '../database/time';

export const ManyMessages = Type.Object({
  trainerId: Type.String(),
  riderId: Type.String(),
  count: Type.Integer({ minimum: 0, maximum: 100_000 }),
});

/** Makes their chat one of so many messages, "Message 1." the oldest: one an hour, the two taking turns. */
export function fillChat({ documents }: HostedRecords, { trainerId, riderId, count }: Static<typeof ManyMessages>) {
  const chatId = `${trainerId}_${riderId}`;
  const messages = Array.from({ length: count }, (_, index) => ({
    _id: `message-${index + 1}`,
    createdAt: { $timestamp: Date.now() - (count - index) * hour },
    text: `Message ${index + 1}.${' How did the canter go on the right rein?'.repeat(index % 3)}`,
    user: { _id: index % 4 < 2 ? riderId : trainerId },
  }));
  documents.chats = { ...documents.chats, [chatId]: { chatId, riderId, trainerId } };
  documents[`chats/${chatId}/messages`] = Object.fromEntries(messages.map((message) => [message._id, message]));
}
