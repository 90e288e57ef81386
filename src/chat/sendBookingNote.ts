import dayjs from 'dayjs';
import type { DateInput } from '@/core/format';
import { type TextKey, t } from '@/core/i18n';
import { UserRole } from '@/core/settings';
import type { AppDispatch } from '@/state/types';
import { createMessageFromCurrentUser } from './chatMessage';
import { sendMessageToChat } from './chatOperations';
import { generateChatId } from './generateChatId';

type NoteValues = {
  trainerName?: string;
  riderName?: string;
  /** As chat texts word it. */
  trainingType: string;
  /** The booking's start. */
  date: DateInput;
};

/** To be dispatched: tells the other party of a booking in their chat, without a push. */
export const sendBookingNote =
  (counterpart: { id: string; role: UserRole }, key: TextKey, { date, ...names }: NoteValues) =>
  (dispatch: AppDispatch): void => {
    const message = createMessageFromCurrentUser(t(key, { ...names, date: dayjs(date).local().format('llll') }));
    const ownId = message.user._id;
    const chatId =
      counterpart.role === UserRole.TRAINER
        ? generateChatId(counterpart.id, ownId)
        : generateChatId(ownId, counterpart.id);
    dispatch(sendMessageToChat(chatId, message, counterpart.id, counterpart.role, { disableNotifications: true }));
  };
