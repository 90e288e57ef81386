import { type DayKey, formatShortDay, upperFirstLetter } from '@/core/format';

export const dayAsBackText = (day: DayKey) => upperFirstLetter(formatShortDay(day));
