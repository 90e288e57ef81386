import type { Page, Route } from '@playwright/test';
import { friendSignIn } from '../server/database/accounts';
import { expect, type Server, test } from './journey';
import {
  anna,
  button,
  endSignIn,
  expectSignedOut,
  expectTabs,
  openApp,
  openLink,
  press,
  shown,
  signIn,
  trySignIn,
} from './steps';
import { uploadTrot } from './uploadSteps';

const RIDE = `${__dirname}/../server/assets/clips/ride.mp4`;
const BEGIN = '**/source-video-upload';

/** The items in the folder of waiting uploads. */
const queuedIn = (page: Page) =>
  page.evaluate(async () => {
    const settled = <Result>(request: IDBRequest<Result>) =>
      new Promise<Result>((resolve) => request.addEventListener('success', () => resolve(request.result)));
    const database = await settled(indexedDB.open('stored-files'));
    const files: Blob[] = await settled(database.transaction('pieces').objectStore('pieces').getAll());
    return Promise.all(files.map(async (file) => JSON.parse(await file.text())));
  });

const uploadCallsOf = async (server: Server) =>
  (await server.received()).filter(({ path, method }) => method !== 'OPTIONS' && /video-upload|^\/storage/.test(path));

test('a video waits through a lost connection and a restart, and its result arrives by itself', async ({
  page,
  server,
}) => {
  await server.control('PATCH', 'settings', { analysisSeconds: 3600 });
  await page.clock.install();
  await signIn(page, anna);
  let tries = 0;
  await page.route(BEGIN, (route) => {
    tries += 1;
    return route.abort();
  });
  await uploadTrot(page, RIDE);
  await expect(shown(page, 'Uploading is paused')).toBeVisible();
  const before = tries;
  await page.clock.fastForward(15_000);
  await expect.poll(() => tries).toBeGreaterThan(before);
  await expect.poll(() => queuedIn(page)).toMatchObject([{ type: 'upload', attempts: 0 }]);
  const [{ payload }] = await queuedIn(page);

  // The page ends first, or its next try could slip in before the restart.
  await page.goto('about:blank');
  await page.unroute(BEGIN);
  await openApp(page);
  await expectTabs(page);
  await expect.poll(() => queuedIn(page)).toEqual([]);
  expect((await uploadCallsOf(server)).map(({ status }) => status)).toEqual([200, 200, 200]);

  await openLink(page, 'tovanik://korvane-analytics/list');
  await expect(shown(page, 'Initialising AI...')).toBeVisible();
  await server.control('POST', 'analysis-progress', { analysisId: payload.analysisId, progress: 0.25 });
  await expect(shown(page, 'Analysing video, 25%')).toBeVisible();
  await server.control('POST', 'analysis-progress', { analysisId: payload.analysisId, progress: 1 });
  await expect(shown(page, 'Duration: 00:12')).toBeVisible();
  await expect(shown(page, 'Analysing video')).toBeHidden();
});

test('nothing of a video is sent for the next person after a sign-out', async ({ page, server }) => {
  await signIn(page, anna);
  const pending: Route[] = [];
  await page.route(BEGIN, (route) => pending.push(route));
  await uploadTrot(page, RIDE);
  await expect(shown(page, 'Uploading video, 0%')).toBeVisible();
  await expect(button(page, 'Cancel')).toBeVisible();

  await page.getByRole('tab', { name: 'Home' }).click();
  await press(page, 'Profile');
  await press(page, 'Log out');
  await expectSignedOut(page);
  expect(pending).toHaveLength(1);
  await pending[0]?.fulfill({ status: 500 });
  await page.unroute(BEGIN);

  await trySignIn(page, friendSignIn);
  await expectTabs(page);
  await openLink(page, 'tovanik://korvane-analytics/list');
  await expect(shown(page, 'Analyses that can be viewed have not been added yet.')).toBeVisible();
  await expect(shown(page, /Uploading|Completed Analyses/)).toBeHidden();
  expect(await queuedIn(page)).toEqual([]);
  expect(await uploadCallsOf(server)).toEqual([]);
});

test('a video outlasts a sign-in that the server has ended, and goes on when its owner is back', async ({
  page,
  server,
}) => {
  await signIn(page, anna);
  await page.route(BEGIN, (route) => route.abort());
  await uploadTrot(page, RIDE);
  await expect(shown(page, 'Uploading is paused')).toBeVisible();
  await endSignIn(page, server, anna);
  await page.unroute(BEGIN);

  await trySignIn(page, anna);
  await expect.poll(async () => (await uploadCallsOf(server)).map(({ status }) => status)).toEqual([200, 200, 200]);
});
