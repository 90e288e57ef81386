/*
 * Lets a trainer add, change and remove the bank accounts for payouts, and list their payouts or
 * have one mailed. The routes first find the trainer's own payment account or payouts, then look
 * for the id within those, so somebody else's id is simply not found. Together they keep one
 * default account per currency: the first becomes it, and it can be replaced but not unset or
 * deleted.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { paymentAccountOf } from '../../database/payments/invoices';
import type { BankAccount, PaymentAccount } from '../../database/payments/records';
import { payoutRecord } from '../../database/payments/views';
import { moneyText } from '../../hosted/payment-provider/charges';
import { providerToken } from '../../hosted/payment-provider/keys';
import { refuse } from '../../http/refusal';
import { languageOf, signedInTrainer } from '../../http/request';
import { countries } from '../../reference/countries';
import type { Services } from '../../services';
import { byId } from './ownInvoices';

/** The app shows these as they come. */
const reasons = {
  noAccount: { en: 'Set up your payment account first.', sv: 'Skapa ditt betalkonto först.' },
  iban: { en: 'The IBAN you entered is invalid.', sv: 'IBAN-numret du angav är ogiltigt.' },
  country: { en: 'Payouts are not made to this country.', sv: 'Utbetalningar görs inte till det här landet.' },
  isDefault: {
    en: 'Make another account the default for this currency first.',
    sv: 'Välj först ett annat konto som förvalt för valutan.',
  },
};

const NewBankAccount = Type.Object({
  external_account: Type.Object({
    country: Type.String(),
    currency: Type.String({ pattern: '^[A-Za-z]{3}$' }),
    account_number: Type.String(),
  }),
  default_for_currency: Type.Boolean(),
});
/**
 * Keeps the checks of byId and adds the body.
 */
const Change = { schema: { ...byId.schema, body: Type.Object({ default_for_currency: Type.Boolean() }) } };

/**
 * Makes the refusal without throwing it, so callers write throw themselves. The message is a
 * sentence in the caller's language instead of a code.
 */
const refuseWith = (reason: keyof typeof reasons, request: FastifyRequest) =>
  refuse(400, reasons[reason][languageOf(request)]);

function isIban(number: string): boolean {
  // Two letters, two check digits and 11 to 30 more characters, so 15 to 34 in all.
  if (!/^[A-Z]{2}\d\d[A-Z\d]{11,30}$/.test(number)) return false;
  // The first four characters move to the end and letters become numbers from A = 10 to Z = 35: a
  // number starting with SE45 ends in 281445.
  const digits = (number.slice(4) + number.slice(0, 4)).replace(/[A-Z]/g, (letter) => `${parseInt(letter, 36)}`);
  // BigInt, because a Number would lose digits at this length and give a wrong remainder.
  return BigInt(digits) % BigInt(97) === BigInt(1);
}

function makeDefault({ bankAccounts }: PaymentAccount, chosen: BankAccount): void {
  // With a and b in sek and c in eur, choosing b clears a, sets b and leaves c alone. The chosen
  // account must already be in the list, or the currency would end up with no default.
  for (const bank of bankAccounts) if (bank.currency === chosen.currency) bank.default_for_currency = bank === chosen;
}

/** Where a trainer's money goes, and what has gone there. */
export const bankAccounts =
  ({ database, mails }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const accountOf = (request: FastifyRequest) => {
      const account = paymentAccountOf(database.records, signedInTrainer(request).id);
      if (!account) throw refuseWith('noAccount', request);
      return account;
    };
    const bankOf = (account: PaymentAccount, id: string) => {
      const bank = account.bankAccounts.find((one) => one.id === id);
      if (!bank) throw refuse(404, 'BANK_ACCOUNT_NOT_FOUND');
      return bank;
    };
    const payoutsOf = (request: FastifyRequest) => {
      const { id } = signedInTrainer(request);
      return database.records.payouts.filter(({ trainerId }) => trainerId === id);
    };

    app.post('/Bankaccount', { schema: { body: NewBankAccount } }, async (request) => {
      const account = accountOf(request);
      const { external_account: typed, default_for_currency: asDefault } = request.body;
      // "se45 5000" becomes "SE455000", the form that isIban expects.
      const number = typed.account_number.replace(/\s/g, '').toUpperCase();
      if (!countries.some(({ code, stripeIsSupported }) => code === typed.country && stripeIsSupported))
        throw refuseWith('country', request);
      if (!isIban(number)) throw refuseWith('iban', request);
      // One spelling for storage, as makeDefault compares currencies exactly.
      const currency = typed.currency.toLowerCase();
      // Must be worked out before the push, after which the new account itself would make it
      // false. With no accounts yet, every gives true.
      const isFirst = account.bankAccounts.every((other) => other.currency !== currency);
      // Of the account number, just the last four characters are kept.
      const bank = {
        id: providerToken('ba'),
        country: typed.country,
        currency,
        last4: number.slice(-4),
        default_for_currency: false,
      };
      account.bankAccounts.push(bank);
      if (asDefault || isFirst) makeDefault(account, bank);
      return bank;
    });

    app.put('/Bankaccount/:id', Change, async (request) => {
      const account = accountOf(request);
      const bank = bankOf(account, request.params.id);
      // False for an account that isn't the default changes nothing; for the default it is
      // refused, as no successor is named.
      if (request.body.default_for_currency) makeDefault(account, bank);
      else if (bank.default_for_currency) throw refuseWith('isDefault', request);
      return bank;
    });

    app.delete('/Bankaccount/:id', byId, async (request) => {
      const account = accountOf(request);
      const bank = bankOf(account, request.params.id);
      if (bank.default_for_currency) throw refuseWith('isDefault', request);
      account.bankAccounts = account.bankAccounts.filter((other) => other !== bank);
      return {};
    });

    app.get('/Payout', async (request) => payoutsOf(request).map(payoutRecord));

    app.post('/Payout/:id/send_mail', byId, async (request) => {
      const payout = payoutsOf(request).find(({ id }) => id === request.params.id);
      if (!payout) throw refuse(404, 'PAYOUT_NOT_FOUND');
      // The first ten characters of the ISO moment are its day.
      const text = `${payout.arrivesAt.slice(0, 10)}: ${moneyText(payout)}, ${payout.status}`;
      mails.send(signedInTrainer(request).email, `Payout ${payout.id}`, text);
      return {};
    });
  };
