import type { Page } from '@playwright/test';
import { expect, type Server, test } from './journey';
import { anna, enterApp, expectInFront, expectSignedOut, goBack, holdTime, openApp, openLink } from './steps';

const pollsOf = (server: Server) => server.received('/users/me/pending-activities-v2');

const tellOfRequests = (server: Server) =>
  server.control('PATCH', `accounts?${new URLSearchParams({ role: anna.role, email: anna.email })}`, {
    pendingActivities: { upcomings: false, requests: true, feedbacks: false },
  });

const letPass = (page: Page, seconds: number) => page.clock.runFor(seconds * 1000);

test('Anna sees on the tab that a booking request waits, as long as the tabs are in view', async ({ page, server }) => {
  await page.clock.install();
  await openApp(page);
  await expectSignedOut(page);
  await page.clock.fastForward(30_000);
  expect(await pollsOf(server)).toEqual([]);

  await enterApp(page, anna);
  // The dots of the feed's carousels are tabs too.
  const bar = page.getByRole('tablist').filter({ hasText: 'My diary' });
  await expect(bar.getByRole('tab')).toHaveText(['Home', 'TraskTools', 'My diary', 'Search trainer', 'Activities']);
  await expect(bar.getByRole('tab', { selected: true })).toHaveText('Home');
  await expect.poll(() => pollsOf(server)).toHaveLength(1);

  await holdTime(page);
  await server.forget();
  await letPass(page, 10);
  await expect.poll(() => pollsOf(server)).toHaveLength(1);

  const waiting = page.getByRole('tab', { name: 'Waiting for you' });
  await expect(waiting).toBeHidden();
  await tellOfRequests(server);
  // While an answer is on its way, no poll goes out.
  await expect(async () => {
    await letPass(page, 10);
    await expect(waiting).toHaveText('Activities', { timeout: 500 });
  }).toPass();

  await openLink(page, 'tovanik://movie?id=1');
  await expectInFront(page, 'TopicDetails');
  await letPass(page, 0.5);
  await expect(bar).toBeHidden();
  await server.forget();
  await letPass(page, 30);
  expect(await pollsOf(server)).toEqual([]);

  await goBack(page);
  await expect(bar).toBeVisible();
  await expect.poll(() => pollsOf(server)).toHaveLength(1);
});
