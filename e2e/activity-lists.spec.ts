import type { Page } from '@playwright/test';
import { expect, type Server, test } from './journey';
import { anna, button, expectInFront, press, shown, signIn } from './steps';

const tab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) });
const toggle = (page: Page, name: string) => page.getByRole('switch', { name });
const upcomingLoads = (server: Server) => server.received('/activities/upcoming');

const scrollDown = async (page: Page) => {
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 2000);
};

test('Anna pages through her bookings and narrows them by one property at a time', async ({ page, server }) => {
  const allStatuses = ['pending', 'accepted', 'declined'];
  const expectLastFilters = (filters: object) =>
    expect.poll(async () => (await upcomingLoads(server)).at(-1)?.body).toEqual(filters);
  const pagesAsked = async () =>
    (await upcomingLoads(server)).map(({ query }) => new URLSearchParams(query).get('skip'));

  await signIn(page, anna);
  await tab(page, 'Activities').click();
  await expect(shown(page, 'Gladly. See you!')).toBeVisible();
  expect(await pagesAsked()).toEqual(['0']);
  await expect.poll(() => scrollDown(page).then(pagesAsked)).toEqual(['0', '5', '10']);
  await expect(shown(page, 'Loading more content')).toBeHidden();
  await scrollDown(page);

  await press(page, 'Filter');
  for (const type of ['Digital', 'Face-to-face', 'Feedback']) {
    await expect(toggle(page, type)).toBeChecked();
    await toggle(page, type).click();
  }
  await expect(button(page, 'OK')).toBeDisabled();
  await toggle(page, 'Face-to-face').click();
  expect(await pagesAsked()).toEqual(['0', '5', '10']);
  await press(page, 'OK');
  await expectLastFilters({ filtersByStatus: allStatuses, filtersByType: ['traditional_training'] });

  const filtersByType = ['training', 'traditional_training', 'feedback'];
  await press(page, 'Filter');
  await page.getByRole('radio', { name: 'Status' }).click();
  await toggle(page, 'Pending').click();
  await toggle(page, 'Declined').click();
  await press(page, 'OK');
  await expectLastFilters({ filtersByStatus: ['accepted'], filtersByType });

  await server.disturb({ path: '/activities/upcoming', times: 1, outcome: { status: 200, body: [] } });
  await press(page, 'Filter');
  await page.getByRole('radio', { name: 'Training type' }).click();
  await press(page, 'OK');
  await expectLastFilters({ filtersByStatus: allStatuses, filtersByType });
  await expect(shown(page, 'Hi!')).toBeVisible();
  await press(page, 'Book training');
  await expectInFront(page, 'TrainersHome');
});

test("Anna saves her trainer's video, though she scrolls on while it comes", async ({ page }) => {
  let letArrive = () => {};
  const mayArrive = new Promise<void>((resolve) => {
    letArrive = resolve;
  });
  await signIn(page, anna);
  await page.route('**/*.mp4', (route) => mayArrive.then(() => route.continue()));
  await tab(page, 'Activities').click();
  await tab(page, 'Feedback').click();
  await button(page, 'Download').first().click();
  await expect.poll(() => scrollDown(page).then(() => button(page, 'Cancel Download').count())).toBe(0);

  const download = page.waitForEvent('download');
  letArrive();
  expect((await download).suggestedFilename()).toBe('tovanik-video.mp4');
  await tab(page, 'Upcoming').click();
  await expect(page.getByRole('alert')).toHaveText('Done!Video is downloaded successfully');
  await press(page, 'Close');
  await expect(page.getByRole('alert')).toBeHidden();
});

test('the tour leads a new rider on from her activities', async ({ page, server }) => {
  await server.control('PATCH', `accounts?${new URLSearchParams({ role: anna.role, email: anna.email })}`, {
    onboarded: false,
  });
  await signIn(page, anna);
  await tab(page, 'Activities').click();
  await expect(shown(page, 'Keep track on upcoming trainings. Also find')).toBeVisible();
  await press(page, 'Next');
  await expectInFront(page, 'TrainersHome');
  expect(await server.received('/users/me', 'PUT')).toEqual([]);
});
