import { createObservableValue, createSerialExecutor, debounce, throttle } from '@/core/events';

describe('an observable value', () => {
  it('tells its listeners of changes only, after it has changed', () => {
    const day = { date: 1 };
    const observable = createObservableValue(day);
    const heard: unknown[] = [];
    const stop = observable.eventEmitter.addListener((value) => heard.push([value, observable.get()]));
    observable.set(day);
    const copy = { ...day };
    observable.set(copy);
    stop();
    observable.set(day);
    expect(heard).toEqual([[copy, copy]]);
    expect(observable.get()).toBe(day);
  });

  it('reaches the listeners behind one that fails', () => {
    const observable = createObservableValue(0);
    const second = jest.fn();
    observable.eventEmitter.addListener(() => {
      throw new Error('broken listener');
    });
    observable.eventEmitter.addListener(second);
    observable.set(1);
    expect(second).toHaveBeenCalledWith(1);
  });
});

describe('the serial executor', () => {
  const createJob = (name: string, story: string[]) => {
    let finish = () => {};
    const done = new Promise<void>((resolve) => {
      finish = resolve;
    });
    const job = async () => {
      story.push(`${name} starts`);
      await done;
      story.push(`${name} ends`);
      return name;
    };
    return { job, finish };
  };

  it('starts at once when idle, never overlaps and keeps the order of the calls', async () => {
    const story: string[] = [];
    const run = createSerialExecutor();
    const [a, b, c] = ['a', 'b', 'c'].map((name) => createJob(name, story));
    if (!a || !b || !c) throw new Error('three jobs');
    const first = run(a.job);
    const second = run(b.job);
    expect(story).toEqual(['a starts']);
    c.finish();
    b.finish();
    a.finish();
    const third = first.then(() => run(c.job));
    expect(await Promise.all([first, second, third])).toEqual(['a', 'b', 'c']);
    expect(story).toEqual(['a starts', 'a ends', 'b starts', 'b ends', 'c starts', 'c ends']);
  });

  it('gives a failure to its own caller and goes on', async () => {
    const run = createSerialExecutor();
    const failed = run(() => {
      throw new Error('first');
    });
    const next = run(() => 'second');
    await expect(failed).rejects.toThrow('first');
    await expect(next).resolves.toBe('second');
    await expect(run(() => 'later')).resolves.toBe('later');
  });
});

describe('the throttles', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  /** Calls at 0, 100, 200 and 1600 ms with a wait of 500 ms. */
  const burst = (wrap: typeof throttle) => {
    const runs: [number, string][] = [];
    const start = Date.now();
    const call = wrap((name: string) => runs.push([Date.now() - start, name]), 500);
    call('a');
    jest.advanceTimersByTime(100);
    call('b');
    jest.advanceTimersByTime(100);
    call('c');
    jest.advanceTimersByTime(1400);
    call('d');
    jest.advanceTimersByTime(2000);
    return runs;
  };

  it.each([
    [
      'throttle',
      throttle,
      [
        [0, 'a'],
        [500, 'c'],
        [1600, 'd'],
      ],
    ],
    [
      'debounce',
      debounce,
      [
        [700, 'c'],
        [2100, 'd'],
      ],
    ],
  ])('%s', (_name, wrap, runs) => {
    expect(burst(wrap)).toEqual(runs);
  });
});
