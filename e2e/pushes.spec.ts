import type { Page } from '@playwright/test';
import { riderId, secondTrainerId, trainerId } from '../server/database/seedIds';
import { expect, type Server, test } from './journey';
import {
  alertsOf,
  anna,
  endSignIn,
  erik,
  expectInFront,
  expectSignedOut,
  expectTabs,
  leaveApp,
  openApp,
  openLink,
  press,
  returnToApp,
  shown,
  trySignIn,
} from './steps';

type Notice = { title: string; body: string; additionalData?: Record<string, string>; launchURL?: string };

/** Reaches Anna's phone as soon as the push service knows that it is hers. */
const sendToAnna = (server: Server, notification: Notice) =>
  expect
    .poll(() => server.control('POST', 'push', { tag: { key: 'rider_id', value: riderId }, notification }))
    .toEqual({ reached: 1 });

const banners = (page: Page) => page.getByRole('status').locator('strong');

const englishRequest = { title: 'New booking request', body: 'Moa would like to ride on Friday' };
const swedishRequest = { title: 'Ny bokningsförfrågan', body: 'Moa vill gärna rida på fredag' };

const openWithNotifications = async (page: Page) => {
  await openApp(page);
  await trySignIn(page, anna);
  await press(page, 'OK');
  await expectTabs(page);
};

for (const [locale, own, foreign] of [
  ['en-GB', englishRequest, swedishRequest],
  ['sv-SE', swedishRequest, englishRequest],
] as const) {
  test.describe(`with the phone in ${locale}`, () => {
    test.use({ locale });

    test('a booking request in its language asks for attention; a chat or an achievement shows no banner', async ({
      page,
      server,
    }) => {
      await openWithNotifications(page);
      await sendToAnna(server, {
        title: 'Erik Lundgren',
        body: 'See you at six',
        additionalData: { chatId: `${trainerId}_${riderId}`, messageText: 'See you at six', createdAt: '2026-03-20' },
      });
      await sendToAnna(server, {
        title: 'Well done!',
        body: 'Ten rides',
        additionalData: { achievementId: '10_logged_events', achievementHeading: 'Ten rides' },
      });
      await sendToAnna(server, own);
      const alert = page.getByRole('alertdialog', { name: own.title });
      await expect(alert).toContainText(own.body);
      await alert.getByRole('button', { name: 'OK' }).click();

      await sendToAnna(server, foreign);
      await expect(banners(page)).toHaveText([foreign.title]);
      expect(await alertsOf(page)).toHaveLength(1);
    });
  });
}

test('a pressed banner opens its web page, or else its place in the app', async ({ page, context, server }) => {
  const article = 'https://www.example.com/spring';
  await context.route(article, (route) => route.fulfill({ body: 'Spring is here' }));
  await openWithNotifications(page);
  const additionalData = { deepLink: 'tovanik://diary' };
  await sendToAnna(server, { title: 'Spring', body: 'Get your horse ready', launchURL: article, additionalData });
  const opened = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Spring' }).click();
  await expect(await opened).toHaveURL(article);
  await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();

  await sendToAnna(server, { title: 'Your diary', body: 'How was the ride?', additionalData });
  await page.getByRole('button', { name: 'Your diary' }).click();
  await expectInFront(page, 'TrainingDiaryHome');
});

test('what is written to Anna reaches the phone no more once she has signed out', async ({ page, server }) => {
  await openWithNotifications(page);
  await sendToAnna(server, { title: 'Your diary', body: 'How was the ride?' });
  await press(page, 'Profile');
  await press(page, 'Log out');
  await expectSignedOut(page);
  await expect.poll(async () => server.control('GET', 'devices')).toEqual([expect.objectContaining({ tags: {} })]);
});

test('what a push tells of shows, also on screens that were loaded before it', async ({ page, server }) => {
  await server.control('POST', 'many-messages', { trainerId, riderId, count: 1 });
  await openWithNotifications(page);
  await press(page, 'Chat');
  await expect(shown(page, 'Message 1.')).toBeVisible();

  await test.step('messages that came while the app was away', async () => {
    await leaveApp(page);
    await server.control('POST', 'many-messages', { trainerId, riderId, count: 3 });
    await returnToApp(page);
    await expect(shown(page, 'Message 3.')).toBeVisible();
  });

  await test.step('the first message of a new chat', async () => {
    await server.control('POST', 'many-messages', { trainerId: secondTrainerId, riderId, count: 2 });
    const additionalData = { chatId: `${secondTrainerId}_${riderId}`, messageText: 'Hello', createdAt: '2026-03-20' };
    await sendToAnna(server, { title: 'Maja Lindqvist', body: 'Hello', additionalData });
    await expect(shown(page, 'Message 2.')).toBeVisible();
  });

  for (const [link, list] of [
    ['tovanik://mypayments', '/PaymentInvoiceV2/list'],
    ['tovanik://myactivities', '/activities/upcoming'],
  ] as const) {
    for (const loads of [1, 2]) {
      await openLink(page, link);
      await expect.poll(() => server.received(list)).toHaveLength(loads);
    }
  }
});

test.describe('the question about notifications', () => {
  const question = (page: Page) => page.getByRole('dialog').filter({ hasText: 'Enable Notifications' });

  const postponedUntil = (page: Page) =>
    page.evaluate(() => Number(localStorage.getItem('@TVK:NotNow:PERMISSION_PN_GENERAL')));

  test.beforeEach(({ server }) =>
    server.control('PATCH', `accounts?${new URLSearchParams({ role: anna.role, email: anna.email })}`, {
      notifications: false,
    }),
  );

  test('comes once a week on a phone, whoever signs in, and "OK" turns them on', async ({ page, server }) => {
    const now = Date.parse('2026-03-20T12:00:00Z');
    const aWeekLater = now + 168 * 3_600_000;
    await page.clock.setFixedTime(now);
    await openApp(page);
    await trySignIn(page, anna);
    await expect(question(page)).toBeVisible();
    expect(await postponedUntil(page)).toBe(aWeekLater);
    await page.getByRole('button', { name: 'Not now' }).click();
    await expectTabs(page);

    await endSignIn(page, server, anna);
    await page.clock.setFixedTime(aWeekLater - 1);
    await trySignIn(page, erik);
    await expectTabs(page);
    await expect(question(page)).toBeHidden();

    await endSignIn(page, server, erik);
    await page.clock.setFixedTime(aWeekLater);
    await trySignIn(page, anna);
    await question(page).getByRole('button', { name: 'OK' }).click();
    await expect
      .poll(async () => (await server.received('/users/me', 'PUT')).map(({ body }) => body))
      .toEqual([{ notifications: true }]);
    await expect.poll(async () => (await server.control('GET', 'devices'))[0]).toMatchObject({ optedIn: true });
  });

  test('does no harm when the answer is not saved', async ({ page, server }) => {
    await server.control('PATCH', 'settings', { logLevels: { '*': 4 } });
    await server.disturb({ path: '/users/me', method: 'PUT', outcome: { status: 500 } });
    await page.clock.install();
    await openApp(page);
    await trySignIn(page, anna);
    await question(page).getByRole('button', { name: 'OK' }).click();
    await expectTabs(page);
    await expect.poll(() => server.received('/users/me', 'PUT')).toHaveLength(1);
    await page.clock.fastForward(10_000);
    await expect
      .poll(async () => (await server.received('/client-log', 'POST')).flatMap(({ body }) => Object(body).events))
      .toEqual([expect.objectContaining({ logLevel: 4, message: 'Error toggling notifications' })]);
    await expectTabs(page);
  });
});
