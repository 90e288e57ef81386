export { describeFailure } from './describeFailure';
export { errorMessage } from './errorMessage';
export { type LogEvent, LogLevel } from './logEvent';
export {
  connectLog,
  createLogger,
  flushLogs,
  type LogConnection,
  type Logger,
  logCritical,
  logError,
  logInfo,
  logTrace,
  logUnhandled,
  logWarn,
} from './logger';
export { redact, redactText } from './redact';
