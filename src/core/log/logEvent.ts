import { isApiFailure } from '@/core/api/types';
import { redact, redactText } from './redact';

export const LogLevel = { Trace: 1, Information: 2, Warning: 3, Error: 4, Critical: 5 } as const;
export type LogLevel = (typeof LogLevel)[keyof typeof LogLevel];

export type LogEvent = {
  logLevel: LogLevel;
  tag: string;
  logDate: string;
  message: string;
  /** JSON text. */
  data: string | null;
};

const isError = (value: object): value is Error =>
  value instanceof Error || Object.prototype.toString.call(value) === '[object Error]';

/** Of a failed request only what tells the story: neither its headers nor its body. */
const reduceError = (value: object): object => {
  if (isApiFailure(value)) {
    const { message, code, config, response } = value;
    return {
      message,
      code,
      request: `${config.method.toLowerCase()} ${config.baseURL}${config.url}`,
      responseStatus: response?.status,
      responseData: response?.data,
    };
  }
  return isError(value) ? { ...value, message: value.message, stack: value.stack } : value;
};

export const createLogEvent = (logLevel: LogLevel, tag: string, message: string, data: unknown): LogEvent => ({
  logLevel,
  tag,
  logDate: new Date().toISOString(),
  message: redactText(String(message)),
  data: data ? (JSON.stringify(redact(data, reduceError)) ?? null) : null,
});
