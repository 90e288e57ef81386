import { patch, post, put, remove } from './client';
import { getActivity } from './endpoints/activities';
import { postCreateRiderAnalysis } from './endpoints/analyses';
import { postCreateTrackingHorseEvent } from './endpoints/horseEvents';
import { deleteHorses } from './endpoints/horses';
import { postForgotPassword, postRegisterUser } from './endpoints/registration';
import { WriteKeys } from './idempotency';
import type { NewUser } from './records';
import { serve } from './testServer';

type Step = [send: () => Promise<unknown>, outcome: 'lost' | number];

const keysOf = (asked: ReturnType<typeof serve>) => {
  const keys = asked.map(({ headers }) => headers['Idempotency-Key']);
  expect(keys).not.toContain(undefined);
  return keys.map((key) => keys.indexOf(key));
};

const hay = () => post('/meals', { feed: 'Hay' });
const oats = () => post('/meals', { feed: 'Oats' });
const deletion = () => remove('/meals/1');
const change = () => put('/meals/1', { feed: 'Hay' });
const partialChange = () => patch('/meals/1', { feed: 'Hay' });
const passwordMail = () => postForgotPassword('anna@example.com', 'Rider');
const registration = () => postRegisterUser({ name: 'Anna' } as NewUser);

it.each<[string, Step[], number[]]>([
  [
    'a repeat is the same write until the first clear answer',
    [
      [hay, 'lost'],
      [hay, 504],
      [hay, 502],
      [hay, 200],
      [hay, 200],
    ],
    [0, 0, 0, 0, 4],
  ],
  [
    'a refusal is a clear answer',
    [
      [hay, 'lost'],
      [hay, 400],
      [hay, 500],
      [hay, 200],
    ],
    [0, 0, 2, 3],
  ],
  [
    'a refusal of a repeat that the server did not look at says nothing about the first try',
    [
      [hay, 'lost'],
      [hay, 503],
      [hay, 401],
      [hay, 429],
      [hay, 200],
      [hay, 200],
    ],
    [0, 0, 0, 0, 0, 5],
  ],
  [
    'other content makes another write',
    [
      [hay, 504],
      [oats, 200],
    ],
    [0, 1],
  ],
  [
    'what else was sent or deleted since makes no second one',
    [
      [hay, 504],
      [deletion, 200],
      [oats, 200],
      [hay, 200],
    ],
    [0, 1, 2, 0],
  ],
  ...[deletion, registration, passwordMail].map((write): [string, Step[], number[]] => [
    `${write} is done once`,
    [
      [write, 504],
      [write, 200],
    ],
    [0, 0],
  ]),
  ...[change, partialChange].map((write): [string, Step[], number[]] => [
    `${write} is carried out again: it may have to undo another one`,
    [
      [write, 504],
      [write, 'lost'],
      [write, 503],
      [write, 200],
    ],
    [0, 1, 1, 3],
  ]),
])('%s', async (_, steps, firstWithSameKey) => {
  const form = new WriteKeys();
  const asked = serve(() => {
    const outcome = steps[asked.length - 1]?.[1];
    return outcome === 'lost' ? Promise.reject(new Error('No connection')) : { status: outcome };
  });
  for (const [send] of steps) await Promise.allSettled([form.during(send)]);
  expect(keysOf(asked)).toEqual(firstWithSameKey);
});

it('tells writes of one submission apart, be they alike, and those of two forms', async () => {
  const asked = serve(() => ({ status: asked.length > 3 ? 200 : 504 }));
  const form = new WriteKeys();
  const submit = () => Promise.allSettled([hay, hay, oats].map((write) => form.during(write)));
  await submit();
  await submit();
  await new WriteKeys().during(hay);
  expect(keysOf(asked)).toEqual([0, 1, 2, 0, 1, 2, 6]);
});

it('sends a list that is asked for with a body under no key: its repeat wants the list of now', async () => {
  const asked = serve(() => Promise.reject(new Error('No connection')));
  await Promise.allSettled([getActivity()]);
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
  expect(keysOf(asked)).toEqual([0, 0]);
});
