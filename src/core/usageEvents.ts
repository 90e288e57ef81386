import { analytics } from '@/platform/analytics';
import { attribution } from '@/platform/attribution';
import { createLogger, logTrace } from './log';

const LONGEST_NAME = 66;
/** The analytics service drops longer ones. */
const LONGEST_ANALYTICS_NAME = 40;

const STANDARD_PROPERTIES = { design: 1 };

const logger = createLogger('DiaryEvent');

const refuseEmpty = (name: string) => {
  if (!name) throw new Error('Invalid tracking event name was passed.');
};

const sendToAnalytics = (name: string, properties?: Record<string, unknown>) => {
  if (name.length <= LONGEST_ANALYTICS_NAME) analytics.logEvent(name, properties);
};

const track = (name: string, properties?: Record<string, unknown>) => {
  refuseEmpty(name);
  if (name.length > LONGEST_NAME) throw new Error('Event name exceeded the allowed chars limit.');
  attribution.logEvent(name);
  logger.trace(name, properties ?? {});
  sendToAnalytics(name, properties);
};

export const trackDiaryEvent = (name: string, properties: Record<string, unknown> = {}) =>
  track(name, { ...STANDARD_PROPERTIES, ...properties });

export const trackGpsEvent = (name: string) => track(name);

export const trackSimpleEvent = (name: string, tag?: string) => {
  refuseEmpty(name);
  if (tag) logTrace(tag, name);
  attribution.logEvent(name);
  sendToAnalytics(name);
};

/** Counts a step of the ride analysis. `data` goes to the log only. */
export const trackMarnfeldEvent = (name: string, data: unknown = null) => {
  analytics.logEvent(`ai_${name}`);
  logTrace('MarnfeldEvent', name, data);
};
