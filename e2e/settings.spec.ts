import type { Page } from '@playwright/test';
import { invoiceIds } from '../server/database/seedIds';
import { expect, test } from './journey';
import { expectNotice, openProfile, updatesOf } from './profileSteps';
import {
  alertsOf,
  anna,
  button,
  erik,
  expectInFront,
  expectSignedOut,
  expectTabs,
  goBack,
  press,
  restartApp,
  shown,
  trySignIn,
} from './steps';

const notifications = (page: Page) => page.getByRole('switch', { name: 'Notifications / SMS' });

test('a trainer finds payments and marketing in the settings, and stays signed out', async ({ page }) => {
  await openProfile(page, erik);
  await press(page, 'Settings');
  await expect(button(page, 'Payments')).toBeVisible();
  await expect(shown(page, 'ver: 4.56.0')).toBeVisible();
  for (const [row, screen] of [
    ['Marketing for trainers', 'MarketingMaterial'],
    ['Terms of use', 'TermsTrainer'],
    ['About Tovanik', 'About'],
  ] as const) {
    await press(page, row);
    await expectInFront(page, screen);
    await goBack(page);
  }
  await press(page, 'Send feedback');
  await page.getByRole('link', { name: 'support@tovanik.com' }).press('Enter');
  expect(await page.evaluate(() => window.tovanikDriver?.calls('openedLink'))).toEqual(['mailto:support@tovanik.com']);
  await goBack(page);
  await press(page, 'Log out');
  await expectSignedOut(page);
  await restartApp(page);
  await expectSignedOut(page);
});

test.describe('a rider', () => {
  test.beforeEach(({ page }) => openProfile(page, anna));

  test('flips the notifications one update after the other, and is not locked out by a refusal', async ({
    page,
    server,
  }) => {
    await expect(button(page, 'Payments')).toHaveCount(1);
    await expect(button(page, /Marketing for trainers|Digital courses|Tovanik Club/)).toHaveCount(0);
    await page.evaluate(() => window.tovanikDriver?.setPushOptIn(true));
    await expect(notifications(page)).toBeChecked();

    await server.forget();
    await server.disturb({ path: '/users/me', method: 'PUT', delayMs: 1000 });
    await notifications(page).click();
    await notifications(page).click();
    await expect.poll(() => updatesOf(server)).toEqual([{ notifications: false }, { notifications: true }]);
    expect((await server.received('/users/me', 'PUT'))[0]?.status).toBe(200);
    await expect(notifications(page)).toBeChecked();

    await server.disturb({ path: '/users/me', method: 'PUT', outcome: { status: 500 } });
    await notifications(page).click();
    await expect(shown(page, 'Planned failure 500')).toBeVisible();
    await expectNotice(page, 'An unexpected error occurred.');
    await expect(button(page, 'Log out')).toBeVisible();
  });

  test('can leave a profile that an outage hides, and load it again', async ({ page, server }) => {
    await server.disturb({ path: '/users/me', times: 1000, outcome: { status: 500 } });
    await notifications(page).click();
    await expectNotice(page, 'An unexpected error occurred.');
    await press(page, 'Back');
    await expectInFront(page, 'FeedHome');
    await server.forget();
    await press(page, 'Profile');
    // Until this visit's own load has failed, it is the failure of the last one that shows.
    await expect.poll(() => server.received('/users/me', 'GET')).toMatchObject([{ status: 500 }]);
    await expect(shown(page, 'Planned failure 500')).toBeVisible();
    await server.control('DELETE', 'failures');
    await press(page, 'Try again');
    await expect(button(page, 'Log out')).toBeVisible();
  });

  test('deletes the account only when sure, and without an unpaid invoice', async ({ page, server }) => {
    const lastAlert = async () => (await alertsOf(page))?.at(-1);
    const confirm = async () => {
      await press(page, 'Delete account');
      await expectNotice(page, 'Do you really want to delete your profile?');
    };

    await press(page, 'Delete account');
    await press(page, 'Cancel');

    await confirm();
    await expectNotice(page, 'Unfortunately, you can not delete your account with an unpaid invoice.');
    expect(await lastAlert()).toMatchObject({ title: 'Error' });
    expect(await server.received('/users/me', 'DELETE')).toHaveLength(1);

    const trainer = await server.as(erik);
    for (const id of [invoiceIds.open, invoiceIds.overdue])
      await trainer('POST', `/PaymentInvoiceV2/${id}/mark_as_paid`);
    await server.disturb({ path: '/users/me', method: 'DELETE', outcome: { status: 500 } });
    await confirm();
    await expectNotice(page, 'Something went wrong, please try again');
    expect(await lastAlert()).toMatchObject({ title: 'Server error' });

    await confirm();
    await expectSignedOut(page);
    await trySignIn(page, anna);
    await expect.poll(async () => (await server.received('/token')).at(-1)?.status).toBe(400);
  });

  test('changes the password, and is offered the new one afterwards', async ({ page, server }) => {
    const current = page.getByPlaceholder('Current password');
    const alert = page.getByRole('alert');
    await press(page, 'Change password');
    await expect(current).toHaveValue(anna.password);
    await press(page, 'Update');
    await expect(alert).toHaveText('Required field');

    await page.getByPlaceholder('New password').fill('new & better');
    await current.fill('wrong');
    await press(page, 'Update');
    await expect(alert).toHaveText('Old password is incorrect.');
    expect(await updatesOf(server)).toEqual([]);

    await current.fill(anna.password);
    await server.disturb({ path: '/users/me', method: 'PUT', outcome: { status: 400 } });
    await press(page, 'Update');
    await expect(alert).toHaveText('Server error');

    await press(page, 'Update');
    await press(page, 'Change password');
    await expect(current).toHaveValue('new & better');
    await restartApp(page);
    await expectTabs(page);
  });
});

test.describe('in Swedish', () => {
  test.use({ locale: 'sv-SE' });

  test('the courses page knows the rider, who stays signed in', async ({ page, server, context }) => {
    await openProfile(page, anna);
    const address = '/digital-courses/profile/url';
    await server.disturb({
      path: address,
      outcome: { status: 200, body: { coursesProfileUrl: 'http://example.com' } },
    });
    await press(page, 'Digitala kurser');
    await expectNotice(page, 'Serverfel');
    expect(context.pages()).toHaveLength(1);

    const opening = context.waitForEvent('page');
    await server.disturb({ path: address, delayMs: 500 });
    await button(page, 'Digitala kurser').dblclick();
    const courses = await opening;
    await expect(shown(courses, 'Du är inloggad.')).toBeVisible();
    expect(await courses.evaluate(() => [document.referrer, window.opener])).toEqual(['', null]);
    expect(await server.received(address)).toHaveLength(2);

    await restartApp(page);
    await expectTabs(page);
  });
});
