import { useEffect } from 'react';
import { usePortraitOrientation } from '@/components/hooks';
import { TableStack } from '@/navigator/TableStack';
import { MeasureTextsProvider } from './frame/MeasureTextsProvider';
import { trackOnboardingEvent } from './frame/trackOnboardingEvent';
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
