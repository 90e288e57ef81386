import { expect, test } from './journey';
import { anna, button, expectInFront, goBack, openScreen, press, signIn } from './steps';

test('a recorded lesson is watched, saved and deleted', async ({ page }) => {
  await signIn(page, anna);
  await openScreen(page, 'Recordings');
  await expect(button(page, 'Remove')).toHaveCount(4);

  await button(page, /^Play: /)
    .first()
    .click();
  const clip = page.locator('video[src*="/clips/canter.mp4"]').filter({ visible: true });
  await expect.poll(() => clip.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
  await goBack(page);
  await expectInFront(page, 'Recordings');

  const saved = page.waitForEvent('download');
  await button(page, 'Download').first().click();
  await press(page, 'OK');
  expect((await saved).suggestedFilename()).toMatch(/\.mp4$/);
  await expect(page.getByRole('dialog', { includeHidden: true })).toHaveCount(0);

  await button(page, 'Remove').first().click();
  await press(page, 'OK');
  await expect(button(page, 'Remove')).toHaveCount(3);
});
