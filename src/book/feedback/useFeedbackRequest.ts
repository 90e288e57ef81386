import { clampDate } from '@/components/dates/dateValue';
import { useOneAtATime } from '@/components/hooks';
import { useFileHolder } from '@/components/hooks/useFileHolder';
import { photoPermissions } from '@/components/photos';
import { ActivityType } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { imagePicker } from '@/platform/image-picker';
import { invalidateActivities } from '@/state/activities';
import { activities, uploadVideo } from '@/state/feedback';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getUserEmail, getUserPhone } from '@/state/profile';
import { useBookForm } from '../formState';
import { useRequestSent } from '../useRequestSent';
import { earliestDeadline, type FeedbackValues, feedbackSchema } from './feedbackForm';

export const useFeedbackRequest = (trainerId: string) => {
  const dispatch = useAppDispatch();
  const oneAtATime = useOneAtATime('Feedback');
  const showRequestSent = useRequestSent();
  const holdFile = useFileHolder();
  const phone = useAppSelector(getUserPhone) ?? '';
  const email = useAppSelector(getUserEmail) ?? '';
  const form = useBookForm<FeedbackValues>(
    () => ({
      date: earliestDeadline(),
      videoUrl: '',
      videoFile: null,
      message: '',
      phone,
      email,
      horseId: undefined,
    }),
    feedbackSchema,
  );

  const send = async (values: FeedbackValues) => {
    const request = {
      trainerId,
      // The form may have been open for long.
      date: clampDate(values.date, earliestDeadline()).toISOString(),
      type: ActivityType.FEEDBACK,
      riderMessage: values.message,
      riderPhone: values.phone.trim(),
      riderEmail: values.email,
      horseId: values.horseId ?? null,
    };
    if (values.videoFile) {
      dispatch(uploadVideo({ ...request, video: values.videoFile }));
      return;
    }
    const isSamePerson = TokenStore.rememberSignIn();
    try {
      await dispatch(activities({ ...request, video: values.videoUrl }));
    } catch {
      // The slice holds the failure, and the screen shows it.
      return;
    }
    if (!isSamePerson()) return;
    dispatch(invalidateActivities());
    await showRequestSent();
  };

  const pickVideo = async () => {
    if (!(await photoPermissions.ensureReadPermissionIsGranted())) return;
    const [video] = (await imagePicker.library({ mediaType: 'video' })).assets ?? [];
    if (!video) return;
    holdFile(video.uri);
    form.setValue('videoFile', video);
  };

  return { form, pickVideo: () => oneAtATime(pickVideo), submit: () => oneAtATime(() => form.submit(send)) };
};
