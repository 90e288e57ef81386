import type { TrainingTypeFilter } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { getTotalWeekly, getTotalWeeklyState } from '@/state/dashboard';
import { useAppSelector } from '@/state/hooks';
import { DonutFailure, DonutLoader, DonutSummary } from '../DonutSummary';
import { TrendArrow } from '../TrendArrow';
import { countsVideos, formatBooked, formatBookedWithUnit } from './bookedTexts';

type Props = { activeType: TrainingTypeFilter; onTryAgain(): void };

/** Booked against free time in the week on show. */
export const BookedSessionsChart = ({ activeType, onTryAgain }: Props) => {
  const totalWeekly = useAppSelector(getTotalWeekly);
  const isLoading = useAppSelector(getTotalWeeklyState);
  if (isLoading) return <DonutLoader />;
  const wasAsked = isLoading !== undefined;
  if (wasAsked && !totalWeekly) return <DonutFailure onTryAgain={onTryAgain} />;

  const { booked = 0, available = 0, total = 0, totalLastWeek = 0 } = totalWeekly ?? {};
  const difference = formatBookedWithUnit(booked - totalLastWeek, activeType);
  const message = countsVideos(activeType) ? difference : `${difference} ${t('PremiumCRM.BOOKED_VS_LAST_WEEK')}`;
  const shares = [
    { name: t('PremiumCRM.CHART_TYPE.booked'), color: colors.softOrange, value: booked },
    { name: t('PremiumCRM.CHART_TYPE.available'), color: colors.empty, value: available },
  ];
  return (
    <DonutSummary
      headline={formatBookedWithUnit(booked, activeType)}
      trend={<TrendArrow current={booked} previous={totalLastWeek} message={message} />}
      total={total}
      shares={shares.map((share) => ({ ...share, shownValue: formatBooked(share.value, activeType) }))}
    />
  );
};
