import { useEffect } from 'react';
import { usePortraitOrientation } from '@/components/hooks';
import { TableStack } from '@/navigator';
import { MeasureTextsProvider, trackOnboardingEvent } from './frame';
import { onboardingRoutes } from './onboardingRoutes';

export default function OnboardingRiderFlow() {
  usePortraitOrientation();
  useEffect(() => {
    trackOnboardingEvent('load');
    return () => trackOnboardingEvent('quit');
  }, []);
  return (
    <MeasureTextsProvider>
      <TableStack table={onboardingRoutes} />
    </MeasureTextsProvider>
  );
}
