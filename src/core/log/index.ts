export { describeFailure } from './describeFailure';
export { errorMessage } from './errorMessage';
export type { LogEvent } from './logEvent';
export {
  connectLog,
  createLogger,
  flushLogs,
  type LogConnection,
  logCritical,
  logError,
  logInfo,
  logTrace,
  logUnhandled,
  logWarn,
} from './logger';
export { redact, redactText } from './redact';
