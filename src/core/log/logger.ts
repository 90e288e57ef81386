import { createLogEvent, type LogEvent, LogLevel } from './logEvent';

type LogLevels = Record<string, number>;

export type LogConnection = {
  getLogLevels(): Promise<{ logLevels: LogLevels }>;
  postLogEvents(events: LogEvent[]): Promise<unknown>;
  /** Throws while the tokens aren't read yet. */
  getAccessToken(): string | null;
};

const FLUSH_DELAY = 10_000;
const LONGEST_QUEUE = 1000;

let connection: LogConnection | undefined;
let levels: LogLevels | undefined;
let tokenOfLevels: string | null | undefined;
let queue: LogEvent[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;
let failedSendsInARow = 0;

/** Called at start. An import would be a cycle: the client that sends the log to the server logs too. */
export const connectLog = (server: LogConnection) => {
  connection = server;
};

const endPendingFlush = () => {
  clearTimeout(timer);
  timer = undefined;
};

const loadLevels = async (server: LogConnection): Promise<LogLevels> => {
  const accessToken = server.getAccessToken();
  if (levels && accessToken === tokenOfLevels) return levels;
  levels = (await server.getLogLevels()).logLevels;
  tokenOfLevels = accessToken;
  return levels;
};

const isWanted = (event: LogEvent, table: LogLevels) => {
  const minimum = table[event.tag] || table['*'];
  return minimum !== undefined && event.logLevel >= minimum;
};

const send = async (server: LogConnection, events: LogEvent[]) => {
  try {
    await server.postLogEvents(events);
    failedSendsInARow = 0;
  } catch {
    queue = [...events, ...queue].slice(-LONGEST_QUEUE);
    failedSendsInARow += 1;
    // A refused log request makes the client log again: that alone must not start one attempt after the other.
    if (failedSendsInARow > 1) endPendingFlush();
  }
};

export const flushLogs = async (): Promise<void> => {
  let wanted: LogEvent[];
  try {
    if (!connection) throw new Error('Not connected');
    const table = await loadLevels(connection);
    wanted = queue.filter((event) => isWanted(event, table));
  } catch {
    // The events wait; the next one logged starts another attempt.
    timer = undefined;
    return;
  }
  timer = undefined;
  queue = [];
  if (wanted.length > 0) await send(connection, wanted);
};

const log = (level: LogLevel, tag: string, message: string, data?: unknown) => {
  queue.push(createLogEvent(level, tag, message, data));
  if (queue.length > LONGEST_QUEUE) queue.shift();
  timer ??= setTimeout(flushLogs, FLUSH_DELAY);
};

type LogLine = (message: string, data?: unknown) => void;
type Logger = Record<'trace' | 'info' | 'warn' | 'error' | 'critical', LogLine>;

export const createLogger = (tag: string): Logger => ({
  trace: (message, data) => log(LogLevel.Trace, tag, message, data),
  info: (message, data) => log(LogLevel.Information, tag, message, data),
  warn: (message, data) => log(LogLevel.Warning, tag, message, data),
  error: (message, data) => log(LogLevel.Error, tag, message, data),
  critical: (message, data) => log(LogLevel.Critical, tag, message, data),
});

type TaggedLogLine = (tag: string, message: string, data?: unknown) => void;

export const logTrace: TaggedLogLine = (...line) => log(LogLevel.Trace, ...line);
export const logInfo: TaggedLogLine = (...line) => log(LogLevel.Information, ...line);
export const logWarn: TaggedLogLine = (...line) => log(LogLevel.Warning, ...line);
export const logError: TaggedLogLine = (...line) => log(LogLevel.Error, ...line);
export const logCritical: TaggedLogLine = (...line) => log(LogLevel.Critical, ...line);

/** A catch handler for promises that nobody awaits. */
export const logUnhandled =
  (tag: string) =>
  (error: unknown): void =>
    logError(tag, 'Failed while nobody waited for it', { error });
