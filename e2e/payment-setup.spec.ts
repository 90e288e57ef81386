import type { Page } from '@playwright/test';
import { friendSignIn, newTrainerSignIn } from '../server/database/accounts';
import { expect, test } from './journey';
import { button, fillIn, openLink, press, shown, signIn } from './steps';

const providerPageAfter = async (page: Page, name: string) =>
  (await Promise.all([page.context().waitForEvent('page'), press(page, name)]))[0];

test('a rider adds a first card; only a test card is taken', async ({ page, server }) => {
  await signIn(page, friendSignIn);
  await openLink(page, 'tovanik://mypayments');
  await expect(shown(page, /^You have discovered a new feature/)).toBeVisible();

  await press(page, 'Add card');
  await expect(shown(page, /^TEST MODE/)).toBeVisible();
  await fillIn(page, { 'Card number': '4111111111111111', Expiry: '1299', CVC: '123' });
  await press(page, 'Save card');
  await expect(shown(page, 'Only test cards are taken here.')).toBeVisible();

  await press(page, /^Needs 3-D Secure/);
  await press(page, 'Save card');
  await expect(shown(page, 'Your payment method is successfully set up for future payments')).toBeVisible();
  await press(page, 'OK');
  await expect(page.getByRole('radio', { name: /visa 3220/ })).toBeChecked();
  expect(JSON.stringify(await server.received())).not.toMatch(/_secret_|4111 1111/);
});

test("a trainer sets up payouts on the provider's pages", async ({ page, server }) => {
  await signIn(page, newTrainerSignIn);
  await openLink(page, 'tovanik://mypayments');

  const unsupported = { status: 400, body: { error: 'XY is not currently supported by Stripe.' } };
  await server.disturb({ path: '/Account/configure/individual', outcome: unsupported });
  await press(page, 'GO TO STRIPE');
  await press(page, 'Individual');
  await expect(page.getByRole('alertdialog', { name: 'Country not supported' })).toBeVisible();
  await press(page, 'OK');

  await press(page, 'GO TO STRIPE');
  const provider = await providerPageAfter(page, 'Company');
  await expect(shown(provider, 'Business type: company')).toBeVisible();
  await Promise.all([provider.waitForEvent('close'), press(provider, 'Complete with test data').catch(ignoreClosing)]);
  await expect(shown(page, 'There are currently no accounts')).toBeVisible();

  await press(page, 'Edit my KYC information');
  const again = await providerPageAfter(page, 'PROCEED');
  await press(again, 'Let the link expire').catch(ignoreClosing);
  await expect(shown(page, /the external link has expired/)).toBeVisible();
  await press(page, 'OK');
  await expect(button(page, 'Add account')).toBeVisible();
});

/** The provider's tab closes itself, at times before the press on it has been reported. */
function ignoreClosing(error: Error) {
  if (!error.message.includes('has been closed')) throw error;
}
