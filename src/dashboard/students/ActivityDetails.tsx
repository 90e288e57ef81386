import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ActivityCard } from '@/activity/ActivityCard';
import { ActivityDialogs } from '@/activity/ActivityDialogs';
import { BookingService } from '@/activity/BookingService';
import { useBookingNews } from '@/activity/useBookingNews';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import { useFreeBottom } from '@/components/hooks/useFreeBottom';
import { ErrorScreen } from '@/components/screen-states/ErrorScreen';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import {
  getActivityDetails,
  getActivityDetailsError,
  getActivityDetailsLoading,
  isActivityGone,
  loadActivityDetails,
  refreshActivityDetails,
} from '@/state/activities';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { dashboardStyles } from '../dashboardStyles';
import { useLoad } from '../useLoad';

type Props = ScreenProps<'ActivityDetails'>;

export default function ActivityDetails(props: Props) {
  return <Details key={props.route.params.id} {...props} />;
}

const Details = (props: Props) => {
  const { activity, isGone, hasFailed, reload, refresh } = useActivityDetails(props);
  const freeBottom = useFreeBottom();
  if (isGone) return <ErrorScreen errorMessage={t('TrainingDiary.EVENT_DOES_NOT_EXIST')} />;
  if (hasFailed) return <ErrorScreen onTryAgain={reload} />;
  if (!activity) return <LoadingScreen size="large" containerStyle={dashboardStyles.screen} />;
  return (
    <ScrollView
      style={dashboardStyles.screen}
      contentContainerStyle={[styles.content, { paddingBottom: MARGIN + freeBottom }]}
    >
      <ActivityCard activity={activity} onRemovalSettled={refresh} />
      <ActivityDialogs />
    </ScrollView>
  );
};

const useActivityDetails = ({ navigation, route }: Props) => {
  const { type, id, afterDecline } = route.params;
  const load = useLoad();
  const dispatch = useAppDispatch();
  const held = useAppSelector(getActivityDetails);
  const isLoading = useAppSelector(getActivityDetailsLoading);
  const error = useAppSelector(getActivityDetailsError);
  const wasRemoved = useAppSelector(isActivityGone);
  // Until then the store tells of an earlier visit.
  const [hasAsked, setHasAsked] = useState(false);

  const reload = () => {
    load(loadActivityDetails(type, id));
    setHasAsked(true);
  };
  const refresh = () => {
    reload();
    afterDecline?.();
  };
  // Meanwhile the booking may have been moved, invoiced or answered, and another tab may have loaded its own.
  useFocusBlur(() => (hasAsked ? refresh() : reload()));

  const onOperationComplete = useEffectEvent(() => {
    if (!navigation.isFocused()) return;
    afterDecline?.();
    navigation.goBack();
  });
  useEffect(() => BookingService.addOperationCompleteListener(() => onOperationComplete()), []);

  const isAnswered = hasAsked && !isLoading;
  const isGone = isAnswered && wasRemoved;
  const onGone = useEffectEvent(() => afterDecline?.());
  useEffect(() => {
    // The list that led here still shows it.
    if (isGone) onGone();
  }, [isGone]);

  const activity = isAnswered && held?.id === id ? held : null;
  useBookingNews({
    navigation,
    isShown: activity !== null,
    refresh: () => dispatch(refreshActivityDetails(type, id)),
    reload,
    logFailure: logUnhandled('Dashboard'),
  });
  return { activity, isGone, hasFailed: isAnswered && !!error, reload, refresh };
};

const MARGIN = 20;

const styles = StyleSheet.create({ content: { paddingTop: MARGIN, paddingHorizontal: '5%' } });
