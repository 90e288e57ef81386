const THROTTLE_CANCELED = 'THROTTLE_CANCELED';

export const isThrottleCanceled = (error: unknown) => error instanceof Error && error.message === THROTTLE_CANCELED;

/** One call runs at a time. Of those that waited for it only the newest runs; the others fail. */
export const createQueueRejectingThrottledRequests = () => {
  let running: Promise<unknown> | undefined;
  let newest: unknown[] | undefined;

  return <Args extends unknown[], Result>(run: (...args: Args) => Promise<Result>) =>
    async (...args: Args): Promise<Result> => {
      newest = args;
      if (running) await running;
      if (newest !== args) throw new Error(THROTTLE_CANCELED);
      const call = run(...args).finally(() => {
        running = undefined;
      });
      running = call;
      return call;
    };
};
