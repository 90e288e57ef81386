import {
  createOpenTokSession,
  type FailedConnectionMetrics,
  getOpenTokToken,
  logFailedConnectionQualityTestMetrics,
} from '@/core/api';
import { apiRequest } from '@/core/store';
import { device } from '@/platform/device';

const typesOf = (name: string) => [`streaming-quality/${name}`, `streaming-quality/${name}/SUCCESS`];

export const createSession = () => apiRequest(typesOf('CREATE_SESSION'), createOpenTokSession);

export const getPublishToken = (sessionId: string) =>
  apiRequest(typesOf('GET_PUBLISH_TOKEN'), () => getOpenTokToken(sessionId));

export const sendFailedConnectionQualityTestMetrics = (metrics: Omit<FailedConnectionMetrics, 'platform'>) =>
  apiRequest([], () => logFailedConnectionQualityTestMetrics({ platform: device.os, ...metrics }));
