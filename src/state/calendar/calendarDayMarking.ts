import type { CalendarMarkingType } from '@/core/api';
import { colors } from '@/core/theme';

export type DayDot = { key: string; color: string; marked: true };

export const CalendarDayMarking: Readonly<Record<CalendarMarkingType, DayDot>> = {
  PENDING: { key: 'pending', color: colors.softOrange, marked: true },
  BOOKED: { key: 'booked', color: colors.tovanikGreen, marked: true },
  EMPTY: { key: 'empty', color: colors.yellow, marked: true },
  DEADLINE: { key: 'deadline', color: colors.purpleWine, marked: true },
};
