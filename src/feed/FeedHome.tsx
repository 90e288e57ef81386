import { useEffect } from 'react';
import { logUnhandled } from '@/core/log';
import NotBuilt from '@/navigator/NotBuilt';
import { openOnboardingForNewRider } from '@/onboarding/openOnboardingForNewRider';
import { useAppSelector } from '@/state/hooks';
import { isRider } from '@/state/profile';
import { ProfileButton } from './ProfileButton';

export default function FeedHome() {
  const isRidersFeed = useAppSelector(isRider);
  useEffect(() => {
    if (isRidersFeed) openOnboardingForNewRider().catch(logUnhandled('FeedHome'));
  }, [isRidersFeed]);
  return (
    <>
      <NotBuilt />
      <ProfileButton />
    </>
  );
}
