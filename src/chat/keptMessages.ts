import type { UserRole } from '@/core/settings';
import { createKeptList } from '@/core/storage/keptList';
import type { ChatMessage } from './chatMessage';

export type Sending = {
  chatId: string;
  message: ChatMessage;
  recieverId: string;
  recieverRole: UserRole;
  disableNotifications?: boolean;
};

/** Those that the document database hasn't confirmed. */
export const keptMessages = createKeptList<Sending>('@TVK:UnsentMessages', (field, value) =>
  field === 'createdAt' ? new Date(value) : value,
);
