import type { Page } from '@playwright/test';
import { newTrainerSignIn } from '../server/database/accounts';
import { cardIds, invoiceIds } from '../server/database/seedIds';
import { expect, type Server, test } from './journey';
import { expectNotice } from './profileSteps';
import { anna, button, erik, expectInFront, fillIn, openLink, press, shown, signIn, tab } from './steps';

const LIST = '/PaymentInvoiceV2/list';

const openPayments = async (page: Page, person: Parameters<typeof signIn>[1]) => {
  await signIn(page, person);
  await openLink(page, 'tovanik://mypayments');
  await expect(page.getByRole('heading', { name: 'Transactions' })).toBeVisible();
};

const rows = (page: Page, flag: string) => page.getByRole('button', { name: new RegExp(`(To|From): .* ${flag}`) });

const preferCard = async (server: Server, cardId: string) =>
  (await server.as(anna))('POST', `/Paymentmethod/default?paymentMethodId=${cardId}`);

/** From the list: the unpaid invoice that has waited longest. */
const payOldest = async (page: Page) => {
  await rows(page, '(Waiting|Failed)').first().click();
  await press(page, 'PAY NOW');
  await expect(shown(page, 'Your invoice will be paid now.')).toBeVisible();
  await press(page, 'OK');
};

test('a rider whose card is declined pays with another through 3-D Secure, and gets the receipt', async ({
  page,
  server,
}) => {
  await server.control('PATCH', 'settings', { logLevels: { '*': 1 } });
  await preferCard(server, cardIds.declined);
  await openPayments(page, anna);
  await expect(tab(page, 'Draft')).toBeHidden();
  await tab(page, 'Unpaid').click();
  await expect(rows(page, 'Done')).toHaveCount(0);

  await payOldest(page);
  await press(page, 'Approve');
  await page.getByRole('alertdialog', { name: 'Card declined' }).getByRole('button').click();
  await expect(rows(page, 'Failed')).toHaveCount(1);

  await preferCard(server, cardIds.secure);
  // In the order of their sending: the poll and the payment race to the server.
  const asked: string[] = [];
  page.on('request', (request) => asked.push(new URL(request.url()).pathname));
  await payOldest(page);
  await press(page, 'Approve');
  // The poll and the refresh of the list race: the paid invoice stays here as "Done", or is gone.
  await expect(rows(page, 'Waiting')).toHaveCount(1);
  await expect(rows(page, 'Failed')).toHaveCount(0);

  expect(asked.filter((path) => /^\/Payment(Invoice|Intent)/.test(path) && path !== LIST)).toEqual([
    `/PaymentInvoiceV2/${invoiceIds.overdue}`,
    `${LIST}/${invoiceIds.overdue}/longPollPayment`,
    `/PaymentInvoice/${invoiceIds.overdue}/create_intent`,
    expect.stringMatching(/^\/PaymentIntent\/.+\/confirm$/),
  ]);
  const log = async () => JSON.stringify((await server.received('/client-log', 'POST')).map(({ body }) => body));
  await expect.poll(log).toContain('Confirming payment intent');
  expect(await log()).not.toContain('_secret');

  await tab(page, 'Paid').click();
  await rows(page, 'Done').filter({ hasText: 'Face-to-face' }).first().click();
  await expect(page.getByRole('heading', { name: 'Receipt' })).toBeVisible();
  await expect(shown(page, /^VAT: [\d.]+ SEK \(25%\)$/)).toBeVisible();
  await expect(shown(page, 'Transaction fee')).toBeHidden();
});

test('a trainer filters and pages the invoices, swipes one draft away and sends another', async ({ page, server }) => {
  const searches = async () =>
    (await server.received(LIST)).map(({ query }) => {
      const { filter, sort, ct } = Object.fromEntries(new URLSearchParams(query));
      return `${filter} ${sort}${ct ? ' further' : ''}`;
    });
  await openPayments(page, erik);
  await rows(page, '(Waiting|Done)').first().hover();
  await page.mouse.wheel(0, 3000);
  await expect.poll(searches).toContain('All DateDesc further');
  await press(page, 'Hide drafts');
  await expect.poll(searches).toContain('PaidAndNotPaid DateDesc');
  await tab(page, 'Unpaid').click();
  await expect.poll(searches).toContain('NotPaid DateAsc');
  await expect(button(page, 'Oldest')).toBeVisible();

  await tab(page, 'Draft').click();
  const draft = rows(page, 'Cancelled');
  const deleteDraft = async () => {
    await draft.hover();
    const { x = 0, y = 0, width = 0 } = (await draft.boundingBox()) ?? {};
    await page.mouse.move(x + width - 30, y + 40);
    await page.mouse.down();
    await page.mouse.move(x + width - 200, y + 40, { steps: 8 });
    await page.mouse.up();
    await draft.locator('../..').getByRole('button', { name: 'Delete' }).click();
    await expect(shown(page, 'If you remove this draft, you will not be able to recreate it.')).toBeVisible();
    await press(page, 'OK');
    await expect(draft).toBeHidden();
  };
  const path = `/PaymentInvoiceV2/${invoiceIds.cancelledDraft}`;
  await server.disturb({ path, times: 1, outcome: { status: 500, body: {} } });
  await deleteDraft();
  await expect(shown(page, 'Error while loading')).toBeVisible();
  await press(page, 'Try again');
  await deleteDraft();
  await expect
    .poll(async () => (await server.received(path, 'DELETE')).map(({ status }) => status))
    .toEqual([500, 200]);
  await expect(rows(page, 'Draft')).toHaveCount(1);

  await rows(page, 'Draft').click();
  await press(page, 'Send');
  await press(page, 'OK');
  await expectNotice(page, 'Invoice created successfully');
  await expectInFront(page, 'Payments');
  await expect(shown(page, /^You haven't created any invoices/)).toBeVisible();
});

test('a trainer adds the first bank account, which can then neither be changed nor deleted', async ({
  page,
  server,
}) => {
  const johan = await server.as(newTrainerSignIn);
  const { url } = (await johan('POST', '/Account/configure/company')).json();
  await page.request.post(`${server.address}${new URL(url).pathname}`, { form: { choice: 'complete' } });
  await openPayments(page, newTrainerSignIn);
  await press(page, 'Add account');
  await press(page, 'Currency');
  await shown(page, 'SEK', { exact: true }).click();
  await expect(shown(page, /is required/)).toHaveCount(0);
  await press(page, 'Save');
  await expect(shown(page, /is required/)).toHaveText(['Country is required', 'Bank account is required']);

  await press(page, 'Select country');
  await fillIn(page, { Search: 'swe' });
  await press(page, 'Sweden');
  await fillIn(page, { IBAN: 'SE45 5000' });
  await press(page, 'Save');
  await expect(shown(page, 'The IBAN you entered is invalid.')).toHaveCount(2);
  await press(page, 'OK');

  await server.forget();
  const account_number = 'SE45 5000 0000 0583 9825 7466';
  await fillIn(page, { IBAN: account_number });
  await button(page, 'Save').evaluate((save: HTMLElement) => {
    save.click();
    save.click();
  });
  await expect(shown(page, 'Congratulations – now you can receive payments!')).toBeVisible();
  await press(page, 'OK');

  await shown(page, '**** 7466').click();
  await expect(page.getByRole('switch')).toBeDisabled();
  await expect(button(page, 'DELETE BANK')).toBeDisabled();
  await press(page, 'Save');
  await expectInFront(page, 'Payments');
  const writes = (await server.received()).filter(({ path }) => path.startsWith('/Bankaccount'));
  expect(writes.map(({ body }) => body)).toEqual([
    { external_account: { country: 'SE', currency: 'SEK', account_number }, default_for_currency: true },
  ]);
});
