import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { type InvoiceRequest, postForgotPassword } from '@/core/api';
import { serve } from '@/core/api/testServer';
import { likeTopic } from './feed';
import { useAppDispatch } from './hooks';
import { sendInvoice } from './invoice';
import { createStore } from './store';
import type { AppDispatch } from './types';

const store = createStore();
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const openForm = () => renderHook(useAppDispatch, { wrapper }).result.current;

it.each<[string, (dispatch: AppDispatch) => Promise<unknown>, boolean]>([
  ['an invoice', (dispatch) => dispatch(sendInvoice({ dueIn: 7 } as InvoiceRequest)), true],
  ['a call that no action makes', (dispatch) => dispatch(() => postForgotPassword('anna@example.com', 'Rider')), true],
  ['a like, which may have been taken back', (dispatch) => dispatch(likeTopic('t1')), false],
])('sends %s again by hand after a gateway gave up', async (_, send, isSame) => {
  const asked = serve(() => ({ status: 504 }));
  const form = openForm();
  for (const dispatch of [form, form, openForm()]) await Promise.allSettled([send(dispatch)]);
  const [first, second, ofOtherForm] = asked.map(({ headers }) => headers['Idempotency-Key']);
  expect(second === first).toBe(isSame);
  expect(ofOtherForm).not.toBe(first);
});
