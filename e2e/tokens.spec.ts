import type { Page } from '@playwright/test';
import { expect, type Server, test } from './journey';
import {
  anna,
  expectSignedOut,
  expectTabs,
  holdCall,
  leaveApp,
  openApp,
  press,
  restartApp,
  returnToApp,
  signIn,
} from './steps';

const statusesOf = async (server: Server, path: string) => (await server.received(path)).map(({ status }) => status);

/** The token has run out while the app was left. Gives the renewal, which waits on its way. */
const holdRenewal = async (page: Page, server: Server) => {
  const renewal = holdCall(page, '**/token');
  await leaveApp(page);
  await server.control('POST', 'expire-access-tokens');
  await returnToApp(page);
  return renewal;
};

test('what is refused after the token has run out is sent once more, after one renewal', async ({ page, server }) => {
  await signIn(page, anna);
  await leaveApp(page);
  await server.control('POST', 'expire-access-tokens');
  await server.forget();
  await returnToApp(page);

  const paths = ['/users/start', '/users/me', '/users/me/pending-activities-v2'];
  for (const path of paths) await expect.poll(() => statusesOf(server, path)).toEqual([401, 200]);
  expect(await statusesOf(server, '/token')).toEqual([200]);
  const bearers = await Promise.all(
    paths.map(async (path) => (await server.received(path)).map(({ headers }) => headers.authorization)),
  );
  const [[old, renewed] = []] = bearers;
  expect(renewed).not.toBe(old);
  expect(bearers).toEqual(paths.map(() => [old, renewed]));
});

test('what is refused again with the new token fails, without a further renewal', async ({ page, server }) => {
  await signIn(page, anna);
  await leaveApp(page);
  await server.forget();
  await server.disturb({ path: '/users/me', times: 2, outcome: { status: 401 } });
  await returnToApp(page);
  await expect.poll(() => statusesOf(server, '/users/me')).toEqual([401, 401]);
  await leaveApp(page);
  await returnToApp(page);
  await expect.poll(() => statusesOf(server, '/users/me')).toEqual([401, 401, 200]);
  expect(await statusesOf(server, '/token')).toEqual([200]);
  await expectTabs(page);
});

test('a renewal that is answered after the sign-out brings nobody back', async ({ page, server }) => {
  await signIn(page, anna);
  await server.forget();
  const renewal = await holdRenewal(page, server);

  await press(page, 'Profile');
  await press(page, 'Log out');
  await expectSignedOut(page);
  await renewal.continue();
  await expect.poll(() => statusesOf(server, '/token')).toEqual([200]);
  await expectSignedOut(page);
  await restartApp(page);
  await expectSignedOut(page);
  expect(await statusesOf(server, '/token')).toEqual([200]);
});

test('two windows of one browser renew one after the other, and one that hangs keeps the other out for ten seconds', async ({
  page,
  context,
  server,
}) => {
  await signIn(page, anna);
  const other = await context.newPage();
  await other.clock.install();
  const waitingWindows = () =>
    other.evaluate(async () => {
      const { pending = [] } = await navigator.locks.query();
      return pending.length;
    });
  await server.forget();

  const renewal = await holdRenewal(page, server);
  await openApp(other);
  await expect.poll(waitingWindows).toBe(1);
  await renewal.continue();
  await expectTabs(other);
  const [first, second] = await server.received('/token');
  expect([first?.status, second?.status]).toEqual([200, 200]);
  expect(second?.body).not.toEqual(first?.body);

  await holdRenewal(page, server);
  await restartApp(other);
  await expect.poll(waitingWindows).toBe(1);
  await other.clock.fastForward(10_000);
  await expectTabs(other);
});
