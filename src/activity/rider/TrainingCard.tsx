/*
 * Draws a training as a card for the rider in one of two layouts: open, with everything in view,
 * or declined, with the details folded away. Both layouts take their buttons from the same place.
 * There riderOperations says what the activity allows, BUTTONS says how each operation looks, and
 * the handlers from the list say what a press does.
 */
import { memo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Collapsible } from '@/components/collapsible/Collapsible';
import { radius, space, text } from '@/components/design';
import { type ActivityRecord, ActivityStatus } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { ActivityMessages } from '../ActivityMessages';
import { ChatButton } from '../ChatButton';
import { ActivityCardTimeAndDuration } from '../cards/ActivityCardTimeAndDuration';
import { type CardButton, CardButtons } from '../cards/CardButtons';
import { CardFrame, cardLayout } from '../cards/CardFrame';
import { DateColumn } from '../cards/DateColumn';
import { EditTrainingButton, formatStartTime } from '../EditTrainingButton';
import { Horse } from '../Horse';
import type { CardProps } from '../lists/BaseActivityScreen';
import { type RiderOperation, riderOperations } from '../offeredOperations';
import { TypeAndStatus } from '../TypeAndStatus';
import { ActivityCardTrainerInfo } from './ActivityCardTrainerInfo';

/**
 * The Record type demands an entry for each operation, so a new RiderOperation doesn't compile
 * until it has a text here.
 */
const BUTTONS: Record<RiderOperation, CardButton> = {
  decline: { text: 'Activity.REFUSE' },
  accept: { text: 'Activity.ACCEPT', isPrimary: true },
  cancel: { text: 'Activity.CANCEL' },
  start: { text: 'Activity.START_PASSPORT', isPrimary: true },
  remove: { text: 'Activity.REMOVE', isPrimary: true },
};

type Props = CardProps & {
  /** An operation that the list doesn't handle gets no button. */
  handlers: Partial<Record<RiderOperation, (activity: ActivityRecord) => void>>;
};

/**
 * memo compares props shallowly: a list that passes a new handlers object on every render makes
 * all its cards redraw.
 */
export const TrainingCard = memo(function TrainingCard(props: Props) {
  const { id, status } = props.activity;
  // The key ties the fold to the activity: when the list reuses this card for another id,
  // DeclinedTraining mounts afresh and starts folded. OpenTraining has no state of its own to
  // reset.
  return status === ActivityStatus.DECLINED ? <DeclinedTraining key={id} {...props} /> : <OpenTraining {...props} />;
});

const OpenTraining = ({ activity, isUnreadMessages, handlers }: Props) => {
  const { status, isReversedBooking, date, duration, trainerId, riderId } = activity;
  // A pending training shows its messages only as a reversed booking. PENDING with
  // isReversedBooking false shows none, while ACCEPTED shows them either way.
  const showsMessages = status === ActivityStatus.ACCEPTED || (status === ActivityStatus.PENDING && isReversedBooking);
  return (
    <CardFrame>
      <View style={cardLayout.row}>
        <DateColumn date={date} />
        <ActivityCardTrainerInfo {...activity} />
        <TypeAndStatus activity={activity} showStatus style={cardLayout.stickers} />
      </View>
      <View style={cardLayout.row}>
        <ActivityCardTimeAndDuration time={formatStartTime(date)} duration={duration} />
        <ChatButton trainerId={trainerId} riderId={riderId} isUnreadMessages={isUnreadMessages} />
        <EditTrainingButton activity={activity} />
      </View>
      {showsMessages && <ActivityMessages activity={activity} />}
      <Horse name={activity.horseName} photo={activity.horsePhotoAltSizes} />
      <Buttons activity={activity} handlers={handlers} />
    </CardFrame>
  );
};

/**
 * Date, time and status stay in view, as does the chat button at the foot. Trainer, messages,
 * horse and buttons are inside the fold, so the rider has to open it before an operation such as
 * remove can be reached.
 */
const DeclinedTraining = ({ activity, isUnreadMessages, handlers }: Props) => {
  const { date, duration, trainerId, riderId } = activity;
  // Held by the card alone: it is lost when the card unmounts, and the card is folded again when
  // it comes back.
  const [collapsed, setCollapsed] = useState(true);
  return (
    <CardFrame>
      <View style={cardLayout.row}>
        <DateColumn date={date} />
        <ActivityCardTimeAndDuration time={formatStartTime(date)} duration={duration} />
        <TypeAndStatus activity={activity} showStatus style={cardLayout.stickers} />
      </View>
      <View>
        <Collapsible collapsed={collapsed} style={styles.details}>
          <View style={cardLayout.row}>
            <ActivityCardTrainerInfo {...activity} />
          </View>
          <ActivityMessages activity={activity} showAll />
          <Horse name={activity.horseName} photo={activity.horsePhotoAltSizes} />
          <Buttons activity={activity} handlers={handlers} />
        </Collapsible>
        <View style={styles.foot}>
          <ChatButton trainerId={trainerId} riderId={riderId} isUnreadMessages={isUnreadMessages} />
          <Touchable
            aria-expanded={!collapsed}
            hitSlop={12}
            onPress={() => setCollapsed(!collapsed)}
            style={styles.more}
          >
            <Text style={styles.moreText}>{t('Activity.MORE_INFO')}</Text>
          </Touchable>
        </View>
      </View>
    </CardFrame>
  );
};

/**
 * Keeps the order that riderOperations gives. If that is decline, accept, the card gets
 * Activity.REFUSE first and then Activity.ACCEPT as the primary button.
 */
const Buttons = ({ activity, handlers }: Props) => (
  <CardButtons
    buttons={riderOperations(activity).map((operation) => {
      const handler = handlers[operation];
      // A missing handler is passed on as undefined instead of being wrapped, so that CardButtons
      // can tell there is nothing to run. Wrapped regardless, it would look like a working button
      // and throw when pressed.
      return { ...BUTTONS[operation], onPress: handler && (() => handler(activity)) };
    })}
  />
);

/**
 * The more button may be only 20 high. Its hitSlop of 12 above and below brings the height that
 * takes touches to 44, as far as the parent leaves room.
 */
const styles = StyleSheet.create({
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  details: { gap: space.medium, paddingBottom: space.medium },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '40%',
    minHeight: 20,
    borderRadius: radius.pill,
    backgroundColor: colors.softGreen,
  },
  moreText: { ...text.caption, fontFamily: font.BOLD, color: colors.deepGreen },
});
