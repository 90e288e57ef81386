import type { Browser, Page } from '@playwright/test';
import { expect, type Server } from './journey';
import { fillIn, press } from './steps';

/** For `test.use`. Peers meet on the loopback, which a machine without a network has too. */
export const withFakeDevices = {
  launchOptions: {
    executablePath: process.env.CHROMIUM_PATH,
    args: [
      '--use-fake-device-for-media-stream=fps=5',
      '--use-fake-ui-for-media-stream',
      '--allow-loopback-in-peer-connection',
      '--disable-features=WebRtcHideLocalIpsWithMdns',
    ],
  },
};

/** Notes every camera and microphone that the page opens. Gives the question which of them are still open. */
export const watchDevices = async (page: Page) => {
  await page.addInitScript(() => {
    const tracks: MediaStreamTrack[] = [];
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
    navigator.mediaDevices.getUserMedia = async (wanted) => {
      const media = await open(wanted);
      tracks.push(...media.getTracks());
      return media;
    };
    Object.assign(window, { tracks });
  });
  return () =>
    page.evaluate(() =>
      (window as unknown as { tracks: MediaStreamTrack[] }).tracks
        .filter(({ readyState }) => readyState === 'live')
        .map(({ kind, enabled }) => (enabled ? kind : `muted ${kind}`))
        .sort(),
    );
};

type Trainer = { email: string; password: string };

export const joinAsTrainer = async (browser: Browser, server: Server, trainer: Trainer, session: string) => {
  const page = await browser.newPage();
  await page.goto(`${server.address}/hosted/live/trainer`);
  await fillIn(page, { 'E-mail': trainer.email, Password: trainer.password, Session: session });
  await press(page, 'Join');
  await expect(page.getByRole('status')).toHaveText('In the lesson', { timeout: 20_000 });
  return page;
};

/** How many of the page's live players have received something to play. */
export const playing = (page: Page, kind: 'audio' | 'video') =>
  page
    .locator(kind)
    .evaluateAll(
      (players: HTMLMediaElement[]) =>
        players.filter(({ srcObject, readyState, paused }) => srcObject && readyState >= 2 && !paused).length,
    );
