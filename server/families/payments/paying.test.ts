/*
 * Tests how an invoice gets paid: by a card charged at once, by a card that needs the bank's
 * approval, or in cash. Most cases first open a long poll, then act as the app and the bank, and
 * check what the poll answers and what the invoice has become. The last group adds a card through
 * the provider's form and shows which step each refusal belongs to.
 */
import { friendSignIn } from '../../database/accounts';
import { cardIds, invoiceIds } from '../../database/seedIds';
import { type Caller, paymentServer, refusalOf } from './payments.testing';

const world = paymentServer();
const { open } = invoiceIds;

/**
 * Without arguments Anna pays the open invoice. Defaults are worked out at each call, so they use
 * the current test's caller.
 */
const pay = (id: string = open, caller = world.anna) =>
  caller('POST', `/PaymentInvoice/${id}/create_intent?confirmedBySdk=true`);
const confirm = (id: string) => world.anna('POST', `/PaymentIntent/${id}/confirm`);

/** Gives the row that it answers with, once the server holds it. */
async function startPoll(id: string = open, caller = world.anna) {
  const path = `/PaymentInvoiceV2/list/${id}/longPollPayment`;
  const row = caller('GET', path).then((answer) => answer.json());
  // Asks the server's request log until the poll appears in it. Paying earlier could finish the
  // payment before anyone listens, and the poll would then prove nothing.
  while ((await world.server.app.inject(`/test-controls/requests?path=${path}`)).json().length === 0);
  // The promise is wrapped in an object because an async function that returned it bare would wait
  // for it, and the test would hang before it could pay.
  return { row };
}

/**
 * Makes the card the default, since that is the one charged, and stops at the point where the bank
 * must answer. The payment's id is not in the reply, so it is looked up by the client secret.
 */
async function beginWith(cardId: string) {
  await world.anna('POST', `/Paymentmethod/default?paymentMethodId=${cardId}`);
  const { client_secret: clientSecret, status } = (await pay()).json();
  expect(status).toBe('requires_action');
  const { id } = (await world.provider('intent', { clientSecret })).json();
  return { id, answerBank: (answer: string) => world.provider('bank-answer', { clientSecret, answer }) };
}

describe('paying', () => {
  it('holds the poll until the card is charged, mails the receipt, and refuses a second payment', async () => {
    const { row } = await startPoll();
    expect((await pay()).json().status).toBe('succeeded');
    expect(await row).toMatchObject({ id: open, paymentStatus: 'Done', paymentType: 'Stripe' });
    expect((await world.invoice(open)).paymentDate).toBeDefined();
    // The text itself is the error, because the app shows it to the user.
    expect(refusalOf(await pay())).toEqual([409, 'This invoice is already paid.']);
    expect(await world.mails()).toMatchObject([{ to: 'anna@example.com', subject: expect.stringMatching(/^Receipt/) }]);
    const reminder = await world.erik('POST', `/PaymentInvoice/notifications/sendReminder/${open}`);
    expect(refusalOf(reminder)).toEqual([409, 'This invoice is already paid.']);
  });

  it('charges a 3-D Secure card only after the bank has approved and the app has confirmed', async () => {
    const { row } = await startPoll();
    const { id, answerBank } = await beginWith(cardIds.secure);
    // Confirming ahead of the bank must not charge the card.
    expect((await confirm(id)).statusCode).toBe(409);
    expect((await answerBank('approve')).json().status).toBe('RequiresConfirmation');
    // The bank's approval alone doesn't pay: the invoice stays in Processing until the app
    // confirms.
    expect((await world.invoice(open)).status).toBe('Processing');
    await confirm(id);
    expect((await row).paymentStatus).toBe('Done');
    expect((await confirm(id)).statusCode).toBe(409);
  });

  // The declined card fails even though the bank approves. Cancelling is no failure: the invoice
  // returns to Waiting without an error code. All three end the poll.
  it.each([
    [cardIds.declined, 'approve', 'Failed', 'card_declined'],
    [cardIds.secure, 'fail', 'Failed', 'payment_intent_authentication_failure'],
    [cardIds.secure, 'cancel', 'Waiting', undefined],
  ])('with %s and the answer "%s" leaves the invoice %s', async (cardId, answer, status, code) => {
    const { row } = await startPoll();
    const { id, answerBank } = await beginWith(cardId);
    expect((await answerBank(answer)).json().lastPaymentError?.code).toBe(code);
    expect((await row).paymentStatus).toBe(status);
    // A try that has ended can't be revived by a later approval; the rider has to begin a new one.
    expect((await answerBank('approve')).statusCode).toBe(402);
    expect((await confirm(id)).statusCode).toBe(409);
  });

  it('lets no try through that a newer one, or cash, has overtaken', async () => {
    const first = await beginWith(cardIds.secure);
    await first.answerBank('approve');
    const second = await beginWith(cardIds.secure);
    // The bank approved the first try, but beginning the second has replaced it, so only one of
    // them can ever charge.
    expect((await confirm(first.id)).statusCode).toBe(409);
    await second.answerBank('approve');
    await world.erik('POST', `/PaymentInvoiceV2/${open}/mark_as_paid`);
    expect((await confirm(second.id)).statusCode).toBe(409);
    // The invoice is already paid, so this poll answers at once. Cash shows that the approved card
    // payment did not get in afterwards.
    expect((await (await startPoll()).row).paymentType).toBe('Cash');
  });

  it('asks the rider to act until nothing is owed', async () => {
    const actions = async () => (await world.anna('GET', '/Payment/required_actions')).json().requiredActions;
    await pay();
    // Anna has a second unpaid invoice, the overdue one, so paying the first doesn't clear the
    // action.
    expect(await actions()).toEqual([{ type: 'UNPAID_INVOICE' }]);
    await pay(invoiceIds.overdue);
    expect(await actions()).toEqual([]);
  });
});

describe('a new card', () => {
  const card = { number: '4242 4242 4242 4242', expiry: '12/99', cvc: '123' };
  const beginSetup = async (caller: Caller) => (await caller('POST', '/Paymentmethod/setup')).json();

  it('is charged only once it is saved and preferred; a refused payment ends the poll', async () => {
    const lisa = await world.server.as(friendSignIn);
    const tryToPay = async () => (await pay(invoiceIds.withoutCard, lisa)).json();
    const { row } = await startPoll(invoiceIds.withoutCard, lisa);
    // The three refusals come in order: no setup begun, then a setup without a card, then a card
    // that is not the default.
    expect(await tryToPay()).toEqual({ error: 'RIDER_NO_STRIPE_ACCOUNT' });
    expect((await row).paymentStatus).toBe('Waiting');

    const setup = await beginSetup(lisa);
    const prefer = (caller: Caller) => caller('POST', `/Paymentmethod/default?setupIntentId=${setup.setupIntentId}`);
    expect(await tryToPay()).toEqual({ error: 'NO_PAYMENT_METHODS' });
    expect((await prefer(lisa)).statusCode).toBe(404);
    await world.provider('cards', { ...setup, ...card });
    expect(await tryToPay()).toEqual({ error: 'NO_DEFAULT_PAYMENT_METHOD' });
    // A setup belongs to the rider who began it, so Anna can't claim Lisa's card.
    expect((await prefer(world.anna)).statusCode).toBe(404);
    await prefer(lisa);
    expect((await tryToPay()).status).toBe('succeeded');

    // A setup takes one card and is then used up.
    expect((await world.provider('cards', { ...setup, ...card })).statusCode).toBe(404);
    expect((await lisa('GET', '/Paymentmethod')).json()).toMatchObject([
      { isDefault: true, card: { brand: 'visa', expMonth: 12, expYear: 2099, last4: '4242' } },
    ]);
  });

  // Each change replaces one field of an otherwise valid form. The digits of the first number fail
  // the usual card checksum: they add up to 44, which is no multiple of ten.
  it.each([
    [{ number: '4111 1111 1111 4242' }, 402],
    [{ expiry: '01/20' }, 402],
    [{ expiry: '13/99' }, 402],
    [{ cvc: '1' }, 402],
    [{ customerEphemeralKeySecret: 'ek_guessed' }, 404],
  ])('is refused with %j, and nothing typed is recorded', async (change, status) => {
    const setup = await beginSetup(world.anna);
    expect((await world.provider('cards', { ...setup, ...card, ...change })).statusCode).toBe(status);
    // Three is what Anna had before, so the refused card was not stored.
    expect((await world.anna('GET', '/Paymentmethod')).json()).toHaveLength(3);
    // The space before 4242 matches the number as typed, and the other half matches client
    // secrets; neither may reach the request log.
    expect((await world.server.app.inject('/test-controls/requests')).body).not.toMatch(/ 4242|_secret_/);
  });
});
