import { useState } from 'react';
import { addMonths, type DayKey, startOfMonth } from '@/core/format';
import type { DayLimits } from './dayLimits';

/** The month shown: turned by arrows and swipes, and by `current` whenever that moves to another month. */
export const useMonthPage = (current: DayKey, { minDate, maxDate }: DayLimits) => {
  const [month, setMonth] = useState(startOfMonth(current));
  const [followed, setFollowed] = useState(current);
  if (followed !== current) {
    setFollowed(current);
    setMonth(startOfMonth(current));
  }

  // Back from outside the limits it is always allowed.
  const canTurnBack = !minDate || month > minDate;
  const canTurnForward = !maxDate || month < startOfMonth(maxDate);
  const turn = (count: 1 | -1) => {
    if (count > 0 ? canTurnForward : canTurnBack) setMonth(addMonths(month, count));
  };

  return { month, turn, canTurnBack, canTurnForward };
};
