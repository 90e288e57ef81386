import { invoiceIds } from '../server/database/seedIds';
import { expect, test } from './journey';
import { anna, button, erik, expectInFront, goBack, holdCall, press, shown, signIn } from './steps';

test('failed cards spoil no others, and a late banner leaves the reader where she is', async ({ page, server }) => {
  for (const path of ['/userStats', '/quote']) await server.disturb({ path, times: 1000, outcome: { status: 500 } });
  await server.disturb({ path: '/trask-tools/analysis/rider/stats-card', outcome: 'hang' });
  const heldCall = holdCall(page, '**/Payment/required_actions');
  await signIn(page, anna);
  await expect(shown(page, 'Hi Anna Svensson')).toBeVisible();
  await expect(shown(page, 'Server error')).toBeVisible();
  await expect(button(page, 'My Analytics')).toBeHidden();

  const saga = page.getByRole('group', { name: 'Saga', exact: true });
  await saga.evaluate((card) => card.scrollIntoView({ block: 'start' }));
  const before = await saga.boundingBox();
  await (await heldCall).continue();
  await expect(button(page, 'You have an unpaid invoice.')).toBeAttached();
  expect(await saga.boundingBox()).toEqual(before);
  expect(await server.received('/Payment/required_actions')).toHaveLength(1);

  await server.control('DELETE', 'failures');
  await press(page, 'You have an unpaid invoice.');
  await expectInFront(page, 'Payments');
  const asErik = await server.as(erik);
  for (const id of [invoiceIds.open, invoiceIds.overdue]) await asErik('POST', `/PaymentInvoiceV2/${id}/mark_as_paid`);
  await goBack(page);
  await expect(page.getByRole('heading', { name: 'My trainings' })).toBeVisible();
  await expect(button(page, 'You have an unpaid invoice.')).toBeHidden();
  await expect(button(page, 'My Analytics')).toBeVisible();

  await saga.getByRole('button', { name: 'Feed', exact: true }).click();
  await expectInFront(page, 'EditHorse');
});

test('the tour leads a new trainer through four tabs, and is saved as done only then', async ({ page, server }) => {
  await server.control('PATCH', `accounts?${new URLSearchParams({ role: erik.role, email: erik.email })}`, {
    onboarded: false,
  });
  await signIn(page, erik);
  const saved = async () => (await server.received('/users/me', 'PUT')).map(({ body }) => body);
  for (const [hint, nextScreen] of [
    ['Access & manage your calendar.', 'ActivityHome'],
    ['Keep track on upcoming trainings, respond', 'PremiumCRMHome'],
    ['Your whole business in one place.', 'TrainersHome'],
    ['This is where riders find and book you.', 'FeedHome'],
  ] as const) {
    await expect(shown(page, hint)).toBeVisible();
    expect(await saved()).toEqual([]);
    await page.getByRole('dialog').filter({ hasText: hint }).getByRole('button', { name: 'Next' }).click();
    await expectInFront(page, nextScreen);
  }
  await expect.poll(saved).toEqual([{ onboarded: true }]);
});
