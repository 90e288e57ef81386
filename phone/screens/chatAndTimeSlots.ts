import { getTrainerCalendar } from '@/core/api';
import { addDays, getToday } from '@/core/format';
import { riderId, trainerId } from '../../server/database/seedIds';
import type { Openings } from './opening';

const message = 'See you in the arena';

const findFreeSlot = async () => {
  const { days } = await getTrainerCalendar(getToday(), addDays(getToday(), 3));
  const free = days.flatMap(({ events }) => events).find(({ slotStatus }) => slotStatus === 'Empty');
  if (!free) throw new Error('The seed has no free time slot.');
  return { id: free.id };
};

export const chatAndTimeSlots: Openings = {
  Chat: { params: { chatID: `${trainerId}_${riderId}` }, shows: message },
  Inbox: { shows: message },
  NewTimeSlot: { shows: 'Add unbookable time slot' },
  TimeSlotDetails: { params: findFreeSlot, shows: 'Stockholm Riding Hall' },
};
