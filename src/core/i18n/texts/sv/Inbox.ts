import { Inbox as English } from '../en/Inbox';
import type { TextsLike } from '../types';

/** Booking notices are sent in English by every user, whatever the language of the app. */
export const Inbox: TextsLike<typeof English> = {
  HEADER: 'Chatt',
  BOOKING_REQUEST_SEND: English.BOOKING_REQUEST_SEND,
  BOOKING_REQUEST_APPROVED_FROM_TRAINER: English.BOOKING_REQUEST_APPROVED_FROM_TRAINER,
  BOOKING_REQUEST_DECLINED_FROM_TRAINER: English.BOOKING_REQUEST_DECLINED_FROM_TRAINER,
  APPROVED_BOOKING_CANCELLED_FROM_RIDER: English.APPROVED_BOOKING_CANCELLED_FROM_RIDER,
  REVERSED_BOOKING_REQUEST_SEND: English.REVERSED_BOOKING_REQUEST_SEND,
  BOOKING_PROPOSAL_APPROVED_FROM_RIDER: English.BOOKING_PROPOSAL_APPROVED_FROM_RIDER,
  BOOKING_PROPOSAL_DECLINED_FROM_RIDER: English.BOOKING_PROPOSAL_DECLINED_FROM_RIDER,
  APPROVED_PROPOSAL_CANCELLED_FROM_TRAINER: English.APPROVED_PROPOSAL_CANCELLED_FROM_TRAINER,
  APPROVED_PROPOSAL_CANCELLED_FROM_RIDER: English.APPROVED_PROPOSAL_CANCELLED_FROM_RIDER,
  NEW_CHAT_MESSAGE: 'Ny chat - inga olästa meddelanden',
  NOT_SENT: 'Meddelandet kunde inte skickas. Försök igen.',
  UNREAD: 'Oläst',
  SEND: 'Skicka',
  PLACEHOLDER: 'Skriv ett meddelande...',
  EMPTY_INBOX: 'Här hittar du dina chattar med andra på Tovanik.\n\nDu har inga aktiva chattar',
};
