import { webAddresses } from '@/core/settings/webAddresses';

const activitiesPage = `${webAddresses.webApp}/myactivities`;

export const Inbox = {
  HEADER: 'Chat',
  BOOKING_REQUEST_SEND: `Hi %{trainerName}, I've sent you a booking request for %{trainingType} at %{date}. Hope that suits you. Please respond whenever you have time.\n\n${activitiesPage}`,
  BOOKING_REQUEST_APPROVED_FROM_TRAINER:
    "Hi %{riderName}, I've just approved your request for %{trainingType} at %{date}. See you there!",
  BOOKING_REQUEST_DECLINED_FROM_TRAINER:
    "Hi %{riderName}, Unfortunately, your request for %{trainingType} at %{date} doesn't suit me, please send a new request.",
  APPROVED_BOOKING_CANCELLED_FROM_RIDER:
    "Hi %{trainerName}, unfortunately my booking request time doesn't suit me any longer %{trainingType} at %{date} Ill get back to you with a new booking request as soon as possible.",
  REVERSED_BOOKING_REQUEST_SEND: `Hi %{riderName}, I've sent you a booking proposal for %{trainingType} at %{date}. Hope that suits you. Please respond whenever you have time.\n\n${activitiesPage}`,
  BOOKING_PROPOSAL_APPROVED_FROM_RIDER:
    "Hi %{trainerName}, I've just approved your booking proposal for %{trainingType} at %{date}. See you there!",
  BOOKING_PROPOSAL_DECLINED_FROM_RIDER:
    "Hi %{trainerName}, Unfortunately, your booking proposal for %{trainingType} at %{date} doesn't suit me, please send a new booking proposal.",
  APPROVED_PROPOSAL_CANCELLED_FROM_TRAINER:
    "Hi %{riderName}, unfortunately my booking proposal time does'not suit me any longer %{trainingType} at %{date} Ill get back to you with a new booking proposal as soon as possible.",
  APPROVED_PROPOSAL_CANCELLED_FROM_RIDER:
    "Hi %{trainerName}, Unfortunately, your booking proposal for %{trainingType} at %{date} doesn't suit me, please send a new booking proposal.",
  NEW_CHAT_MESSAGE: 'New chat - no messages',
  NOT_SENT: 'The message could not be sent. Please try again.',
  UNREAD: 'Unread',
  SEND: 'Send',
  PLACEHOLDER: 'Type a message...',
  EMPTY_INBOX: "Here you'll find your chats with other Tovanik users.\n\nYou have no active chats",
};
