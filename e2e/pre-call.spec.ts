import { expect, test } from './journey';
import { watchDevices, withFakeDevices } from './lessonSteps';
import { anna, button, openScreen, press, shown, signIn } from './steps';

test.use(withFakeDevices);
const patiently = expect.configure({ timeout: 40_000 });

test('the check before a lesson grades the real connection, and films only while it is in front', async ({
  page,
  server,
}) => {
  const openDevices = await watchDevices(page);
  await signIn(page, anna);
  await page.getByRole('tab', { name: 'Activities', exact: true }).click();
  await button(page, 'Start').first().click();
  await press(page, /^Video & audio/);

  await patiently(shown(page, /^(Video|Audio): (Excellent|Medium|Poor)$/)).toHaveCount(2);
  await expect
    .poll(async () => (await server.received('/training-sessions/stream/logStreamQualityMetrics'))[0])
    .toMatchObject({ status: 200, body: { sessionId: 'lesson-seeded-soon' } });

  await openScreen(page, 'Feed');
  await expect.poll(openDevices).toEqual([]);
  await openScreen(page, 'Activity');
  await patiently.poll(openDevices).toEqual(['audio', 'video']);
  await press(page, 'Back');
  await expect.poll(openDevices).toEqual([]);
});
