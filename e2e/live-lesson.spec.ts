import type { Page, WebSocketRoute } from '@playwright/test';
import { expect, test } from './journey';
import { joinAsTrainer, playing, watchDevices, withFakeDevices } from './lessonSteps';
import { anna, button, erik, expectInFront, press, shown, signIn } from './steps';

test.use(withFakeDevices);
// Two pages encode video, which takes its time on a busy machine.
test.slow();
const patiently = expect.configure({ timeout: 40_000 });

/** Anna's first digital lesson is with Erik, her second with Maja. */
const startLesson = async (page: Page, nth: number, mode: RegExp) => {
  await signIn(page, anna);
  await page.getByRole('tab', { name: 'Activities', exact: true }).click();
  await button(page, 'Start').nth(nth).click();
  await press(page, mode);
};

test('a rider and her trainer see and hear each other, and the end stops recording, camera and microphone', async ({
  page,
  browser,
  server,
}) => {
  const openDevices = await watchDevices(page);
  await startLesson(page, 0, /^Video & audio/);
  await press(page, 'Mute');
  await press(page, 'JOIN SESSION');
  await expectInFront(page, 'TrainingPublish');
  await patiently.poll(openDevices).toEqual(['muted audio', 'video']);

  const trainer = await joinAsTrainer(browser, server, erik, 'lesson-seeded-soon');
  await patiently.poll(() => playing(trainer, 'video')).toBe(1);
  await patiently.poll(() => playing(page, 'audio')).toBe(1);
  await press(page, /^Switch between/);
  await patiently.poll(() => playing(page, 'video')).toBe(2);
  await trainer.getByLabel('Camera').uncheck();
  await expect(page.getByRole('img', { name: 'Erik Lundgren' })).toBeVisible();
  await trainer.close();

  await button(page, 'Microphone: Unmute').hover();
  await page.mouse.down();
  await patiently.poll(openDevices).toEqual(['audio', 'video']);
  await page.mouse.up();

  await press(page, 'Record');
  const starts = () => server.received('/training-sessions/lesson-seeded-soon/archive', 'POST');
  await expect.poll(starts).toMatchObject([{ body: { name: 'Erik Lundgren' } }]);
  await press(page, 'Pause');
  await press(page, 'End session');
  await expect(shown(page, 'Rate your session')).toBeVisible();
  const stops = async () => (await server.received('', 'POST')).filter(({ path }) => path.endsWith('/stop'));
  await expect.poll(stops).toMatchObject([{ status: 200 }]);
  await expect.poll(openDevices).toEqual([]);
});

test('a lesson with sound alone comes back after a drop, is rated, and leads to the same time next week', async ({
  page,
  server,
}) => {
  const lines: WebSocketRoute[] = [];
  await page.routeWebSocket('**/hosted/live', (line) => {
    line.connectToServer().onMessage((message) => {
      line.send(message);
      if (String(message).includes('streamCreated')) lines.push(line);
    });
  });
  const openDevices = await watchDevices(page);
  await startLesson(page, 1, /^Audio only/);
  await patiently.poll(() => lines.length).toBe(1);
  expect(await openDevices()).toEqual(['audio']);
  await lines[0]?.close();
  await patiently.poll(() => lines.length).toBe(2);
  await expect(shown(page, 'Connecting...')).toBeHidden();

  await press(page, 'Pause');
  await press(page, 'End session');
  await page.getByRole('radio', { name: '4 / 5' }).click();
  await press(page, 'Submit');
  await expect
    .poll(() => server.received('/activities/ratingSession'))
    .toMatchObject([{ status: 200, body: { SessionId: 'lesson-seeded-second-trainer', AudioRating: 4 } }]);
  await expect(shown(page, /^\w+ \d+ from 11:00\s-\s12:00$/)).toBeVisible();
  await press(page, 'Continue');
  await expectInFront(page, 'BookConfirmation');
  expect(await openDevices()).toEqual([]);
});
