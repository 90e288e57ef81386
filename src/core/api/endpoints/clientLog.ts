import type { LogEvent } from '@/core/log';
import { getJson, post } from '../client';

/** The lowest level that the server wants, by tag; "*" stands for all other tags. */
export const getLogLevels = () => getJson<{ logLevels: Record<string, number> }>('/client-log/log-levels');

export const postLogEvents = (events: LogEvent[]) => post('/client-log', { events });
