import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { clampDate } from '@/components/dates/dateValue';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useOneAtATime } from '@/components/hooks';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { useFileHolder } from '@/components/hooks/useFileHolder';
import { type OnWrong, useForm } from '@/components/inputs/form';
import { photoPermissions } from '@/components/photos';
import { ActivityType } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { imagePicker } from '@/platform/image-picker';
import { invalidateActivities } from '@/state/activities';
import { activities, getFeedbackRequest, uploadVideo } from '@/state/feedback';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getUserEmail, getUserPhone } from '@/state/profile';
import { useRequestSent } from '../useRequestSent';
import { earliestDeadline, type FeedbackValues, feedbackSchema } from './feedbackForm';

export const useFeedbackRequest = (trainerId: string) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { withAnotherTry } = useAnotherTry('sending', navigation.isFocused);
  const oneAtATime = useOneAtATime('Feedback');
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

  // The slice may still hold the failure of an earlier form.
  const [wasSent, setSent] = useState(false);
  const failure = useAppSelector((state) => getFeedbackRequest(state).error);

  // An upload may end while another tab is in front: the filled form must not wait there to be sent again.
  const hasUploaded = useRef(false);
  const isSettled = useAppSelector((state) => !getFeedbackRequest(state).loading && !getFeedbackRequest(state).error);
  const close = useCloseScreen();
  const closeBehind = useEffectEvent(() => {
    if (hasUploaded.current && !navigation.isFocused()) close();
  });
  useEffect(() => {
    if (isSettled) closeBehind();
  }, [isSettled]);

  const send = async (values: FeedbackValues) => {
    setSent(true);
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
      hasUploaded.current = true;
      dispatch(uploadVideo({ ...request, video: values.videoFile }));
      return;
    }
    const isSamePerson = TokenStore.rememberSignIn();
    try {
      await withAnotherTry(() => dispatch(activities({ ...request, video: values.videoUrl })));
    } catch {
      // The slice holds the failure, and the screen shows it.
      return;
    }
    if (!isSamePerson()) return;
    dispatch(invalidateActivities());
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
    error: wasSent ? failure : null,
    isPicking,
    pickVideo: () => oneAtATime(pickVideo),
    submit: (onWrong: OnWrong) => form.submit(send, onWrong),
  };
};
