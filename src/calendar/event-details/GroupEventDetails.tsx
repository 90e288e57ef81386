import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BtnSecondary } from '@/components/buttons/BtnSecondary';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import { Avatar } from '@/components/images/Avatar';
import { ErrorScreen } from '@/components/screen-states/ErrorScreen';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import type { ActivityRecord, ActivityStatus, SlotStatus } from '@/core/api';
import { getUtcDateTime } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { getSelectedDate } from '@/state/calendar';
import { getStore } from '@/state/getStore';
import { dayAsBackText } from '../dayAsBackText';
import { SlotStatusBadge } from '../StatusBadge';
import { DetailsPage } from './DetailsPage';
import { LessonRows } from './LessonRows';
import { useGroupEvents } from './useGroupEvents';

/** A group lesson of the trainer's calendar, with all who have booked it. */
export default function GroupEventDetails({ navigation, route }: ScreenProps<'GroupEventDetails'>) {
  const { startTime, timeSlotId, routeName } = route.params;
  // The day from which it was opened: a calendar in another tab may select another one.
  const [day] = useState(() => getSelectedDate(getStore().getState()));
  const { events, hasFailed, load } = useGroupEvents(getUtcDateTime(day, startTime));
  if (hasFailed) return <ErrorScreen onTryAgain={load} />;
  if (!events) return <LoadingScreen size="large" />;
  const [first] = events;
  if (!first) return <ErrorScreen errorMessage={t('TrainingDiary.EVENT_DOES_NOT_EXIST')} />;

  const open = ({ id, type, isReversedBooking }: ActivityRecord) =>
    navigation.navigate('EventDetails', { id, trainingType: type, routeName: dayAsBackText(day), isReversedBooking });
  const slotButton = timeSlotId && (
    <BtnSecondary
      text={t('Calendar.VIEW_TIME_SLOT')}
      onPress={() => navigation.push('TimeSlotDetails', { id: timeSlotId, routeName })}
      style={styles.slotButton}
    />
  );
  return (
    <DetailsPage buttons={slotButton}>
      <Heading title={t('Calendar.GROUP_TRAINING_LABEL')} />
      <LessonRows lesson={first} />
      <Heading title={t('Calendar.STUDENTS_LABEL')} />
      {events.map((booking) => (
        <Participant key={booking.id} booking={booking} onPress={() => open(booking)} />
      ))}
    </DetailsPage>
  );
}

const Heading = ({ title }: { title: string }) => (
  <View style={[styles.divided, styles.heading]}>
    <Text accessibilityRole="header" style={text.subtitle}>
      {title}
    </Text>
  </View>
);

const badgeOf: Partial<Record<ActivityStatus, SlotStatus>> = { pending: 'Pending', accepted: 'Booked' };

const Participant = ({ booking, onPress }: { booking: ActivityRecord; onPress(): void }) => (
  <Touchable onPress={onPress} style={[styles.divided, styles.participant]}>
    <Avatar avatar={booking.riderPhoto} avatarImageStyle={styles.photo} />
    <View style={styles.about}>
      <View style={styles.nameLine}>
        <Text numberOfLines={1} style={styles.name}>
          {booking.riderName}
        </Text>
        <SlotStatusBadge status={badgeOf[booking.status]} />
      </View>
      {!!booking.riderMessage && <Text style={text.label}>{booking.riderMessage}</Text>}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  divided: { borderBottomWidth: 1, borderBottomColor: colors.mintGreen },
  heading: { paddingTop: space.xLarge, paddingBottom: space.medium },
  participant: { flexDirection: 'row', alignItems: 'center', gap: space.medium, paddingVertical: space.medium },
  photo: { width: 40, height: 40 },
  about: { flex: 1, gap: 2 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: space.small },
  name: { ...text.body, flex: 1, fontFamily: font.BOLD },
  slotButton: { borderColor: colors.tovanikGreen },
});
