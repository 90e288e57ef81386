/*
 * Joins the payment routes into one plugin by registering seven parts on the same app with the
 * same services.
 */
import type { FastifyPluginAsync } from 'fastify';
import type { Services } from '../../services';
import { bankAccounts } from './bankAccounts';
import { cards } from './cards';
import { historyMails } from './historyMails';
import { invoiceList } from './invoiceList';
import { paying } from './paying';
import { paymentAccount } from './paymentAccount';
import { writingInvoices } from './writingInvoices';

export const payments =
  (services: Services): FastifyPluginAsync =>
  async (app) => {
    // Awaiting makes each part load before the next is registered.
    for (const part of [invoiceList, writingInvoices, paying, cards, paymentAccount, bankAccounts, historyMails])
      await app.register(part(services));
  };
