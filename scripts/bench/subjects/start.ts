import type { Page } from '@playwright/test';
import { anna, signIn } from '../../../e2e/steps';
import { median, openPhone, type Row, repeat, type Subject, slowDown } from '../subject';

const ROUNDS = 5;

/** A start with nothing in the browser's cache, until the text shows. */
const coldStart = async (page: Page, text: string) => {
  const devTools = await slowDown(page);
  await devTools.send('Network.enable');
  await devTools.send('Network.clearBrowserCache');
  let bytes = 0;
  const scripts = new Set<string>();
  devTools.on('Network.responseReceived', ({ requestId, type }) => type === 'Script' && scripts.add(requestId));
  devTools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  const start = Date.now();
  await page.goto('/', { waitUntil: 'commit' });
  await page.getByText(text, { exact: true }).first().waitFor();
  const result = { seconds: (Date.now() - start) / 1000, kilobytes: bytes / 1000 };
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
  const signedIn = await medianOf(async () => {
    const first = await openPhone(browser, app);
    await signIn(first, anna);
    await first.close();
    return coldStart(await first.context().newPage(), 'Hi Anna Svensson');
  });
  return [
    ...rowsOf('bare one-text app', bare),
    ...rowsOf('signed-out screen', signedOut, { seconds: Number((2 * bare.seconds).toFixed(2)), kilobytes: 310 }),
    ...rowsOf('rider’s feed', signedIn, { seconds: Number((4 * bare.seconds).toFixed(2)), kilobytes: 500 }),
  ];
};
