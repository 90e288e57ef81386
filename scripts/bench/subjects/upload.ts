import { copyFileSync, mkdtempSync, rmSync, truncateSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { anna, signIn } from '../../../e2e/steps';
import { uploadTrot } from '../../../e2e/uploadSteps';
import { openPhone, type Subject } from '../subject';

const SIZE = 2 ** 30;
const BYTES_A_SECOND = SIZE / 20;
const PATIENCE = 300_000;

const reach = (page: Page, percent: number) =>
  page.waitForFunction(
    (least) => Number(document.querySelector('[aria-label^="Uploading video"]')?.ariaValueNow) >= least,
    percent,
    { timeout: PATIENCE, polling: 100 },
  );

/** React keeps each element's props on it, and gives it new ones whenever it is drawn anew. */
const countRedrawnBesideTheRow = async (page: Page, act: () => Promise<unknown>) => {
  await page.evaluate(`globalThis.propsOf = (element) => element[Object.keys(element).find((key) => key.startsWith('__reactProps'))];
    const row = document.querySelector('[aria-label^="Uploading video"]').parentElement;
    globalThis.others = [...document.body.querySelectorAll('*')].filter((element) => !row.contains(element));
    globalThis.propsBefore = others.map(propsOf); undefined`);
  await act();
  return page.evaluate<number>('others.filter((element, index) => propsOf(element) !== propsBefore[index]).length');
};

export const subject: Subject = async ({ browser, serve }) => {
  const page = await openPhone(browser, await serve());
  await signIn(page, anna);
  const devTools = await page.context().newCDPSession(page);
  const conditions = { offline: false, latency: 0, downloadThroughput: -1, uploadThroughput: BYTES_A_SECOND };
  await devTools.send('Network.enable');
  await devTools.send('Network.emulateNetworkConditions', conditions);
  const megabytes = async () => {
    await devTools.send('HeapProfiler.collectGarbage');
    const { usedSize, backingStorageSize } = await devTools.send('Runtime.getHeapUsage');
    return (usedSize + backingStorageSize) / 2 ** 20;
  };

  const folder = mkdtempSync(join(tmpdir(), 'upload-'));
  try {
    const video = join(folder, 'ride.mp4');
    copyFileSync(`${__dirname}/../../../server/assets/clips/ride.mp4`, video);
    truncateSync(video, SIZE);

    const readings = [await megabytes()];
    await uploadTrot(page, video);
    await reach(page, 20);
    readings.push(await megabytes());
    const redrawn = await countRedrawnBesideTheRow(page, () => reach(page, 60));
    readings.push(await megabytes());
    await page.getByText('Analysing video').waitFor({ timeout: PATIENCE });
    readings.push(await megabytes());

    const growth = Math.max(...readings) - (readings[0] ?? 0);
    return [
      { name: 'a video of 1 GB, script memory grows by', value: growth, unit: 'MB', aim: 20 },
      { name: 'its progress, drawn anew beside its row', value: redrawn, unit: 'elements', aim: 0 },
    ];
  } finally {
    rmSync(folder, { recursive: true });
  }
};
