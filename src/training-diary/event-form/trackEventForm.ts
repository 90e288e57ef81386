import { trackDiaryEvent } from '@/core/usageEvents';

/** The usage events of the event form and its screens are named after the kind of event that is shown. */
export const trackEventForm = (isLoggedEvent: boolean, name: string, properties?: Record<string, unknown>) =>
  trackDiaryEvent(`d_horse_${isLoggedEvent ? 'log' : 'plan'}_${name}`, properties);
