import type { CalendarTimeSlot } from '@/core/api';
import { BLOCKED_STATE, EMPTY_STATE, GROUP_TRAINING } from '@/core/calendarConstants';
import { type DayKey, getDateTime } from '@/core/format';
import { t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import { setBookingInformationData } from '@/state/calendar';
import { getStore } from '@/state/getStore';
import { isRider } from '@/state/profile';
import { dayAsBackText } from '../dayAsBackText';

const book = (slot: CalendarTimeSlot, day: DayKey) => {
  const { id, startTime, location, participantType, maxParticipant, message } = slot;
  const { riderBookingType, riderBookingDuration } = getStore().getState();
  getStore().dispatch(
    setBookingInformationData({
      startTime,
      bookingParameters: { riderBookingType, riderBookingDuration },
      selectedStartTime: getDateTime(day, startTime).format(),
      location,
      participantType,
      maxParticipant,
      freeText: message,
    }),
  );
  NavigationService.navigate('BookConfirmation', { id, parentScreen: 'Calendar', routeName: t('Calendar.TITLE') });
};

/** Where a tap on an entry of this day leads. */
export const openTimeSlot = (slot: CalendarTimeSlot, day: DayKey) => {
  const { id, timeSlotId, slotStatus, trainingTypes, startTime, maxParticipant, isReversedBooking } = slot;
  const routeName = dayAsBackText(day);
  if (slotStatus === EMPTY_STATE && isRider(getStore().getState())) {
    book(slot, day);
  } else if (slotStatus === EMPTY_STATE || slotStatus === BLOCKED_STATE) {
    NavigationService.navigate('TimeSlotDetails', { id, routeName });
  } else if (slot.participantType === GROUP_TRAINING) {
    const group = { trainingType: trainingTypes, startTime, maxParticipant };
    NavigationService.navigate('GroupEventDetails', { id, timeSlotId, ...group, routeName });
  } else {
    const booking = { trainingType: trainingTypes[0], isReversedBooking };
    NavigationService.navigate('EventDetails', { id, timeSlotId, ...booking, routeName });
  }
};
