import dayjs from 'dayjs';
import type { RecordedSession } from '@/core/api';
import { formatDayTitle, upperFirstLetter } from '@/core/format';

const HOUR_SECONDS = 3600;

export const dayLabelOf = ({ createdAt }: RecordedSession) => upperFirstLetter(formatDayTitle(createdAt));

export const lengthTextOf = ({ duration }: RecordedSession) =>
  dayjs.utc(duration * 1000).format(duration < HOUR_SECONDS ? 'm:ss' : 'H:mm:ss');
