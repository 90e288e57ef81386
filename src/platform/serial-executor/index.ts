type SerialExecutor = <Result>(job: () => Result | Promise<Result>) => Promise<Result>;

/** Runs jobs strictly one after another, in the order of the calls; an idle runner starts the job at once. */
export const createSerialExecutor = (): SerialExecutor => {
  const waiting: (() => void)[] = [];
  let isBusy = false;

  return async (job) => {
    if (isBusy) await new Promise<void>((wake) => waiting.push(wake));
    isBusy = true;
    try {
      return await job();
    } finally {
      const wakeNext = waiting.shift();
      // The runner stays busy until the woken job goes on, or a new call could slip in before it.
      if (wakeNext) wakeNext();
      else isBusy = false;
    }
  };
};
