export type LogEvent = {
  /** 1 trace, 2 information, 3 warning, 4 error, 5 critical. */
  logLevel: number;
  tag: string;
  logDate: string;
  message: string;
  data: string | null;
};

/** The lowest level that the server wants, by tag; "*" stands for all other tags. */
export type LogLevelTable = Record<string, number>;
