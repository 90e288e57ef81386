import { lazy, Suspense } from 'react';
import { getAchievementToNotifyAbout } from '@/state/achievements/achievementNotification';
import { useAppSelector } from '@/state/hooks';
import { loadUntilItComes } from './loadUntilItComes';

const AchievementNotification = lazy(() => loadUntilItComes(() => import('@/achievements/AchievementNotification')));

/** Its code comes with the first achievement that there is to announce. */
export const AchievementPopup = () =>
  useAppSelector(getAchievementToNotifyAbout) ? (
    <Suspense>
      <AchievementNotification />
    </Suspense>
  ) : null;
