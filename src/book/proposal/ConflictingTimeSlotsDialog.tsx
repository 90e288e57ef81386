import { FlatList, StyleSheet } from 'react-native';
import { ConflictActivities } from '@/calendar/ConflictActivities';
import { DayCardView } from '@/calendar/DayCardView';
import { TimelineRow } from '@/calendar/TimelineRow';
import { space } from '@/components/design';
import { CancelDialog, Dialog } from '@/components/dialogs';
import { DialogButton, DialogButtons } from '@/components/dialogs/DialogButton';
import type { CalendarTimeSlot, SlotStatus } from '@/core/api';
import { BLOCKED_STATE, BOOKED_STATE, EMPTY_STATE, PENDING_STATE } from '@/core/calendarConstants';
import { formatShortDay, formatTimeMoment, getLocalTime } from '@/core/format';
import { t } from '@/core/i18n';
import { getTrainingTypeNameOrRaw } from '@/state/activities';

type Props = {
  events: CalendarTimeSlot[] | null;
  isResolvable: boolean;
  /** Whether the proposal may take the place of the time slots. */
  onResolve(isAgreed: boolean): void;
};

export const ConflictingTimeSlotsDialog = ({ events, isResolvable, onResolve }: Props) => (
  <CancelDialog onCancel={() => onResolve(false)}>
    <Dialog.Title text={t('Book.PROPOSAL_TIME_SLOT_CONFLICT')} />
    <Dialog.Message text={t(isResolvable ? 'Book.PROPOSAL_RESOLVABLE_CONFLICT' : 'Book.TIME_SLOT_CONFLICT')} />
    <Conflicts events={events ?? []} />
    <DialogButtons>
      <DialogButton
        look={isResolvable ? 'outlined' : 'filled'}
        text={t('General.CANCEL')}
        onPress={() => onResolve(false)}
      />
      {isResolvable && <DialogButton text={t('General.OK')} onPress={() => onResolve(true)} />}
    </DialogButtons>
  </CancelDialog>
);

/** Bookings in the way matter more than time slots, and are listed alone. */
const Conflicts = ({ events }: { events: CalendarTimeSlot[] }) => {
  const having = (...statuses: SlotStatus[]) => events.filter(({ slotStatus }) => statuses.includes(slotStatus));
  const booked = having(PENDING_STATE, BOOKED_STATE);
  const free = having(EMPTY_STATE, BLOCKED_STATE);
  if (booked.length > 0) return <ConflictActivities data={booked} style={styles.booked} />;
  if (free.length === 0) return null;
  return (
    <FlatList
      data={free}
      keyExtractor={({ id, date, startTime }) => `${id} ${date} ${startTime}`}
      renderItem={({ item }) => <ConflictingTimeSlot conflictingEvent={item} />}
      style={styles.free}
      contentContainerStyle={styles.roomForShadows}
    />
  );
};

const ConflictingTimeSlot = ({ conflictingEvent: entry }: { conflictingEvent: CalendarTimeSlot }) => {
  // The day too is the local one: around midnight it is not the day in UTC.
  const start = getLocalTime(entry.date, entry.startTime);
  return (
    <TimelineRow
      time={start && `${formatShortDay(start)} (${start.format('ddd')}), ${formatTimeMoment(start)}`}
      minutes={entry.slotDuration}
    >
      <DayCardView
        slotType={getTrainingTypeNameOrRaw(entry.trainingTypes[0])}
        slotStatus={entry.slotStatus}
        participantType={entry.participantType}
        participants={entry.participants}
        maxParticipant={entry.maxParticipant}
        riderName={entry.riderName}
        geo={entry.location}
        freeText={entry.message}
      />
    </TimelineRow>
  );
};

const LIST_HEIGHT = 250;

const styles = StyleSheet.create({
  booked: { height: LIST_HEIGHT, flexGrow: 0, marginTop: space.large },
  free: { maxHeight: LIST_HEIGHT, flexGrow: 0, marginTop: space.large },
  roomForShadows: { paddingRight: space.small },
});
