import { settle, startTestServer } from '@/core/api/testServer';
import { createStore } from '../store';
import { hideInvoiceCreatedPopup, loadInvoice, productSearch, resetErrors, resetInvoice, sendInvoice } from '.';

const invoice = { amount: 100, currency: 'SEK', dueIn: 10, riderId: 'r1', debitable: true, trainings: [] };

it('never shows an invoice that was closed before it arrived', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const answerFirst = server.hold('GET /PaymentInvoiceV2/1');
  dispatch(loadInvoice('1'));
  dispatch(resetInvoice());
  answerFirst({ invoice: { id: '1' } });
  await settle();
  expect(getState().invoice.invoice).toEqual({ data: null, loading: false, error: false });

  server.answer('GET /PaymentInvoiceV2/2', { invoice: { id: '2' } });
  await dispatch(loadInvoice('2'));
  expect(getState().invoice.invoice).toEqual({ data: { id: '2' }, loading: false, error: false });
});

it('suggests the products for the text that was typed last', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  const answerFirst = server.hold('GET /product/product-search/t1/s');
  server.answer('GET /product/product-search/t1/sad', [{ productName: 'Saddle' }]);
  dispatch(productSearch('t1', 's'));
  await dispatch(productSearch('t1', 'sad'));
  answerFirst([{ productName: 'Soap' }]);
  await settle();
  expect(getState().invoice.productSearch).toEqual({ data: [{ productName: 'Saddle' }] });
});

it('confirms a sent invoice until the popup is closed, and keeps the reason of a refused one', async () => {
  const server = startTestServer();
  const { dispatch, getState } = createStore();
  server.answer('POST /PaymentInvoiceV2', {});
  await dispatch(sendInvoice(invoice));
  dispatch(resetErrors());
  expect(getState().invoice).toMatchObject({ invoiceCreated: true, loading: false });
  dispatch(hideInvoiceCreatedPopup());
  expect(getState().invoice.invoiceCreated).toBe(false);

  server.answer('POST /PaymentInvoiceV2', { error: 'TRAINER_NO_STRIPE_ACCOUNT' }, 400);
  await expect(dispatch(sendInvoice(invoice))).rejects.toThrow();
  expect(getState().invoice).toMatchObject({ invoiceCreated: false, error: 'TRAINER_NO_STRIPE_ACCOUNT' });
});
