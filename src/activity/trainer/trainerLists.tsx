import { memo, type ReactElement } from 'react';
import { Btn } from '@/components/buttons/Btn';
import { Note } from '@/components/cards/Note';
import { ActivityType } from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { ActivityCard } from '../ActivityCard';
import { ActivityDialogs } from '../ActivityDialogs';
import { bookingOperations } from '../cards/bookingOperations';
import { BaseActivityScreen, type CardProps } from '../lists/BaseActivityScreen';
import type { PlaceholderProps } from '../lists/Placeholder';
import type { ListScreenProps } from '../lists/tabDefinition';
import { RequestButtons } from '../RequestButtons';
import { CalendarTimeSlotWidget } from './CalendarTimeSlotWidget';
import { Feedback } from './Feedback';
import { Training } from './Training';

const NOTHING_BOOKED: PlaceholderProps = { helloMessage: 'Activity.HELLO', message: 'Activity.HERE_WILL_BE_BOOKINGS' };

const NO_REQUESTS: PlaceholderProps = {
  helloMessage: 'Activity.HELLO_THERE',
  message: 'Activity.NO_REQUESTS_YET',
  action: { text: 'Activity.FILL_PROFILE', onPress: () => NavigationShortcuts.common.profile() },
};

const Info = ({ text }: { text: TextKey }) => <Note label={t('Calendar.INFO')} text={t(text)} />;

const OwnBookings = (props: ListScreenProps & { header: ReactElement }) => (
  <>
    <BaseActivityScreen
      {...props}
      placeholder={NOTHING_BOOKED}
      renderCard={(card) => <ActivityCard {...card} onRemovalSettled={props.onLoad} />}
    />
    <ActivityDialogs />
  </>
);

export const Upcoming = (props: ListScreenProps) => (
  <OwnBookings
    {...props}
    header={
      <>
        <CalendarTimeSlotWidget onPress={() => NavigationService.navigate('Calendar')} />
        <Info text="Activity.ALL_ACCEPTED_BOOKINGS_HERE" />
      </>
    }
  />
);

export const Proposals = (props: ListScreenProps) => (
  <OwnBookings
    {...props}
    header={
      <>
        <Btn text={t('Book.CREATE_BOOKING_PROPOSAL')} onPress={() => NavigationService.navigate('BookReversed')} />
        <Info text="Activity.ALL_BOOKING_PROPOSALS_HERE_TRAINER" />
      </>
    }
  />
);

export const Requests = (props: ListScreenProps) => (
  <BaseActivityScreen
    {...props}
    header={<Info text="Activity.ALL_BOOKING_REQUESTS_HERE_TRAINER" />}
    placeholder={NO_REQUESTS}
    renderCard={(card) => <RequestCard {...card} />}
  />
);

const RequestCard = memo(function RequestCard(card: CardProps) {
  const { activity } = card;
  const Body = activity.type === ActivityType.FEEDBACK ? Feedback : Training;
  return (
    <Body
      {...card}
      buttons={
        <RequestButtons
          onAccept={() => bookingOperations.accept(activity)}
          onDecline={() => bookingOperations.decline(activity)}
        />
      }
    />
  );
});
