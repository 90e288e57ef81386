import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { anna, button, enterApp, expectInFront, goBack, press, shown, signIn } from './steps';

const CREATE = '/trask-tools/analysis/rider';

/** A real clip, whose header tells when it was filmed. */
const clip = () => {
  const buffer = readFileSync(`${__dirname}/../server/assets/velor/velor-half.mp4`);
  buffer.writeUInt32BE((Date.parse('2024-05-03T21:14:09Z') - Date.UTC(1904, 0, 1)) / 1000, buffer.indexOf('mvhd') + 8);
  return { name: 'ride.mp4', mimeType: 'video/mp4', buffer };
};

const pickAfter = async (page: Page, name: string, file: ReturnType<typeof clip>) => {
  const chooser = page.waitForEvent('filechooser');
  await press(page, name);
  await (await chooser).setFiles(file);
};

const tool = (page: Page, name: string) => page.getByRole('group', { name });

const eventsOf = async (page: Page) =>
  ((await page.evaluate(() => window.tovanikDriver?.calls('analyticsEvent'))) as { name: string }[])
    .map(({ name }) => name)
    .filter((name) => name.startsWith('ai_'));

test('a rider picks a photo by mistake, then her video, which becomes an analysis of the day it was filmed', async ({
  page,
  server,
}) => {
  await page.goto('/?driver=1&os=android');
  await enterApp(page, anna);
  await tool(page, 'Korvane Analytics').getByRole('button', { name: 'Analyse Now!' }).click();
  await expect(shown(page, 'Instant analysis or upload video?')).toBeVisible();
  await press(page, 'Upload video');
  await pickAfter(page, 'Trot', { ...clip(), name: 'ride.jpg', mimeType: 'image/jpg' });
  await expect(shown(page, "Unfortunately, this video can't be uploaded.")).toBeVisible();

  await server.disturb({ method: 'POST', path: CREATE, outcome: 'hang' });
  await pickAfter(page, 'OK', clip());
  await expectInFront(page, 'MyAnalytics');
  await expect
    .poll(async () => (await server.received(CREATE, 'POST')).map(({ body }) => body))
    .toEqual([
      { name: 'Trot', videoSource: 'upload', pace: 'trot', recordingDate: '2024-05-03', trackingMode: 'rider' },
    ]);
});

test('the tools home starts one analysis for two presses, and its tab leads back to the top', async ({
  page,
  server,
}) => {
  await signIn(page, anna);
  const tab = page.getByRole('tab', { name: 'TraskTools' });
  await tab.click();
  await expect(page.getByRole('heading', { name: 'TraskTools' })).toBeVisible();
  const horseTool = tool(page, 'Pellino Analytics').filter({ has: button(page, 'My Analytics') });

  await server.disturb({ path: `${CREATE}/check-not-paid-analysis-v2`, outcome: 'answer', delayMs: 1000 });
  await horseTool.getByRole('button', { name: 'Analyse Now!' }).dblclick();
  await expect(page.getByRole('dialog').getByText('Important!')).toBeVisible();
  await goBack(page);
  await expect(page.getByRole('dialog')).toBeHidden();
  expect(await eventsOf(page)).toEqual([
    'ai_tools_horse_start_press',
    'ai_tools_horse_start_press',
    'ai_start_analysis_open',
    'ai_start_analysis_source_cancel',
  ]);

  await button(page, 'How to film?').last().click();
  await shown(page, 'Not for jumping!').scrollIntoViewIfNeeded();
  await expect(horseTool).not.toBeInViewport();
  await tab.click();
  await expect(horseTool).toBeInViewport({ ratio: 1 });
});
