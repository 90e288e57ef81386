import dayjs from 'dayjs';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { type ActivityRecord, type CalendarTimeSlot, getTrainerById } from '@/core/api';
import { dateToYyyyMmDd, formatLongDay, formatTimes, getDateTime } from '@/core/format';
import { t } from '@/core/i18n';
import { logError } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { selectDate, setBookingInformationData } from '@/state/calendar';
import type { AppDispatch, AppState } from '@/state/types';

type Navigation = Pick<ScreenProps['navigation'], 'navigate' | 'push' | 'isFocused'>;

export const findSameTime = (slots: CalendarTimeSlot[] | null, lesson: ActivityRecord) => {
  const startTime = dayjs(lesson.date).format('HH:mm:ss');
  return slots?.find((slot) => slot.startTime === startTime);
};

const startOf = (slot: CalendarTimeSlot) => getDateTime(slot.date, slot.startTime);

/** "May 12 from 14:00 - 14:45" */
export const describeSlot = (slot: CalendarTimeSlot) => {
  const start = startOf(slot);
  const times = formatTimes(start, start.add(slot.slotDuration, 'minute'));
  return `${formatLongDay(start)} ${t('Calendar.FROM_LABEL')} ${times}`;
};

export const bookSameTime =
  (slot: CalendarTimeSlot, { trainerId, trainerName, type, duration }: ActivityRecord, navigation: Navigation) =>
  (dispatch: AppDispatch) => {
    dispatch(selectDate(dateToYyyyMmDd(slot.date)));
    dispatch(
      setBookingInformationData({
        bookingParameters: {
          riderBookingType: { bookingType: { trainerId, trainerName, bookingType: type } },
          riderBookingDuration: { bookingDuration: { bookingDuration: duration } },
        },
        selectedStartTime: startOf(slot).format(),
        location: slot.location,
        participantType: 'individual',
        maxParticipant: 1,
      }),
    );
    navigation.push('BookConfirmation', { parentScreen: 'QuickBook', routeName: t('Calendar.TITLE') });
  };

export const bookAnyTime =
  ({ trainerId }: ActivityRecord, navigation: Navigation) =>
  async (_: AppDispatch, getState: () => AppState) => {
    const kept = getState().riderActivity.lastActivityTrainer;
    try {
      // Where the trainer couldn't be loaded at the lesson's start, the store holds none or an earlier lesson's.
      const trainer = kept?.id === trainerId ? kept : await getTrainerById(trainerId);
      if (navigation.isFocused()) navigation.navigate('Book', { trainer });
    } catch (error) {
      logError('QuickBook', "Can't load the trainer", { error });
      if (navigation.isFocused()) await promiseDialog(ErrorDialog);
    }
  };
