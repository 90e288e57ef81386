import { useNavigation } from '@react-navigation/native';
import { ActivityType, type TrainerRecord, type UserProfile } from '@/core/api';
import { selectBookingDuration, selectBookingType } from '@/state/booking';
import { useAppDispatch } from '@/state/hooks';

const FEEDBACK_MINUTES = 60;

/** Feedback on a video has no length or time to choose, so it skips those steps. */
export const useBookingStart = (trainer: TrainerRecord | UserProfile) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const getBookingType = (bookingType: ActivityType) => {
    dispatch(selectBookingType({ trainerId: trainer.id, trainerName: trainer.name, bookingType }));
    if (bookingType !== ActivityType.FEEDBACK) return navigation.navigate('BookDuration', { trainer });
    dispatch(selectBookingDuration({ bookingDuration: FEEDBACK_MINUTES }));
    navigation.navigate('Feedback', { trainer });
  };
  return { getBookingType };
};
