import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { hashToken } from '../../database/passwords';
import type { Invoice, Payment } from '../../database/payments/records';
import { refuse } from '../../http/refusal';
import { languageOf } from '../../http/request';
import type { Text } from '../../reference/texts';
import type { Services } from '../../services';
import { providerToken, publishableKey } from './keys';
import { testCards } from './testCards';

const reasons = {
  number: { en: 'Only test cards are taken here.', sv: 'Här går det bara att använda testkort.' },
  expiry: { en: "The card's expiry date is invalid.", sv: 'Kortets giltighetstid är ogiltig.' },
  cvc: { en: "The card's security code is invalid.", sv: 'Kortets säkerhetskod är ogiltig.' },
  ended: { en: 'This payment is no longer open.', sv: 'Den här betalningen är inte längre öppen.' },
  card_declined: { en: 'Your card was declined.', sv: 'Ditt kort nekades.' },
  payment_intent_authentication_failure: {
    en: 'Your bank could not confirm that it is you.',
    sv: 'Din bank kunde inte bekräfta att det är du.',
  },
} satisfies Record<string, Text>;

const key = { publishableKey: Type.Literal(publishableKey) };
const SheetSecrets = Type.Object({
  ...key,
  setupIntentClientSecret: Type.String(),
  customerEphemeralKeySecret: Type.String(),
});
const TypedCard = Type.Object({
  ...SheetSecrets.properties,
  number: Type.String(),
  expiry: Type.String(),
  cvc: Type.String(),
});
const PaymentSecret = Type.Object({ ...key, clientSecret: Type.String() });
const BankAnswer = Type.Object({
  ...PaymentSecret.properties,
  answer: Type.Union([Type.Literal('approve'), Type.Literal('fail'), Type.Literal('cancel')]),
});

/** 402 carries a sentence for the person. */
const refuseWith = (reason: keyof typeof reasons, request: FastifyRequest) =>
  refuse(402, reasons[reason][languageOf(request)]);

function expiryIn(text: string) {
  const [, month, year] = /^(0[1-9]|1[0-2])\/(\d\d)$/.exec(text) ?? [];
  const expiry = { expMonth: Number(month), expYear: 2000 + Number(year) };
  return Date.UTC(expiry.expYear, expiry.expMonth) > Date.now() ? expiry : null;
}

const intentOf = ({ id, status, last4, failure }: Payment, invoice: Invoice, request: FastifyRequest) => ({
  id,
  status,
  last4,
  amount: invoice.amount,
  currency: invoice.currency,
  payee: invoice.trainer.name,
  lastPaymentError: failure ? { code: failure, message: reasons[failure][languageOf(request)] } : undefined,
});

/** What the browser's card sheet and bank page ask. A secret stands for the sign-in, and travels in the body alone. */
export const paymentSheets =
  ({ database, charges }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const openSetup = (secrets: Static<typeof SheetSecrets>) => {
      const secretHash = hashToken(secrets.setupIntentClientSecret);
      const setup = database.records.cardSetups.find((one) => one.secretHash === secretHash);
      const isOpen = setup?.keyHash === hashToken(secrets.customerEphemeralKeySecret) && !setup.cardId;
      if (!isOpen) throw refuse(404, 'NO_SUCH_SETUP');
      return setup;
    };

    const paymentOf = (secret: string) => {
      const secretHash = hashToken(secret);
      const payment = database.records.payments.find((one) => one.secretHash === secretHash);
      const invoice = database.records.invoices.find(({ id }) => id === payment?.invoiceId);
      if (!payment || !invoice) throw refuse(404, 'NO_SUCH_PAYMENT');
      return { payment, invoice };
    };

    app.post('/hosted/payments/card-sheet', { schema: { body: SheetSecrets } }, async ({ body }) => {
      openSetup(body);
      return { testCards: testCards.slice(0, 3) };
    });

    app.post('/hosted/payments/cards', { schema: { body: TypedCard } }, async (request) => {
      const { body } = request;
      const setup = openSetup(body);
      const testCard = testCards.find(({ number }) => number === body.number.replaceAll(' ', ''));
      if (!testCard) throw refuseWith('number', request);
      const expiry = expiryIn(body.expiry);
      if (!expiry) throw refuseWith('expiry', request);
      if (!/^\d{3}$/.test(body.cvc)) throw refuseWith('cvc', request);
      setup.cardId = providerToken('pm');
      database.records.cards.push({
        id: setup.cardId,
        riderId: setup.riderId,
        brand: testCard.brand,
        last4: testCard.number.slice(-4),
        ...expiry,
        isDefault: false,
      });
      return {};
    });

    app.post('/hosted/payments/intent', { schema: { body: PaymentSecret } }, async (request) => {
      const { payment, invoice } = paymentOf(request.body.clientSecret);
      return intentOf(payment, invoice, request);
    });

    app.post('/hosted/payments/bank-answer', { schema: { body: BankAnswer } }, async (request) => {
      const { payment, invoice } = paymentOf(request.body.clientSecret);
      if (payment.status !== 'RequiresAction') throw refuseWith('ended', request);
      charges.answerBank(payment, invoice, request.body.answer);
      return intentOf(payment, invoice, request);
    });
  };
