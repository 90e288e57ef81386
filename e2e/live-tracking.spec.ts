import type { Page } from '@playwright/test';
import type { PlayedTracking } from '../src/platform/tracker/contract';
import type { RiderAngles } from '../src/platform/tracker/measuring/angles';
import { expect, test } from './journey';
import {
  anna,
  button,
  expectInFront,
  expectTabs,
  goBack,
  openApp,
  openLink,
  openScreen,
  press,
  shown,
  signIn,
} from './steps';

// Camera, models and recorder are real. This camera shows no rider, so the driver plays what would be found.
test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM_PATH,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
});

test.describe.configure({ timeout: 120_000 });

const CREATE = '/trask-tools/analysis/rider';
const MODELS_LOADED = { timeout: 40_000 };

const metrics: RiderAngles = {
  ...{ headPitchR: 8, upperBodyPitchR: 3, upperArmPoseR: 20, foreArmPoseR: 70, upperLegR: 40, lowerLegR: 2 },
  ...{ headPitchL: 999, upperBodyPitchL: 999, upperArmPoseL: 999, foreArmPoseL: 999, upperLegL: 999, lowerLegL: 999 },
  ...{ headTilt: 1, upperBodyTilt: 0, shoulderDrop: -2, hipDrop: 999, elbowDrop: 1, kneeDrop: 0, ankleDrop: 999 },
};

const play = (page: Page, played: PlayedTracking) =>
  page.evaluate((what) => window.tovanikDriver?.playTracker(what), played);

/** How many pieces of clips the browser keeps. */
const storedPieces = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const opening = indexedDB.open('stored-files');
        opening.onsuccess = () => {
          const keys = opening.result.transaction('pieces').objectStore('pieces').getAllKeys();
          keys.onsuccess = () => resolve(keys.result.filter((key) => String(key).includes('.mp4')).length);
        };
      }),
  );

const record = async (page: Page) => {
  await play(page, { name: 'detectionStatusChange', payload: { isDetected: true } });
  await press(page, 'Start');
  await expect(page.getByRole('timer')).toHaveText(/^00:\d\d \/ 02:00$/);
  await expect.poll(() => storedPieces(page)).toBeGreaterThan(1);
};

const playsOwnClip = (page: Page) =>
  page.evaluate(() =>
    [...document.querySelectorAll('video')].some(({ src, currentTime }) => src.startsWith('blob:') && currentTime > 0),
  );

test('a ride is filmed to the limit, shown from the phone until it is uploaded, and deleted then', async ({
  page,
  server,
}) => {
  test.slow();
  await page.clock.install();
  await signIn(page, anna);
  await page.getByRole('group', { name: 'Korvane Analytics' }).getByRole('button', { name: 'Analyse Now!' }).click();
  await press(page, "Analyse with my phone's camera");
  await press(page, 'Trot');
  await expect(shown(page, 'Direct Camera towards the rider')).toBeVisible(MODELS_LOADED);
  await expect(button(page, 'Start')).toBeHidden();
  await expect(page.getByRole('tab', { name: 'TraskTools' })).toBeHidden();

  await record(page);
  await play(page, { name: 'measured', payload: metrics });
  await page.clock.fastForward(120_000);
  await expect(shown(page, 'Happy?')).toBeVisible();

  let letUploadGo = () => {};
  const uploadMayGo = new Promise<void>((resolve) => (letUploadGo = resolve));
  await page.route('**/analysis-video-upload', (route) => uploadMayGo.then(() => route.continue()));
  await press(page, 'Yes, analyse this');
  await expectInFront(page, 'MyAnalytics');
  await expect
    .poll(async () => (await server.received(CREATE, 'POST')).map(({ body }) => body))
    .toMatchObject([{ videoSource: 'live', name: 'Trot', pace: 'trot', trackingMode: 'rider', metrics }]);
  await expect.poll(() => page.workers()).toEqual([]);

  const card = button(page, /^Trot .* Live tracking/).first();
  await card.hover();
  await page.mouse.wheel(0, 40);
  await expect.poll(() => playsOwnClip(page)).toBe(true);
  await card.click();
  await expect(shown(page, 'Syncing')).toBeVisible();
  await expect(button(page, 'Share')).toBeHidden();
  letUploadGo();
  await expect(button(page, 'Share')).toBeVisible();
  await expect(shown(page, 'Syncing')).toBeHidden();

  await goBack(page);
  await expectInFront(page, 'MyAnalytics');
  await goBack(page);
  await expect.poll(() => storedPieces(page), { timeout: 20_000 }).toBe(0);
});

test('a ride filmed without reception outlasts a restart, and is analysed once when the server is in reach', async ({
  page,
  context,
  server,
}) => {
  await signIn(page, anna);
  await openScreen(page, 'LiveTracking', { trackingMode: 'horse', pace: 'walk' });
  await expect(shown(page, 'Direct Camera towards the horse')).toBeVisible(MODELS_LOADED);
  await record(page);
  await press(page, 'Stop Recording');

  await context.setOffline(true);
  await press(page, 'Yes, analyse this');
  await expect(shown(page, 'Uploading is paused')).toBeVisible();
  await page.goto('about:blank');
  await context.setOffline(false);

  await openApp(page);
  await expectTabs(page);
  await openLink(page, 'tovanik://korvane-analytics/list');
  await expect(button(page, /^Walk .* Live tracking/)).toBeVisible();
  expect((await server.received(CREATE, 'POST')).map(({ body }) => body)).toMatchObject([
    { videoSource: 'live', name: 'Walk', trackingMode: 'horse' },
  ]);
  await expect.poll(() => storedPieces(page)).toBe(0);
});
