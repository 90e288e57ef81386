/** A window whose connection hangs, or that the system has put to sleep, would keep the others waiting for ever. */
const PATIENCE = 10_000;

/** Gives the operation that lets the next window in. */
const waitForTurn = (name: string) =>
  new Promise<() => void>((enter) => {
    const patience = new AbortController();
    setTimeout(() => patience.abort(), PATIENCE);
    navigator.locks
      .request(name, { signal: patience.signal }, () => new Promise<void>((leave) => enter(leave)))
      .catch(() => enter(() => undefined));
  });

export const inOneWindow = async <Result>(name: string, job: () => Promise<Result>) => {
  // A browser keeps locks on secure pages alone.
  if (!('locks' in navigator)) return job();
  const leave = await waitForTurn(name);
  try {
    return await job();
  } finally {
    leave();
  }
};
