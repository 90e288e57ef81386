import { useMemo } from 'react';
import { CalendarMonthWeek } from '@/components/dates/CalendarMonthWeek';
import type { DayKey } from '@/core/format';
import { getCalendarLoading, getDottedDays, isCalendarAwaited } from '@/state/calendar';
import { useAppSelector } from '@/state/hooks';

type Props = { isWeek: boolean; selectedDate: DayKey; minDate: DayKey | null; onSelect(day: DayKey): void };

export const ActivityCalendar = ({ isWeek, selectedDate, minDate, onSelect }: Props) => {
  const dottedDays = useAppSelector(getDottedDays);
  const isLoading = useAppSelector((state) => getCalendarLoading(state) || isCalendarAwaited(state));
  const markedDates = useMemo(
    () => ({ ...dottedDays, [selectedDate]: { ...dottedDays[selectedDate], selected: true } }),
    [dottedDays, selectedDate],
  );
  return (
    <CalendarMonthWeek
      isWeek={isWeek}
      visibleDate={selectedDate}
      markedDates={markedDates}
      minDate={minDate}
      isLoading={isLoading}
      onDayPress={onSelect}
      onVisibleDateChange={onSelect}
    />
  );
};
