import { analytics } from '@/platform/analytics';
import { logTrace } from './log';

/** Counts a step of the ride analysis. `data` goes to the log only. */
export const trackMarnfeldEvent = (name: string, data: unknown = null) => {
  analytics.logEvent(`ai_${name}`);
  logTrace('MarnfeldEvent', name, data);
};
