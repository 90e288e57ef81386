import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { anna, button, erik, expectInFront, fillIn, leaveApp, press, returnToApp, shown, signIn } from './steps';

test.use({
  launchOptions: {
    executablePath: process.env.CHROMIUM_PATH,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
});

const feedbackPath = '/activities/feedback/seeded-feedback';

const openFeedback = async (page: Page) => {
  await signIn(page, erik);
  await page.getByRole('tab', { name: 'Activit' }).click();
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 600);
    await expect(button(page, /^give feedback$/i)).toBeVisible({ timeout: 500 });
  }).toPass();
  await press(page, /^give feedback$/i);
};

const ridersVideo = (page: Page) => page.locator('video[src$="/ride.mp4"]');

const videoOf = (page: Page) =>
  ridersVideo(page).evaluate((video: HTMLVideoElement) => ({ isPaused: video.paused, at: video.currentTime }));

const expectVideoBeyond = (page: Page, seconds: number) =>
  expect.poll(async () => (await videoOf(page)).at).toBeGreaterThan(seconds);

test('a trainer speaks over the video, and a failed upload loses neither words nor voice', async ({ page, server }) => {
  await openFeedback(page);
  await press(page, 'Record');
  await expectVideoBeyond(page, 1);
  await press(page, 'Pause');
  await expect(shown(page, 'Recording is paused.')).toBeVisible();
  const standing = await videoOf(page);
  expect(standing.isPaused).toBe(true);
  await fillIn(page, { Feedback: 'Sit taller' });
  await press(page, 'Record');
  await expectVideoBeyond(page, standing.at + 0.5);

  await leaveApp(page);
  await returnToApp(page);
  await press(page, 'Record');

  await server.disturb({ path: '/storage/*', method: 'PUT', times: 1, outcome: { status: 201, body: {} } });
  await press(page, 'Send voice & text feedbacks');
  await press(page, 'OK');
  await expect(shown(page, 'Could not upload the audio.')).toBeVisible();
  expect(await server.received(`${feedbackPath}/sendFeedback`)).toEqual([]);
  await expect(page.getByRole('textbox', { name: 'Feedback' })).toHaveValue('Sit taller');

  const hasPlayedAlong = ridersVideo(page).evaluate(
    (video) => new Promise<void>((resolve) => video.addEventListener('pause', () => resolve())),
  );
  await press(page, 'Play');
  await hasPlayedAlong;
  // It may run for a frame or two between being rewound and being stopped.
  await expect.poll(() => videoOf(page), { timeout: 30_000 }).toEqual({ isPaused: true, at: expect.closeTo(0, 0) });

  await press(page, 'Send voice & text feedbacks');
  await press(page, 'OK');
  await expectInFront(page, 'ActivityHome');
  await expect(shown(page, 'Your feedback is sent.')).toBeVisible();
  await press(page, 'OK');
  await expect(shown(page, 'Your feedback is sent.')).toBeHidden();
  expect((await server.received(`${feedbackPath}/uploadAudioUrl`)).at(-1)?.query).toBe('mime=audio%2Faac');
  const uploads = (await server.received('', 'PUT')).filter(({ path }) => path.startsWith('/storage/'));
  expect(uploads.map(({ headers }) => headers['content-type'])).toEqual(['audio/aac', 'audio/aac']);
  expect(await server.received(`${feedbackPath}/sendFeedback`)).toMatchObject([
    { body: { feedback: 'Sit taller', audioIncluded: true } },
  ]);

  const { feedbackVideo } = (await (await server.as(anna))('GET', feedbackPath)).json();
  const length = await page.evaluate(async (path) => {
    const sound = await (await fetch(path)).arrayBuffer();
    return (await new AudioContext().decodeAudioData(sound)).duration;
  }, new URL(feedbackVideo).pathname);
  expect(length).toBeGreaterThan(1);
});
