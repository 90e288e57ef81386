import type { Page } from '@playwright/test';
import { anna, signIn } from '../../../e2e/steps';
import { median, openPhone, type Row, repeat, type Subject, slowDown } from '../subject';

const ROUNDS = 5;

/** Inside the page: a search from outside comes only twice a second, and is work for the slowed processor. */
const noteWhenDrawn = (text: string) => {
  const drawnAt = new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error(`"${text}" does not show.`)), 60_000);
    const observer = new MutationObserver(() => {
      if (document.getElementById('launch-screen')) return;
      if (!document.getElementById('root')?.textContent?.includes(text)) return;
      observer.disconnect();
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now())));
    });
    observer.observe(document, { childList: true, subtree: true });
  });
  Object.assign(globalThis, { drawnAt });
};

/** Those still on their way at that moment count too. */
const weighScriptsAskedBy = (moment: number) =>
  (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
    .filter(({ name, startTime }) => name.endsWith('.js') && startTime < moment)
    .reduce((bytes, { transferSize }) => bytes + transferSize, 0);

/** A start with nothing in the browser's cache, until the text is drawn. */
const coldStart = async (page: Page, text: string) => {
  const devTools = await slowDown(page);
  await devTools.send('Network.enable');
  await devTools.send('Network.clearBrowserCache');
  await page.addInitScript(noteWhenDrawn, text);
  await page.goto('/', { waitUntil: 'commit' });
  const drawnAt = await page.evaluate<number>('globalThis.drawnAt');
  await page.waitForLoadState('networkidle');
  const result = { seconds: drawnAt / 1000, kilobytes: (await page.evaluate(weighScriptsAskedBy, drawnAt)) / 1000 };
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  await page.context().close();
  return { ...result, megabytes: usedSize / 1e6 };
};

const medianOf = async (start: () => ReturnType<typeof coldStart>) => {
  const results = await repeat(ROUNDS, start);
  const of = (field: keyof (typeof results)[number]) => median(results.map((result) => result[field]));
  return { seconds: of('seconds'), kilobytes: of('kilobytes'), megabytes: of('megabytes') };
};

type Figures = Awaited<ReturnType<typeof medianOf>>;

const rowsOf = (name: string, figures: Figures, aims: Partial<Figures> = {}): Row[] => [
  { name, value: figures.seconds, unit: 's', aim: aims.seconds },
  { name: `${name}, JavaScript`, value: figures.kilobytes, unit: 'kB', aim: aims.kilobytes },
  { name: `${name}, memory`, value: figures.megabytes, unit: 'MB' },
];

export const subject: Subject = async ({ browser, serve }) => {
  const [bareApp, app] = [await serve({ app: process.env.BENCH_BARE_APP }), await serve()];
  const bare = await medianOf(async () => coldStart(await openPhone(browser, bareApp), 'Tovanik'));
  const signedOut = await medianOf(async () => coldStart(await openPhone(browser, app), 'Log in here'));
  const feedUntil = (text: string) =>
    medianOf(async () => {
      const first = await openPhone(browser, app);
      await signIn(first, anna);
      await first.close();
      return coldStart(await first.context().newPage(), text);
    });
  const [greeting, firstCards] = [await feedUntil('Hi Anna Svensson'), await feedUntil('Analyse Now!')];
  const feedAims = { seconds: Number((4 * bare.seconds).toFixed(2)), kilobytes: 500 };
  return [
    ...rowsOf('bare one-text app', bare),
    ...rowsOf('signed-out screen', signedOut, { seconds: Number((2 * bare.seconds).toFixed(2)), kilobytes: 285 }),
    ...rowsOf('rider’s feed, its greeting', greeting, feedAims),
    ...rowsOf('rider’s feed, its first cards', firstCards, feedAims),
  ];
};
