import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { clampDate } from '@/components/dates/dateValue';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useOneAtATime } from '@/components/hooks';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFileHolder } from '@/components/hooks/useFileHolder';
import { type OnWrong, useForm } from '@/components/inputs/form';
import { photoPermissions } from '@/components/photos';
import { ActivityType, failureText } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { logWarn } from '@/core/log';
import { imagePicker } from '@/platform/image-picker';
import { invalidateActivities } from '@/state/activities';
import { activities, uploadVideo } from '@/state/feedback';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getUserEmail, getUserPhone } from '@/state/profile';
import { useRequestSent } from '../useRequestSent';
import { earliestDeadline, type FeedbackValues, feedbackSchema } from './feedbackForm';

const TAG = 'Feedback';

export const useFeedbackRequest = (trainerId: string) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { withAnotherTry } = useAnotherTry('sending', navigation.isFocused);
  const oneAtATime = useOneAtATime(TAG);
  const close = useCloseScreen();
  const showRequestSent = useRequestSent();
  const holdFile = useFileHolder();
  const phone = useAppSelector(getUserPhone) ?? '';
  const email = useAppSelector(getUserEmail) ?? '';
  const form = useForm<FeedbackValues>(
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

  /** A key of the texts or a code of the server. */
  const [error, setError] = useState<string>();

  const send = async ({ videoFile: video, ...values }: FeedbackValues) => {
    if (video && !video.fileSize) {
      logWarn(TAG, 'Video size is zero bytes');
      return setError('Feedback.UPLOADED_VIDEO_IS_CORRUPT');
    }
    setError(undefined);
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
    const isSamePerson = TokenStore.rememberSignIn();
    try {
      await withAnotherTry<unknown>(() =>
        video
          ? dispatch(uploadVideo({ ...request, video }))
          : dispatch(activities({ ...request, video: values.videoUrl })),
      );
    } catch (failure) {
      return setError(failureText(failure) || (video ? 'Feedback.ERROR_MESSAGE' : 'General.SERVER_ERROR'));
    }
    if (!isSamePerson()) return;
    dispatch(invalidateActivities());
    // An upload takes minutes: by now the person may be filling in another form.
    if (video && !navigation.isFocused()) close();
    await showRequestSent();
  };

  /** An iPhone fetches and converts the video after its library has closed, for minutes if it is long. */
  const [isPicking, setPicking] = useState(false);
  const pickVideo = async () => {
    if (!(await photoPermissions.ensureReadPermissionIsGranted())) return;
    setPicking(true);
    const { assets } = await imagePicker.library({ mediaType: 'video' }).finally(() => setPicking(false));
    const [video] = assets ?? [];
    if (!video) return;
    holdFile(video.uri);
    form.setValue('videoFile', video);
  };

  return {
    form,
    error,
    isPicking,
    pickVideo: () => oneAtATime(pickVideo),
    submit: (onWrong: OnWrong) => form.submit(send, onWrong),
  };
};
