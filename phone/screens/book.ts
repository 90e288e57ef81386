import { getTrainerById } from '@/core/api';
import { selectBookingDuration, selectBookingType } from '@/state/booking';
import { setBookingInformationData } from '@/state/calendar';
import { store } from '@/state/store';
import { riderId, trainerId } from '../../server/database/seedIds';
import type { Openings } from './opening';

const withTrainer = async () => ({ trainer: await getTrainerById(trainerId) });

const chooseLesson = () => {
  store.dispatch(selectBookingType({ trainerId, trainerName: 'Erik Lundgren', bookingType: 'training' }));
  store.dispatch(selectBookingDuration({ bookingDuration: 45 }));
};

export const book: Openings = {
  Book: { params: withTrainer, shows: 'Face-to-face training' },
  BookDuration: { params: withTrainer, shows: '45 min' },
  BookCalendar: {
    params: async () => {
      chooseLesson();
      return undefined;
    },
    shows: 'Available slots for booking',
  },
  BookConfirmation: {
    params: async () => {
      chooseLesson();
      const { riderBookingType, riderBookingDuration } = store.getState();
      store.dispatch(setBookingInformationData({ bookingParameters: { riderBookingType, riderBookingDuration } }));
      return { parentScreen: 'BookDuration', isTimeSlotBooking: false };
    },
    shows: 'My contact information',
  },
  Feedback: { params: withTrainer, shows: 'Upload video' },
  BookReversed: { params: { rider: { id: riderId, name: 'Anna Svensson' } }, shows: 'Anna Svensson' },
};
