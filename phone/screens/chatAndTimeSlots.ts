import { store } from '@/state/store';
import { riderId, trainerId } from '../../server/database/seedIds';
import type { Openings } from './opening';

const message = 'See you in the arena';

/** Laid into the store: a rider's stack has the screen too, and the server gives a rider no slot. */
const holdSlot = async () => {
  const timeSlot = {
    date: '2024-05-07T07:00:00Z',
    startTimeAvailable: '07:00',
    endTimeAvailable: '08:00',
    trainingTypes: ['traditional_training', 'training'],
    location: 'Stockholm Riding Hall',
    available: true,
  };
  store.dispatch({ type: 'LOAD_TIME_SLOT_SUCCESS', result: { id: 'held', timeSlot, repeaterSettings: {} } });
  return { id: 'held' };
};

export const chatAndTimeSlots: Openings = {
  Chat: { params: { chatID: `${trainerId}_${riderId}` }, shows: message },
  Inbox: { shows: message },
  NewTimeSlot: { shows: 'Add unbookable time slot' },
  TimeSlotDetails: { params: holdSlot, shows: 'Stockholm Riding Hall' },
};
