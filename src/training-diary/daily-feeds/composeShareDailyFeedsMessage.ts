import type { DailyFeed } from '@/core/api';
import { dateToYyyyMmDd } from '@/core/format';
import { t } from '@/core/i18n';
import { formatTimeString, linesOf } from './dailyFeed';

const TEXTS = 'TrainingDiary.HORSE_DATA.DAILY_FEED_TAB';

const describeMeal = (meal: DailyFeed) => [
  '',
  `${meal.name ?? ''}, ${formatTimeString(meal.time)}`,
  ...linesOf(meal).map(({ name, amount }) => `${name ?? ''}, ${amount ?? ''}`),
];

export const composeShareDailyFeedsMessage = (horseName: string | null | undefined, meals: DailyFeed[] | null) =>
  [
    t(`${TEXTS}.FEED_HORSE_NAME_TEMPLATE`, { horseName: horseName ?? '' }),
    ...(meals ?? []).filter(({ id }) => id).flatMap(describeMeal),
    '',
    '',
    t(`${TEXTS}.POWERED_BY_TOVANIK_TEMPLATE`, { currentDate: dateToYyyyMmDd(new Date()) }),
  ].join('\n');
