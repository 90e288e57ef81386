import { runInThisContext } from 'node:vm';

/** Until the test ends. Its own `process.env` is a copy, and only the real one moves the clock to another zone. */
export const setTimeZone = (name: string): void => {
  runInThisContext('(name) => { process.env.TZ = name; }')(name);
};

// The real one outlasts the file: the next that this process runs would find itself in another zone.
const ownZone = Intl.DateTimeFormat().resolvedOptions().timeZone;
afterEach(() => setTimeZone(ownZone));
