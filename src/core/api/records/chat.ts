import type { UserRole } from '@/core/settings';
import type { PhotoAltSizes } from './photos';

export type ChatCompanion = {
  name: string;
  photoAltSizes?: PhotoAltSizes | null;
  userId: string;
  userRole: UserRole;
};

export type ChatListEntry = { chatId: string; chatCompanion: ChatCompanion };

/** The server spells the receiver's fields so. */
export type ChatNotificationRequest = {
  createdAt: string;
  messageText: string;
  recieverId: string;
  recieverRole: UserRole;
};
