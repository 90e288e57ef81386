import dayjs from 'dayjs';
import { getActivityByTypeAndId } from '@/core/api';
import { dateToYyyyMmDd } from '@/core/format';
import { selectDate } from '@/state/calendar';
import { store } from '@/state/store';
import type { Openings } from './opening';

export const calendar: Openings = {
  Calendar: { shows: 'Available slots for booking' },
  EventDetails: { params: { id: 'seeded-request', trainingType: 'traditional_training' }, shows: /never jumped/ },
  GroupEventDetails: {
    params: async () => {
      const { id, type, date } = await getActivityByTypeAndId('traditional_training', 'seeded-group', false);
      store.dispatch(selectDate(dateToYyyyMmDd(date)));
      return { id, trainingType: [type], startTime: dayjs(date).format('HH:mm:ss') };
    },
    shows: 'Anna Svensson',
  },
};
