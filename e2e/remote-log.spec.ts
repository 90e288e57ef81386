import type { Page } from '@playwright/test';
import { expect, type Server, test } from './journey';
import { anna, leaveApp, returnToApp, signIn } from './steps';

type LogEvent = { logLevel: number; tag: string; message: string; data: string | null };

const batchesOf = async (server: Server): Promise<LogEvent[][]> =>
  (await server.received('/client-log', 'POST')).map(({ body }) => Object(body).events);

/** Links of a former year lead nowhere: the app notes each as a warning, and its arrival as a trace. */
const pressOldLinks = (page: Page, ...names: string[]) =>
  page.evaluate((links) => {
    for (const name of links) window.tovanikDriver?.openUrl(`https://link.tovanik.com/app/${name}`);
  }, names);

const oldLink = (name: string) =>
  expect.objectContaining({ logLevel: 3, data: expect.stringContaining(`/app/${name}`) });

const refusalOf = async (page: Page, path: string) => {
  const refusal = await page.waitForResponse((answer) => answer.url().endsWith(path) && answer.status() === 500);
  await refusal.finished();
};

const letTenSecondsPass = (page: Page) => page.clock.fastForward(10_000);

test.beforeEach(async ({ page, server }) => {
  await page.clock.install();
  await server.control('PATCH', 'settings', { logLevels: { '*': 3 } });
});

test('the warnings of ten seconds go out together, the traces never', async ({ page, server }) => {
  await signIn(page, anna);
  await letTenSecondsPass(page);
  await expect.poll(() => server.received('/client-log/log-levels')).not.toHaveLength(0);
  await server.forget();

  await pressOldLinks(page, 'a', 'b', 'c');
  await letTenSecondsPass(page);
  await expect.poll(() => batchesOf(server)).toEqual([['a', 'b', 'c'].map(oldLink)]);
});

test('a failed call is told without its secrets, and what did not reach the server goes first the next time', async ({
  page,
  server,
}) => {
  const grant = page.waitForResponse('**/token');
  await signIn(page, anna);
  const { access_token: accessToken, refresh_token: refreshToken } = await (await grant).json();
  await leaveApp(page);
  await server.control('POST', 'expire-access-tokens');
  await server.disturb({ path: '/token', outcome: { status: 500, body: { error: 'Down for repair' } } });
  await server.disturb({ path: '/client-log', method: 'POST', outcome: { status: 500 } });
  // Before it has heard of them, the app neither logs the one nor keeps the other for the next time.
  const [renewalRefused, batchRefused] = ['/token', '/client-log'].map((path) => refusalOf(page, path));
  await returnToApp(page);
  await renewalRefused;
  await letTenSecondsPass(page);
  await batchRefused;
  expect(await batchesOf(server)).toHaveLength(1);

  const [unsent = []] = await batchesOf(server);
  const failure = unsent.find(({ message }) => message === 'Unhandled exception when refreshing access token');
  expect(JSON.parse(failure?.data ?? '')).toMatchObject({
    request: `post ${server.address}/token`,
    responseStatus: 500,
    responseData: { error: 'Down for repair' },
  });
  for (const secret of [accessToken, refreshToken, anna.password]) expect(JSON.stringify(unsent)).not.toContain(secret);

  await pressOldLinks(page, 'a');
  await letTenSecondsPass(page);
  await expect.poll(async () => (await batchesOf(server)).at(-1)).toEqual([...unsent, oldLink('a')]);
});
