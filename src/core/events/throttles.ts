type Throttled<Args extends unknown[]> = ((...args: Args) => void) & {
  /** Drops what still waits; the next call begins afresh. */
  cancel(): void;
};

type Timer = ReturnType<typeof setTimeout>;

/** The first call runs at once; those of the next `wait` milliseconds fold into one run at their end. */
export const throttle = <Args extends unknown[]>(callback: (...args: Args) => void, wait: number): Throttled<Args> => {
  let timer: Timer | undefined;
  let latest: Args | undefined;

  const endWindow = () => {
    timer = undefined;
    if (!latest) return;
    const args = latest;
    latest = undefined;
    timer = setTimeout(endWindow, wait);
    callback(...args);
  };

  const throttled = (...args: Args) => {
    if (timer !== undefined) {
      latest = args;
      return;
    }
    timer = setTimeout(endWindow, wait);
    callback(...args);
  };

  const cancel = () => {
    clearTimeout(timer);
    timer = undefined;
    latest = undefined;
  };
  return Object.assign(throttled, { cancel });
};

/** Runs once, with the last arguments, when `wait` milliseconds have passed without a call. */
export const debounce = <Args extends unknown[]>(callback: (...args: Args) => void, wait: number): Throttled<Args> => {
  let timer: Timer | undefined;
  const cancel = () => clearTimeout(timer);
  const debounced = (...args: Args) => {
    cancel();
    timer = setTimeout(() => callback(...args), wait);
  };
  return Object.assign(debounced, { cancel });
};

/** Nothing runs at once: all calls within `wait` milliseconds of the first go to `act` together when they have passed. */
export const createCallCollector = <Args extends unknown[]>() => {
  let calls: Args[] = [];
  let timer: Timer | undefined;
  return {
    /** Of the calls that are collected together, only the first one's `act` runs. */
    add: (args: Args, wait: number, act: (calls: Args[]) => void) => {
      calls.push(args);
      timer ??= setTimeout(() => {
        const collected = calls;
        calls = [];
        timer = undefined;
        act(collected);
      }, wait);
    },
    cancel: () => {
      clearTimeout(timer);
      timer = undefined;
      calls = [];
    },
  };
};
