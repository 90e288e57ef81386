import { createMessageFromCurrentUser, createTimeslotRequestQuestion } from '@/chat/chatMessage';
import { sendMessageToChat } from '@/chat/chatOperations';
import { generateChatId } from '@/chat/generateChatId';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useIsMounted, useOneAtATime } from '@/components/hooks';
import { getCheckIfMatchingAvailableSlotExists } from '@/core/api';
import { INDIVIDUAL_TRAINING } from '@/core/calendarConstants';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { UserRole } from '@/core/settings';
import type { ScreenProps } from '@/navigator/routeParams';
import { getActivityTypeChatText } from '@/state/activities';
import { type BookingTypeSelection, selectBookingDuration } from '@/state/booking';
import { setBookingInformationData } from '@/state/calendar';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getUserId } from '@/state/profile';
import { NoFreeSlotsDialog } from './NoFreeSlotsDialog';
import { useOwnChoices } from './useOwnChoices';

/** The trainer's open time slots decide where a chosen length leads. */
export const useDurationChoice = ({ navigation, route }: ScreenProps<'BookDuration'>) => {
  const { trainer } = route.params;
  const dispatch = useAppDispatch();
  const { bookingType: selection } = useOwnChoices();
  const riderId = useAppSelector(getUserId);
  const oneAtATime = useOneAtATime('BookDuration');
  const isMounted = useIsMounted();
  const isInFront = () => isMounted() && navigation.isFocused();

  const proposeOwnTime = (bookingType: BookingTypeSelection, bookingDuration: number) => {
    dispatch(
      setBookingInformationData({
        bookingParameters: {
          riderBookingType: { bookingType },
          riderBookingDuration: { bookingDuration: { bookingDuration } },
        },
        participantType: INDIVIDUAL_TRAINING,
        maxParticipant: 1,
      }),
    );
    navigation.push('BookConfirmation', { parentScreen: 'BookDuration', isTimeSlotBooking: false });
  };

  const openCalendar = (bookingDuration: number) => {
    dispatch(selectBookingDuration({ bookingDuration }));
    navigation.navigate('BookCalendar');
  };

  const askForTimeSlot = async ({ bookingType }: BookingTypeSelection, bookingDuration: number) => {
    const answer = await promiseDialog(NoFreeSlotsDialog);
    if (answer !== NoFreeSlotsDialog.Result.ASK_FOR_TIMESLOT || !riderId || !isMounted()) return;
    const text = t('Activity.REQUEST_TIMESLOT', {
      trainerName: trainer.name,
      bookingType: getActivityTypeChatText(bookingType, trainer.id),
      bookingDuration,
    });
    const chatID = generateChatId(trainer.id, riderId);
    const message = createMessageFromCurrentUser(text, createTimeslotRequestQuestion());
    const onRefused = () =>
      promiseDialog(ErrorDialog, { message: t('Inbox.NOT_SENT') }).catch(logUnhandled('BookDuration'));
    dispatch(sendMessageToChat(chatID, message, trainer.id, UserRole.TRAINER, { onRefused }));
    navigation.popToTop();
    navigation.push('Chat', { chatID });
  };

  return (minutes: number) =>
    oneAtATime(async () => {
      if (!selection) return;
      const slots = await getCheckIfMatchingAvailableSlotExists(selection.trainerId, selection.bookingType, minutes);
      if (!isInFront()) return;
      if (!slots.anySlotExists) proposeOwnTime(selection, minutes);
      else if (slots.matchingSlotExists) openCalendar(minutes);
      else await askForTimeSlot(selection, minutes);
    });
};
