import type { BookingRequest, ReversedBookingRequest } from '@/core/api';
import { serve } from '@/core/api/testServer';
import { t } from '@/core/i18n';
import { getShouldRefreshActivities } from '../activities';
import { createStore } from '../store';
import { activities, sendReveresedBooking, suspendError } from '.';

const request = {} as BookingRequest;
const proposal = {} as ReversedBookingRequest;
const conflict = { error: 'TIME_SLOT_CONFLICT', data: [{ id: 's1' }] };

it.each([
  ['a request', conflict, { error: 'TIME_SLOT_CONFLICT', errorData: null }],
  ['a request', {}, { error: t('General.SERVER_ERROR'), errorData: null }],
  ['a proposal', conflict, { error: 'TIME_SLOT_CONFLICT', errorData: conflict.data }],
  ['a proposal', {}, { error: 'General.SERVER_ERROR', errorData: null }],
])('keeps why %s was refused: %j', async (kind, body, kept) => {
  serve(() => ({ status: 409, body }));
  const { dispatch, getState } = createStore();
  const sent = kind === 'a request' ? activities(request) : sendReveresedBooking(proposal);
  await expect(dispatch(sent)).rejects.toThrow();
  expect(getState().booking).toEqual({ loading: false, ...kept });
});

it('holds the conflicts of a proposal through the next one, until they are put aside', async () => {
  const { dispatch, getState } = createStore();
  serve(() => ({ status: 409, body: conflict }));
  await expect(dispatch(sendReveresedBooking(proposal))).rejects.toThrow();
  serve(() => ({}));
  const next = dispatch(sendReveresedBooking(proposal));
  expect(getState().booking).toEqual({ loading: true, error: null, errorData: conflict.data });
  dispatch(suspendError());
  expect(getState().booking).toEqual({ loading: true, error: null, errorData: null });
  await next;
});

it('lets the activity lists load again after a booking', async () => {
  serve(() => ({}));
  const { dispatch, getState } = createStore();
  await dispatch(activities(request));
  expect(getShouldRefreshActivities(getState())).toBe(true);
});
