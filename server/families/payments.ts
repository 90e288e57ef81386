import type { FastifyPluginAsync } from 'fastify';
import { refuse } from '../http/refusal';
import { signedInTrainer } from '../http/request';

/** Cards, invoices and the trainer's payment account. Nobody can pay yet, so there are none. */
export const payments: FastifyPluginAsync = async (app) => {
  app.get('/Paymentmethod', async () => []);
  app.get('/PaymentInvoiceV2/list', async () => ({ invoices: [] }));
  app.get('/Payment/required_actions', async () => ({ requiredActions: [] }));
  app.get('/Payout', async () => []);
  app.get('/Account', async (request) => {
    signedInTrainer(request);
    throw refuse(404, 'NO_PAYMENT_ACCOUNT');
  });
};
