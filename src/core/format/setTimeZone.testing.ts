import { runInThisContext } from 'node:vm';

/** For tests. Their own `process.env` is a copy, and only the real one moves the clock to another zone. */
export const setTimeZone = (name: string): void => {
  runInThisContext('(name) => { process.env.TZ = name; }')(name);
};
