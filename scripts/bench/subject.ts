import type { Browser, Page } from '@playwright/test';
import type { Records } from '../../server/database/seed';

/** About what a phone of some years ago does, on a developer's machine. */
export const SLOWDOWN = 4;

/** So many milliseconds a finger stays down. */
export const PRESS = 60;

export type Bench = {
  browser: Browser;
  /** Starts a server for the built app and gives its address. `fill` adds to the seed. */
  serve(options?: { app?: string; fill?: (records: Records) => void }): Promise<string>;
};

/** `aim` is the most that `value` should be. */
export type Row = { name: string; value: number; unit: string; aim?: number };

/** Each file in `subjects/` exports one as `subject`. */
export type Subject = (bench: Bench) => Promise<Row[]>;

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0;

/** Runs one after the other. */
export const repeat = async <Result>(times: number, work: (round: number) => Promise<Result>) => {
  const results: Result[] = [];
  for (let round = 0; round < times; round += 1) results.push(await work(round));
  return results;
};

/** A phone on which the steps of `e2e/steps.ts` work. */
export const openPhone = async (browser: Browser, baseURL: string) => {
  const context = await browser.newContext({
    baseURL,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Europe/Stockholm',
  });
  // tsx names the functions that are sent to the page through a helper of its own.
  await context.addInitScript('globalThis.__name = (named) => named');
  return context.newPage();
};

export const slowDown = async (page: Page) => {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  return devTools;
};

/**
 * Milliseconds from the first event of that kind which `act` causes, to the first drawn frame after `isDone` holds.
 * The time that the event waits for a busy page counts too.
 */
export const timeFrom = async (
  page: Page,
  event: 'pointerup' | 'keydown',
  act: () => Promise<unknown>,
  /** A script expression. Keep it cheap: it runs in each frame. */
  isDone = 'true',
) => {
  await page.evaluate(`globalThis.timing = new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error('What was waited for does not show.')), 120000);
    addEventListener('${event}', ({ timeStamp: start }) => {
      const look = () => (${isDone}) ? setTimeout(() => resolve(performance.now() - start)) : requestAnimationFrame(look);
      requestAnimationFrame(look);
    }, { capture: true, once: true });
  }); undefined`);
  await act();
  return page.evaluate<number>('globalThis.timing');
};

/** Milliseconds of the longest task while `act` runs; 0 where none is over 50. */
export const longestTask = async (page: Page, act: () => Promise<unknown>) => {
  await page.evaluate(`globalThis.longest = 0;
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) longest = Math.max(longest, duration);
    }).observe({ type: 'longtask' })`);
  await act();
  return page.evaluate<number>('globalThis.longest');
};

/** React keeps each element's props on it, and gives it new ones whenever it is drawn anew. */
export const countRedrawnFields = async (page: Page, act: () => Promise<unknown>) => {
  await page.evaluate(`globalThis.propsOfFields = () => [...document.querySelectorAll('input, textarea')].map(
    (field) => field[Object.keys(field).find((key) => key.startsWith('__reactProps'))]);
    globalThis.propsBefore = propsOfFields(); undefined`);
  await act();
  return page.evaluate<number>('propsOfFields().filter((props, index) => props !== propsBefore[index]).length');
};
