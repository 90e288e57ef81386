/*
 * Opens and shows a trainer's account at the payment provider, hands out the link to the page
 * where its details are filled in, and tells either role what it still has to do. An account is
 * created unverified on the first request for that link; later requests reuse it. Its age then
 * decides whether the missing details are due or overdue.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { isUnpaid, paymentAccountOf } from '../../database/payments/invoices';
import type { PaymentAccount } from '../../database/payments/records';
import { connectedAccount } from '../../database/payments/views';
import type { Account } from '../../database/people/records';
import { day } from '../../database/time';
import { accountPageLink } from '../../hosted/payment-provider/accountPages';
import { providerToken } from '../../hosted/payment-provider/keys';
import { refuse } from '../../http/refusal';
import { signedIn, signedInTrainer } from '../../http/request';
import { countries } from '../../reference/countries';
import type { Services } from '../../services';
import { invoicesOf } from './ownInvoices';

/**
 * Counted from the account's creation, so one opened on 1 March has until the same time on 15
 * March.
 */
const timeForDetails = 14 * day;

const BusinessType = Type.Object({
  businessType: Type.Union([Type.Literal('individual'), Type.Literal('company'), Type.Literal('undefined')]),
});

function actionsForAccount(account: PaymentAccount | undefined) {
  // No account means no action: a trainer who never asked for one isn't pressed to finish it.
  if (!account || account.isVerified) return [];
  const deadline = Date.parse(account.createdAt) + timeForDetails;
  if (deadline < Date.now()) return [{ type: 'PAST_DUE_REQUIREMENTS' }];
  return [{ type: 'CURRENTLY_DUE_REQUIREMENTS', deadline: new Date(deadline).toISOString() }];
}

/** The trainer's account at the payment provider, and what either role still has to do about money. */
export const paymentAccount =
  ({ database, mails, signedTokens }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const openAccount = (trainer: Account, businessType: PaymentAccount['businessType'] | 'undefined') => {
      // The path allows undefined for trainers who already have an account. Refusing it here also
      // narrows the type to what the record may hold.
      if (businessType === 'undefined') throw refuse(400, 'BUSINESS_TYPE_REQUIRED');
      const country = countries.find(({ originalName }) => originalName === trainer.country);
      // A country that isn't in the list passes; only one that is listed as unsupported is
      // refused.
      if (country && !country.stripeIsSupported)
        throw refuse(400, `${country.code} is not currently supported by Stripe.`);
      const account: PaymentAccount = {
        id: providerToken('acct'),
        trainerId: trainer.id,
        businessType,
        createdAt: new Date().toISOString(),
        isVerified: false,
        bankAccounts: [],
      };
      database.records.paymentAccounts.push(account);
      return account;
    };

    app.get('/Account', async (request) => {
      const account = paymentAccountOf(database.records, signedInTrainer(request).id);
      if (!account) throw refuse(404, 'NO_PAYMENT_ACCOUNT');
      return connectedAccount(account);
    });

    app.post('/Account/configure/:businessType', { schema: { params: BusinessType } }, async (request) => {
      const trainer = signedInTrainer(request);
      // The type in the path matters only when an account is opened. An existing one keeps its
      // own.
      const account =
        paymentAccountOf(database.records, trainer.id) ?? openAccount(trainer, request.params.businessType);
      return { url: accountPageLink(signedTokens, account, request) };
    });

    app.get('/Payment/required_actions', async (request) => {
      const person = signedIn(request);
      if (person.type === 'Trainer')
        return { requiredActions: actionsForAccount(paymentAccountOf(database.records, person.id)) };
      // Drafts never count here, because a rider's invoices don't include them.
      return { requiredActions: invoicesOf(database, person).some(isUnpaid) ? [{ type: 'UNPAID_INVOICE' }] : [] };
    });

    // The body is one JSON text, or nothing at all.
    app.post('/payment/kyc_help', async (request) => {
      const { name, email } = signedInTrainer(request);
      // A missing body becomes an empty text, and the mail then gives the trainer's email. So does
      // a contact of nothing but spaces.
      const contact = request.body ?? '';
      if (typeof contact !== 'string') throw refuse(400, 'INVALID_CONTACT');
      mails.send('support@example.com', 'Help with KYC', `${name} asks to be contacted: ${contact.trim() || email}`);
      return {};
    });
  };
