import { post, put, remove } from './client';
import { getActivity } from './endpoints/activities';
import { postCreateRiderAnalysis } from './endpoints/analyses';
import { postCreateTrackingHorseEvent } from './endpoints/horseEvents';
import { deleteHorses } from './endpoints/horses';
import { postForgotPassword, postRegisterUser } from './endpoints/registration';
import { repeatable } from './idempotency';
import type { NewUser } from './records';
import { serve } from './testServer';

type Step = [send: () => Promise<unknown>, outcome: 'lost' | number];

const hay = () => post('/meals', { feed: 'Hay' });
const oats = () => post('/meals', { feed: 'Oats' });
const report = () => post('/log');
const deletion = () => remove('/meals/1');
const change = () => put('/meals/1', { feed: 'Hay' });
const hayNextHour = () => {
  const nextHour = Date.now() + 3_600_000;
  jest.spyOn(Date, 'now').mockReturnValue(nextHour);
  return hay();
};
const paid = () => post('/invoices/1/mark_as_paid');
const unpaid = () => post('/invoices/1/reset');
const otherPaid = () => post('/invoices/2/mark_as_paid');
const passwordMail = () => postForgotPassword('anna@example.com', 'Rider');
const registration = repeatable(() => postRegisterUser({ name: 'Anna' } as NewUser));

afterEach(() => jest.restoreAllMocks());

it.each<[string, Step[], number[]]>([
  [
    'a second press after a lost answer is the same write, a later one is not',
    [
      [hay, 'lost'],
      [report, 200],
      [hay, 500],
      [hay, 200],
      [hay, 200],
    ],
    [0, 1, 0, 0, 4],
  ],
  [
    'so is a second deletion',
    [
      [deletion, 'lost'],
      [deletion, 200],
    ],
    [0, 0],
  ],
  [
    'and the repeat of a registration',
    [
      [registration, 'lost'],
      [registration, 200],
    ],
    [0, 0],
  ],
  [
    'and the second request for a new password',
    [
      [passwordMail, 'lost'],
      [passwordMail, 200],
    ],
    [0, 0],
  ],
  [
    "a gateway's word is no answer to a write, which may have been carried out",
    [
      [repeatable(hay), 504],
      [repeatable(hay), 200],
      [repeatable(hay), 200],
    ],
    [0, 0, 2],
  ],
  [
    'a refused write is tried anew',
    [
      [hay, 500],
      [hay, 200],
    ],
    [0, 1],
  ],
  [
    'other content makes a new write',
    [
      [hay, 'lost'],
      [oats, 200],
      [hay, 200],
    ],
    [0, 1, 2],
  ],
  [
    'what was deleted since is made again',
    [
      [hay, 'lost'],
      [deletion, 200],
      [hay, 200],
    ],
    [0, 1, 2],
  ],
  [
    'and what was undone since is done again',
    [
      [paid, 504],
      [unpaid, 200],
      [paid, 200],
    ],
    [0, 1, 2],
  ],
  [
    'but not because the same was done to something else',
    [
      [paid, 504],
      [otherPaid, 200],
      [paid, 200],
    ],
    [0, 1, 0],
  ],
  [
    'an hour later it is a new write',
    [
      [hay, 'lost'],
      [hayNextHour, 200],
    ],
    [0, 1],
  ],
  [
    'a change is always carried out',
    [
      [change, 'lost'],
      [change, 200],
    ],
    [0, 1],
  ],
])('%s', async (_, steps, firstWithSameKey) => {
  const asked = serve(() => {
    const outcome = steps[asked.length - 1]?.[1];
    return outcome === 'lost' ? Promise.reject(new Error('No connection')) : { status: outcome };
  });
  for (const [send] of steps) await Promise.allSettled([send()]);
  const keys = asked.map(({ headers }) => headers['Idempotency-Key']);
  expect(keys).not.toContain(undefined);
  expect(keys.map((key) => keys.indexOf(key))).toEqual(firstWithSameKey);
});

it('sends a list that is asked for with a body under no key: its repeat wants the list of now', async () => {
  const asked = serve(() => Promise.reject(new Error('No connection')));
  await Promise.allSettled([repeatable(getActivity)()]);
  expect(asked[0]?.headers).not.toHaveProperty('Idempotency-Key');
});

const video = { name: 'Trot', videoSource: 'upload', pace: 'trot', trackingMode: 'rider' } as const;

it.each<[string, () => Promise<unknown>]>([
  ['makes one analysis of a video', () => postCreateRiderAnalysis(video)],
  ['deletes horses once', () => deleteHorses(['saga', 'bella'])],
  ['starts one ride', () => postCreateTrackingHorseEvent('saga')],
])('%s though the first answer gets lost', async (_, send) => {
  const asked = serve(() => {
    if (asked.length === 1) throw new Error('No connection');
    return {};
  });
  await send();
  const [first, second] = asked.map(({ headers }) => headers['Idempotency-Key']);
  expect(second).toBe(first);
});
