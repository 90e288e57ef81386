import dayjs from 'dayjs';
import { type DayKey, upperFirstLetter } from '@/core/format';

export const dayAsBackText = (day: DayKey) => upperFirstLetter(dayjs(day).format('MMM DD'));
