import { memo } from 'react';
import { Touchable } from '@/components/buttons/Touchable';
import type { CalendarTimeSlot } from '@/core/api';
import { type DayKey, formatTimeMoment } from '@/core/format';
import { getTrainingTypeNameOrRaw } from '@/state/activities';
import { useAppSelector } from '@/state/hooks';
import { isRider as getIsRider } from '@/state/profile';
import { DayCardView, spokenCard } from '../DayCardView';
import { TimelineRow } from '../TimelineRow';
import { openTimeSlot } from './openTimeSlot';

/** A rider sees only the type that is being booked. */
export const TimeSlot = memo(function TimeSlot({ timeSlot, day }: { timeSlot: CalendarTimeSlot; day: DayKey }) {
  const isRider = useAppSelector(getIsRider);
  const chosenType = useAppSelector(({ riderBookingType }) => riderBookingType.bookingType?.bookingType);
  const { trainingTypes, startTime, slotDuration, location, message, ...facts } = timeSlot;
  const [hour = 0, minute = 0] = startTime.split(':');
  const time = formatTimeMoment({ hour, minute });
  const types = isRider ? trainingTypes.filter((type) => type === chosenType) : trainingTypes;
  const card = {
    ...facts,
    slotType: types.map(getTrainingTypeNameOrRaw).join(' / '),
    geo: location,
    freeText: message,
  };
  return (
    <TimelineRow time={time} minutes={slotDuration}>
      <Touchable accessibilityLabel={`${time}, ${spokenCard(card)}`} onPress={() => openTimeSlot(timeSlot, day)}>
        <DayCardView {...card} />
      </Touchable>
    </TimelineRow>
  );
});
