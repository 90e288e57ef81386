import { readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { anna, button, openScreen, press, shown, signIn } from './steps';

const CAMERA = join(tmpdir(), `tovanik-camera-${process.pid}.mjpeg`);

test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM_PATH,
    args: [
      '--use-fake-device-for-media-stream',
      '--use-fake-ui-for-media-stream',
      `--use-file-for-fake-video-capture=${CAMERA}`,
    ],
  },
});

/** What a phone's camera gives that is held on its side, while the screen keeps upright. */
const layRiderOnSide = async (page: Page) => {
  const rider = readFileSync(`${__dirname}/../server/assets/topics/sitting-trot.jpg`, 'base64');
  const picture = await page.evaluate(async (source) => {
    const image = Object.assign(new Image(), { src: `data:image/jpeg;base64,${source}` });
    await image.decode();
    const canvas = Object.assign(document.createElement('canvas'), { width: 540, height: 960 });
    const surface = canvas.getContext('2d');
    surface?.translate(270, 480);
    surface?.rotate(Math.PI / 2);
    surface?.drawImage(image, -480, -240, 960, 480);
    return canvas.toDataURL('image/jpeg').split('base64,')[1] ?? '';
  }, rider);
  writeFileSync(CAMERA, Buffer.from(picture, 'base64'));
};

/** The picture leaves a black edge above the rider's head, and one below the hooves. */
const isUpright = (page: Page) =>
  page.evaluate(() => {
    const canvas = document.querySelector('canvas');
    const pixel = canvas?.getContext('2d')?.getImageData(canvas.width / 2, 5, 1, 1).data;
    return pixel !== undefined && Math.max(...pixel.slice(0, 3)) < 50;
  });

test('a rider is found, and filmed upright, by who holds the phone on its side', async ({ page }) => {
  await layRiderOnSide(page);
  await signIn(page, anna);
  await openScreen(page, 'LiveTracking', { trackingMode: 'rider', pace: 'trot' });
  await expect(button(page, 'Start')).toBeVisible({ timeout: 60_000 });
  await expect.poll(() => isUpright(page)).toBe(true);
  await press(page, 'Start');
  await expect(page.getByRole('timer')).toHaveText(/^00:0[2-9]/);
  await press(page, 'Stop Recording');
  await expect(shown(page, 'Happy?')).toBeVisible();
});
