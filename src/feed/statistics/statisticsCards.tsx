import type { ReactNode } from 'react';
import { useFocusBlur } from '@/components/hooks/useFocusBlur';
import { logUnhandled } from '@/core/log';
import {
  getAchievementsStats,
  getNearestSlotsStats,
  getSessionsStats,
  getStatsError,
  getStatsLoading,
  loadUserStats,
} from '@/state/feed';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { CalendarPreview } from './CalendarPreview';
import { MyAchievements } from './MyAchievements';
import { MySessions } from './MySessions';
import { StatisticsCarousel } from './StatisticsCarousel';

export const RiderStatistics = () => {
  const sessions = useAppSelector(getSessionsStats);
  return <Statistics firstSlide={sessions && <MySessions sessionsStats={sessions} />} />;
};

export const TrainerStatistics = () => {
  const slots = useAppSelector(getNearestSlotsStats);
  return <Statistics firstSlide={(slots?.nextBooking || slots?.nextFreeSlot) && <CalendarPreview {...slots} />} />;
};

const Statistics = ({ firstSlide }: { firstSlide: ReactNode }) => {
  const dispatch = useAppDispatch();
  const achievements = useAppSelector(getAchievementsStats);
  const isLoading = useAppSelector(getStatsLoading);
  const hasFailed = useAppSelector(getStatsError);
  useFocusBlur(() => {
    dispatch(loadUserStats()).catch(logUnhandled('Statistics'));
  });

  if (isLoading) return <StatisticsCarousel.Loading />;
  if (hasFailed) return <StatisticsCarousel.Error />;
  return (
    <StatisticsCarousel>
      {firstSlide}
      {achievements && <MyAchievements achievementsStats={achievements} />}
    </StatisticsCarousel>
  );
};
