import type { DayKey } from '@/core/format';

export type DayLimits = { minDate?: DayKey | null; maxDate?: DayKey | null };

export const clampDay = (day: DayKey, { minDate, maxDate }: DayLimits): DayKey => {
  if (minDate && day < minDate) return minDate;
  return maxDate && day > maxDate ? maxDate : day;
};
