import { randomToken } from '../passwords';
import { riderId, trainerId } from '../seedIds';
import { hour } from '../time';
import type { HostedRecords } from './records';

const rider = { _id: riderId, name: 'Anna Svensson' };
const trainer = { _id: trainerId, name: 'Erik Lundgren' };
const chatId = `${trainerId}_${riderId}`;

const message = (user: typeof rider, text: string, sentAt: number) => ({
  _id: `${user._id}-${sentAt}`,
  createdAt: { $timestamp: sentAt },
  text,
  user: { ...user },
});

export const seedHosted = (now: number): HostedRecords => ({
  signingKey: randomToken(),
  documents: {
    chats: { [chatId]: { chatId, riderId, trainerId } },
    [`chats/${chatId}/messages`]: {
      first: message(rider, 'Hi Erik! Saga falls out on the right rein. Can we look at that?', now - 26 * hour),
      second: message(
        trainer,
        'Of course. Film a circle from the middle, and we go through it together.',
        now - 25 * hour,
      ),
    },
  },
  devices: [],
  mails: [],
});
