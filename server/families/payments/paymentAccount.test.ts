/*
 * Tests the trainer's side of the payment provider: opening an account, finishing it on the hosted
 * page, managing bank accounts, seeing payouts and asking for help. The first test follows one new
 * trainer through the whole course, where each step relies on the state left by the one before.
 * The others mostly start from a trainer whose account is already set up.
 */
import { newTrainerSignIn, trainerSignIn } from '../../database/accounts';
import { riderId } from '../../database/seedIds';
import { type Caller, paymentServer, refusalOf } from './payments.testing';

const world = paymentServer();

const accountOf = async (trainer: Caller) => (await trainer('GET', '/Account')).json();
/**
 * Submits the hosted page's form as a browser would. Only the path of the link is used, because
 * the request is injected into the server without a network.
 */
const choose = (url: string, choice: string) =>
  world.server.app.inject({
    method: 'POST',
    url: new URL(url).pathname,
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    payload: `choice=${choice}`,
  });

it("takes a trainer from no account to one that lacks only a bank account, through the provider's page", async () => {
  const johan = await world.server.as(newTrainerSignIn);
  const actions = async () => (await johan('GET', '/Payment/required_actions')).json().requiredActions;
  const product = { productName: 'Rope', vat: '', amount: 500, count: '1', productType: 'product' };
  const invoice = { currency: 'SEK', dueIn: 7, riderId, debitable: true, amount: '500', products: [product] };
  expect((await johan('GET', '/Account')).statusCode).toBe(404);
  // The word undefined is a valid value in the path, but it can't open an account for a trainer
  // who has none.
  expect((await johan('POST', '/Account/configure/undefined')).statusCode).toBe(400);

  const { url } = (await johan('POST', '/Account/configure/company')).json();
  // The account exists as soon as the link is made, before the page has been filled in.
  expect((await johan('GET', '/users/me')).json().stripeAccountId).toMatch(/^acct_/);
  expect((await world.server.app.inject(new URL(url).pathname)).body).toContain('TEST MODE');
  // One extra character spoils the link, which must lead to the expired page and leave the account
  // as it was.
  expect((await choose(`${url}x`, 'complete')).body).toContain('href="tovanik://mypayments/connect/expired"');
  await choose(url, 'later');
  expect(await actions()).toEqual([{ type: 'CURRENTLY_DUE_REQUIREMENTS', deadline: expect.any(String) }]);
  // Johan now has an account, so the code differs from the one for having none, but it isn't
  // verified yet.
  expect(refusalOf(await johan('POST', '/PaymentInvoiceV2', invoice))).toEqual([400, 'STRIPE_ACCOUNT_NOT_CONFIGURED']);

  expect((await choose(url, 'complete')).body).toContain('href="tovanik://mypayments/connect/success"');
  // The missing bank account neither counts as a required action nor stops him from sending
  // invoices.
  expect((await accountOf(johan)).requirements.currently_due).toEqual(['external_account']);
  expect(await actions()).toEqual([]);
  expect((await johan('POST', '/PaymentInvoiceV2', invoice)).statusCode).toBe(200);
});

it('leads a browser back to our own app only', async () => {
  const wayBack = async (origin: string) => {
    // Erik already has an account, so undefined is accepted here. The origin header tells the
    // server where the browser came from.
    const { url } = (await world.erik('POST', '/Account/configure/undefined', undefined, { origin })).json();
    return /href="([^"]+)"/.exec((await choose(url, 'later')).body)?.[1];
  };
  // A known origin gets its own address back, with the app link carried in the fragment. An
  // unknown origin is ignored and the plain app link is used.
  expect(await wayBack('http://localhost:8081')).toMatch(/^http:\/\/localhost:8081\/#link=tovanik/);
  expect(await wayBack('https://elsewhere.example')).toBe('tovanik://mypayments/connect/success');
});

it('opens no account in a country that the provider lacks', async () => {
  const johan = await world.server.as(newTrainerSignIn);
  await johan('PUT', '/users/me', { country: 'Iceland' });
  expect((await johan('POST', '/Account/configure/individual')).json().error).toMatch(/^IS is not currently supported/);
  // The refusal must come before the account is stored, or this would find one.
  expect((await johan('GET', '/Account')).statusCode).toBe(404);
});

it('keeps exactly one default bank account for each currency', async () => {
  const add = (currency: string, account_number: string) =>
    world.erik('POST', '/Bankaccount', {
      external_account: { country: 'SE', currency, account_number },
      default_for_currency: true,
    });
  // Shortens each account to its last four digits, with a star for the default of its currency.
  const banks = async () =>
    (await accountOf(world.erik)).external_accounts.data.map(
      (bank: { last4: string; default_for_currency: boolean }) =>
        `${bank.last4}${bank.default_for_currency ? '*' : ''}`,
    );

  // The last digit is 7 where the valid number used below ends in 6, so the IBAN's check digits no
  // longer fit.
  expect(refusalOf(await add('SEK', 'SE45 5000 0000 0583 9825 7467'))).toEqual([
    400,
    'The IBAN you entered is invalid.',
  ]);
  await add('EUR', 'SE3550000000054910000003');
  const path = `/Bankaccount/${(await add('SEK', 'SE45 5000 0000 0583 9825 7466')).json().id}`;
  // 7466 has taken the star for SEK from 1180, while 0003 has its own for EUR. Spaces in a typed
  // IBAN are accepted.
  expect(await banks()).toEqual(['1180', '3003', '0003*', '7466*']);

  // A default can be neither removed nor switched off, since its currency would be left without
  // one. Another account has to become the default first, as happens next.
  expect((await world.erik('DELETE', path)).statusCode).toBe(400);
  expect((await world.erik('PUT', path, { default_for_currency: false })).statusCode).toBe(400);
  await world.erik('PUT', '/Bankaccount/ba_erik_savings', { default_for_currency: true });
  await world.erik('DELETE', path);
  expect(await banks()).toEqual(['1180*', '3003', '0003*']);
});

it('lists payouts of every status, and mails one to its trainer alone', async () => {
  const payouts: { id: string; status: string }[] = (await world.erik('GET', '/Payout')).json();
  expect(new Set(payouts.map(({ status }) => status))).toEqual(new Set(['in_transit', 'paid', 'failed']));
  const path = `/Payout/${payouts[0]?.id}/send_mail`;
  expect((await (await world.server.as(newTrainerSignIn))('POST', path)).statusCode).toBe(404);
  await world.erik('POST', path);
  expect(await world.mails()).toMatchObject([{ to: 'erik@example.com' }]);
});

// The body is either one quoted JSON text or empty. When it is empty, the mail must give the
// trainer's own address.
it.each([
  ['"070-123"', '070-123'],
  ['', 'erik@example.com'],
])('takes the request for help %j', async (payload, contact) => {
  // Signs in by hand to send the payload exactly as written, also an empty body that is declared
  // as JSON.
  const { access_token: token } = await world.server.signIn(trainerSignIn);
  const headers = { authorization: `Bearer ${token}`, 'content-type': 'application/json' };
  await world.server.app.inject({ method: 'POST', url: '/payment/kyc_help', headers, payload });
  expect((await world.mails())[0]?.text).toContain(contact);
});
