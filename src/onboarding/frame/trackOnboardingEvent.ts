import { logTrace } from '@/core/log';
import { attribution } from '@/platform/attribution';

/** The attribution service drops longer names. */
const LONGEST_NAME = 100;

/** Counts a step of the onboarding. `data` goes to the log only. */
export const trackOnboardingEvent = (eventName: string, data: unknown = null): void => {
  const name = `OnboardingEvent_2_${eventName}`;
  if (name.length > LONGEST_NAME) throw new Error("Provide shorter eventName, otherwise AppsFlyer won't log it.");
  attribution.logEvent(name);
  logTrace('OnboardingEvent_2', eventName, data);
};
