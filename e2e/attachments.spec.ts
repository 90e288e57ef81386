import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { chooseType, startNewEvent } from './diarySteps';
import { expect, test } from './journey';
import {
  anna,
  button,
  enterApp,
  fillIn,
  heading,
  holdCall,
  openDiary,
  press,
  restartApp,
  shown,
  signIn,
} from './steps';

const file = (name: string, mimeType: string, source: string) => ({
  name,
  mimeType,
  buffer: readFileSync(`${__dirname}/../${source}`),
});

const attach = async (page: Page, source: 'library' | 'documents', ...files: ReturnType<typeof file>[]) => {
  await press(page, 'Select files from your device');
  const chooser = page.waitForEvent('filechooser');
  await press(page, `Choose from ${source}...`);
  await (await chooser).setFiles(files);
  for (const { name } of files) await expect(button(page, `Delete ${name}`)).toBeVisible();
};

const expectPlaying = (page: Page) =>
  expect
    .poll(() => page.locator('video[controls]').evaluate((video: HTMLVideoElement) => video.currentTime))
    .toBeGreaterThan(0);

test('on an Android phone a rider attaches files, and opens each of them again', async ({ page, server }) => {
  await page.clock.install({ time: new Date('2026-03-10T10:20:00+01:00') });
  await page.goto('/?driver=1&os=android');
  await enterApp(page, anna);
  await openDiary(page);
  await press(page, 'New activity');
  await press(page, /^Log \w+/);
  await press(page, /^Activity type/);
  await page.getByRole('radio', { name: 'Lungeing' }).click();
  await fillIn(page, { Comment: 'Filmed from the gate' });

  await attach(page, 'library', file('canter.mp4', 'video/mp4', 'src/landing/assets/landing.mp4'));
  await attach(
    page,
    'documents',
    file('holiday-photo.jpeg', 'image/jpeg', 'src/landing/assets/landing.jpg'),
    file('protocol.pdf', 'application/pdf', 'e2e/README.md'),
    file('wrong.pdf', 'application/pdf', 'e2e/README.md'),
  );
  await press(page, 'Delete wrong.pdf');
  await press(page, /^canter\.mp4/);
  await expectPlaying(page);
  await press(page, 'Back');
  await press(page, 'Log');
  await expect(shown(page, 'Activity saved.')).toBeVisible();
  await press(page, 'OK');
  expect(await server.received('', 'PUT')).toHaveLength(3);

  await page.getByRole('button').filter({ hasText: 'Filmed from the gate' }).click();
  await expect(shown(page, 'holiday-... .jpeg')).toBeVisible();
  await press(page, /^holiday-photo\.jpeg/);
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await press(page, /^protocol\.pdf/);
  await expect
    .poll(() => page.evaluate(() => window.tovanikDriver?.calls('openedLink')))
    .toEqual([expect.stringMatching(/\.pdf$/)]);

  await server.disturb({ path: '/files/*', method: 'HEAD', outcome: { status: 404 } });
  // The preview has put the video into the browser's cache.
  await page.route('**/files/*', (route) => route.continue());
  await press(page, /^canter\.mp4/);
  await expect(shown(page, 'Whoooa…')).toBeVisible();
  await press(page, 'Try again');
  await expectPlaying(page);
  await press(page, 'Back');
  await expect(page.getByRole('heading', { name: 'Logged activity' })).toBeVisible();
});

test('on an iPhone a video plays over the whole screen, and stands still in its row afterwards', async ({ page }) => {
  await signIn(page, anna);
  await openDiary(page);
  await press(page, 'New activity');
  await press(page, /^Plan \w+/);
  await attach(page, 'library', file('canter.mp4', 'video/mp4', 'src/landing/assets/landing.mp4'));
  await press(page, /^canter\.mp4/);
  const video = page.locator('video[src^="blob:"]');
  await expect(video).toHaveCSS('object-fit', 'contain');
  await video.click();
  await expectPlaying(page);

  await page.evaluate(() => document.exitFullscreen());
  await expect(video).toHaveJSProperty('controls', false);
  await expect(video).toHaveJSProperty('paused', true);
});

test('an activity is not saved before the file is there that was chosen for it', async ({ page, server }) => {
  await signIn(page, anna);
  await openDiary(page);
  await startNewEvent(page, 'Log');
  await chooseType(page, 'Hacking');
  await press(page, 'Select files from your device');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose from library...');
  const library = await chooser;
  await expect(button(page, 'Log')).toBeDisabled();
  await library.setFiles(file('canter.mp4', 'video/mp4', 'src/landing/assets/landing.mp4'));
  await press(page, 'Log');
  await expect(shown(page, 'Activity saved.')).toBeVisible();
  expect(await server.received('', 'PUT')).toHaveLength(1);
});

test('who closes the app while files upload hears of it at the next start', async ({ page }) => {
  await signIn(page, anna);
  await openDiary(page);
  await startNewEvent(page, 'Log');
  await chooseType(page, 'Hacking');
  await attach(page, 'documents', file('protocol.pdf', 'application/pdf', 'e2e/README.md'));
  const upload = holdCall(page, '**/storage/**');
  await press(page, 'Log');
  await upload;
  await restartApp(page);
  await expect(heading(page, 'Files are missing')).toBeVisible();
});
