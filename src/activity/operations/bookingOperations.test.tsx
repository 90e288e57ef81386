import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { sendBookingNote } from '@/chat/sendBookingNote';
import { drawScreen } from '@/components/testWindow';
import type { ActivityRecord } from '@/core/api';
import { type Asked, serve } from '@/core/api/testServer';
import { TokenStore } from '@/core/api/tokens';
import { SpecialAccounts, type UserRole } from '@/core/settings';
import { links } from '@/platform/links';
import { type CalendarPermission, phoneCalendar } from '@/platform/phone-calendar';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';
import { BookingService } from '../BookingService';

jest.mock('@/chat/sendBookingNote', () => ({ sendBookingNote: jest.fn(() => () => undefined) }));

const request = {
  id: 'a',
  type: 'traditional_training',
  date: '2020-03-14T09:00:00.000Z',
  duration: 45,
  trainerId: 't',
  trainerName: 'Eva Lind',
  riderId: 'r',
  riderName: 'Anna',
  isReversedBooking: false,
} as ActivityRecord;

const horses = [
  { id: 'h1', name: 'Saga', allowedActions: { createBooking: true } },
  { id: 'h2', name: 'Bella', isFavourite: true, allowedActions: { createBooking: true } },
];

type Answer = { status?: number; body?: unknown };
type Setting = { others?: string[]; answer?: (asked: Asked) => Answer | Promise<Answer> | undefined };

let stopListening: () => void;

const setUp = (role: UserRole, { others = [], answer }: Setting = {}) => {
  const asked = serve((one) => {
    const own = answer?.(one);
    if (own) return own;
    if (one.path.endsWith('/horses/my')) return { body: horses };
    return { body: { activities: ['a', ...others].map((id) => ({ id })) } };
  });
  const store = createStore();
  saveStore(store);
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: role === 'Rider' ? 'r' : 't', type: role } });
  drawScreen(<div />, store);
  const listener = jest.fn();
  stopListening = BookingService.addOperationCompleteListener(listener);
  const posted = () =>
    asked.filter(({ method, path }) => method === 'POST' && path.includes('/bulk/')).map(({ body }) => body);
  return { asked, listener, posted };
};

/** In a box, or `await` would wait for the whole operation. */
const begin = async (operation: (activity: ActivityRecord) => Promise<boolean>, changes = {}) => {
  let result = Promise.resolve(false);
  await act(async () => {
    result = operation({ ...request, ...changes });
  });
  return { result };
};

const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const pressIn = async (dialog: string | RegExp, name = 'OK') => {
  await screen.findByText(dialog);
  await act(async () => press(name));
};
const notes = () => jest.mocked(sendBookingNote).mock.calls.map(([to, key]) => `${to.id} ${key}`);

const permit = (permission: CalendarPermission) =>
  jest.spyOn(phoneCalendar, 'permission').mockResolvedValue(permission);
let saveEvent: jest.SpiedFunction<typeof phoneCalendar.saveEvent>;

beforeEach(() => {
  localStorage.clear();
  permit('authorized');
  saveEvent = jest.spyOn(phoneCalendar, 'saveEvent').mockResolvedValue();
});

afterEach(() => {
  stopListening();
  jest.clearAllMocks();
});

it.each([
  [
    'Trainer',
    'declineActivity',
    false,
    /reason of decline/,
    /Thanks!/,
    'r Inbox.BOOKING_REQUEST_DECLINED_FROM_TRAINER',
  ],
  ['Rider', 'declineActivity', true, /reason of decline/, /denied/, 't Inbox.BOOKING_PROPOSAL_DECLINED_FROM_RIDER'],
  ['Trainer', 'cancelActivity', true, /why you/, /The rider will/, 'r Inbox.APPROVED_PROPOSAL_CANCELLED_FROM_TRAINER'],
  ['Rider', 'cancelActivity', true, /why you/, /expert will/, 't Inbox.APPROVED_PROPOSAL_CANCELLED_FROM_RIDER'],
  ['Rider', 'cancelActivity', false, /why you/, /expert will/, 't Inbox.APPROVED_BOOKING_CANCELLED_FROM_RIDER'],
] as const)('%s, %s, proposal: %s', async (role, operation, isReversedBooking, question, success, note) => {
  const { asked, listener, posted } = setUp(role);
  const { result } = await begin(BookingService[operation], { isReversedBooking });
  fireEvent.change(screen.getByPlaceholderText('Write a message…'), { target: { value: 'Sorry' } });
  await pressIn(question);
  await pressIn(success);

  expect(await result).toBe(true);
  const message = operation === 'cancelActivity' ? 'cancelMessage' : 'declineMessage';
  expect(posted()).toEqual([{ activitiesIds: ['a'], [message]: 'Sorry', silenceNotifications: false }]);
  expect(Object.fromEntries(asked[0]?.query ?? [])).toEqual({ otherUserId: note[0], since: request.date });
  expect(notes()).toEqual([note]);
  expect(listener).toHaveBeenCalledTimes(1);
  expect(saveEvent).not.toHaveBeenCalled();
});

it('asks once for two presses, and sends nothing when dismissed', async () => {
  const { listener, posted } = setUp('Trainer');
  const first = await begin(BookingService.acceptActivity);
  const second = await begin(BookingService.acceptActivity);
  await pressIn('Accept request', 'Cancel');
  expect([await first.result, await second.result]).toEqual([false, false]);
  expect([posted(), notes(), listener.mock.calls]).toEqual([[], [], []]);
});

it('is one answer when the card is pressed again because a gateway gave up', async () => {
  const { asked } = setUp('Trainer', { answer: ({ method }) => (method === 'POST' ? { status: 504 } : undefined) });
  const card = { ...request };
  for (let count = 0; count < 2; count += 1) {
    let result = Promise.resolve(false);
    await act(async () => {
      result = BookingService.acceptActivity(card);
    });
    await pressIn('Accept request');
    await pressIn('An unexpected error occurred.');
    expect(await result).toBe(false);
  }
  const [first, second] = asked
    .filter(({ method }) => method === 'POST')
    .map(({ headers }) => headers['Idempotency-Key']);
  expect([first, second]).toEqual([expect.any(String), first]);
});

it('cannot be dismissed while its request runs, and tells of the refusal', async () => {
  let refuse: (answer: Answer) => void = () => undefined;
  const held = new Promise<Answer>((resolve) => (refuse = resolve));
  const { listener, posted } = setUp('Trainer', { answer: ({ method }) => (method === 'POST' ? held : undefined) });
  const { result } = await begin(BookingService.acceptActivity);
  await pressIn('Accept request');
  await waitFor(() => expect(posted()).toHaveLength(1));
  await pressIn('Accept request', 'Close');
  await pressIn('Accept request', 'Cancel');
  refuse({ status: 500 });
  await pressIn('An unexpected error occurred.');
  expect(await result).toBe(false);
  expect([notes(), listener.mock.calls]).toEqual([[], []]);
});

it.each([
  [
    'offers no second try when another phone was quicker, and lets the lists load again',
    { status: 400, body: { error: 'NOT_ALLOWED' } },
    true,
  ],
  ['gives the comment back when the server is in trouble', { status: 503 }, false],
])('%s', async (_, refusal, isOutdated) => {
  const { listener } = setUp('Trainer', { answer: ({ method }) => (method === 'POST' ? refusal : undefined) });
  const { result } = await begin(BookingService.declineActivity);
  fireEvent.change(screen.getByPlaceholderText('Write a message…'), { target: { value: 'Sorry' } });
  await pressIn(/reason of decline/);
  await pressIn('An unexpected error occurred.');
  if (!isOutdated) await pressIn(/reason of decline/, 'Cancel');
  expect(await result).toBe(false);
  expect(listener).toHaveBeenCalledTimes(isOutdated ? 1 : 0);
});

it('is told as done though one answer got lost', async () => {
  const losses = [new Error('Network request failed')];
  const { posted } = setUp('Rider', {
    answer: ({ method }) => {
      const loss = method === 'POST' && losses.pop();
      if (loss) throw loss;
      return undefined;
    },
  });
  const { result } = await begin(BookingService.cancelActivity);
  await pressIn(/why you need to cancel/);
  await pressIn('Training session cancelled');
  expect(await result).toBe(true);
  expect(posted()).toHaveLength(2);
});

it('completes the chosen booking although the others fail', async () => {
  const isForOthers = ({ body }: Asked) => JSON.stringify(body)?.includes('"b"');
  const answer = (asked: Asked) => (isForOthers(asked) ? { status: 500 } : undefined);
  const { listener } = setUp('Trainer', { others: ['b'], answer });
  const { result } = await begin(BookingService.acceptActivity);
  await pressIn('Accept request');
  await pressIn(/Awesome/);
  await pressIn('Would you like to accept the next upcoming training with Anna too?', 'Accept all (1)');
  await screen.findByText('An unexpected error occurred.');
  expect(listener).not.toHaveBeenCalled();
  await pressIn('An unexpected error occurred.');

  expect(await result).toBe(false);
  expect(notes()).toEqual(['r Inbox.BOOKING_REQUEST_APPROVED_FROM_TRAINER']);
  expect(saveEvent.mock.calls).toMatchObject([[{ title: 'Tovanik' }, { title: 'Face-to-face Anna' }]]);
  expect(listener).toHaveBeenCalledTimes(1);
});

it('accepts although the list of others, the calendar and the rating all fail', async () => {
  const { listener } = setUp('Trainer', { answer: ({ method }) => (method === 'GET' ? { status: 500 } : undefined) });
  saveEvent.mockRejectedValue(new Error('No calendar'));
  const { result } = await begin(BookingService.acceptActivity);
  await pressIn('Accept request');
  await pressIn(/Awesome/);
  expect(await result).toBe(true);
  expect(listener).toHaveBeenCalledTimes(1);
});

it('writes nothing in the name of whoever signs in next', async () => {
  const { listener, posted } = setUp('Trainer', { others: ['b'] });
  const { result } = await begin(BookingService.acceptActivity);
  await pressIn('Accept request');
  await screen.findByText(/Awesome/);
  TokenStore.clearTokens();
  await pressIn(/Awesome/);
  expect(await result).toBe(false);
  expect([posted().length, notes(), listener.mock.calls]).toEqual([1, [], []]);
});

describe('a rider who accepts', () => {
  it('brings the favourite horse, and may say no to the rest', async () => {
    const { asked, posted } = setUp('Rider', { others: ['b', 'c'] });
    const { result } = await begin(BookingService.acceptActivity);
    await pressIn('Bella');
    await pressIn(/Awesome/);
    await pressIn(/all upcoming trainings with Eva Lind/, 'No');
    expect(await result).toBe(true);
    expect(posted()).toEqual([{ activitiesIds: ['a'], acceptMessage: '', horseId: 'h2', silenceNotifications: false }]);
    expect(saveEvent.mock.lastCall?.[1]).toMatchObject({
      title: 'Face-to-face Eva Lind',
      end: new Date('2020-03-14T09:45:00Z'),
    });
    expect(asked.map(({ path }) => path)).not.toContain('/AppRating/summary');
  });

  it('gets her comment back after a refusal, and sends it again', async () => {
    const refusals = [{ status: 500 }];
    const { posted } = setUp('Rider', { answer: ({ method }) => (method === 'POST' ? refusals.pop() : undefined) });
    const { result } = await begin(BookingService.acceptActivity);
    fireEvent.change(screen.getByPlaceholderText('Write a message…'), { target: { value: 'See you' } });
    await pressIn('Bella');
    await pressIn('An unexpected error occurred.');
    await screen.findByDisplayValue('See you');
    await pressIn('Bella');
    await pressIn(/Awesome/);
    expect(await result).toBe(true);
    const request = { acceptMessage: 'See you', horseId: 'h2' };
    expect(posted()).toMatchObject([request, request]);
  });

  it('brings another horse at her next try when the first was deleted or taken away meanwhile', async () => {
    let left = horses;
    const { posted } = setUp('Rider', {
      answer: ({ method, path }) => {
        if (path.endsWith('/horses/my')) return { body: left };
        if (method !== 'POST' || left.length < horses.length) return undefined;
        left = horses.slice(0, 1);
        return { status: 404 };
      },
    });
    const refused = await begin(BookingService.acceptActivity);
    await pressIn('Bella');
    await pressIn('An unexpected error occurred.');
    expect(await refused.result).toBe(false);
    const { result } = await begin(BookingService.acceptActivity);
    await pressIn('Saga');
    await pressIn(/Awesome/);
    expect(await result).toBe(true);
    expect(posted()).toMatchObject([{ horseId: 'h2' }, { horseId: 'h1' }]);
  });

  it('gets her choice of no horse back after a refusal', async () => {
    const refusals = [{ status: 500 }];
    const { posted } = setUp('Rider', { answer: ({ method }) => (method === 'POST' ? refusals.pop() : undefined) });
    const { result } = await begin(BookingService.acceptActivity);
    await screen.findByText('Bella');
    press('Delete, Horse');
    await pressIn('Accept request');
    await pressIn('An unexpected error occurred.');
    await pressIn('Accept request');
    await pressIn(/Awesome/);
    expect(await result).toBe(true);
    expect(posted()).toMatchObject([{ horseId: null }, { horseId: null }]);
  });

  it("must name a place for the expert's meeting", async () => {
    const { posted } = setUp('Rider');
    const meeting = { type: 'training', trainerId: SpecialAccounts.INSURANCE_TRAINER_ID };
    const { result } = await begin(BookingService.acceptActivity, meeting);
    await pressIn('Accept request');
    expect(screen.getByRole('alert').textContent).toBe('Required field');
    fireEvent.change(screen.getByPlaceholderText('Location'), { target: { value: 'Uppsala' } });
    expect(screen.queryByRole('alert')).toBeNull();
    await pressIn('Accept request');
    await pressIn(/Awesome/);
    await result;
    expect(posted()).toEqual([
      { activitiesIds: ['a'], acceptMessage: '', location: 'Uppsala', silenceNotifications: false },
    ]);
    expect(jest.mocked(sendBookingNote).mock.lastCall?.[2].trainingType).toBe('Digital meeting');
  });
});

it.each([
  ['undetermined', 'Not now', 0],
  ['denied', 'OK', 1],
] as const)('calendar %s, "%s": no event, and no second question', async (permission, answer, settingsOpened) => {
  setUp('Trainer');
  permit(permission);
  const openSettings = jest.spyOn(links, 'openAppSettings').mockResolvedValue();
  for (const isFirst of [true, false]) {
    const { result } = await begin(BookingService.acceptActivity);
    await pressIn('Accept request');
    await pressIn(/Awesome/);
    if (isFirst) await pressIn('Enable Calendar', answer);
    expect(await result).toBe(true);
  }
  expect(openSettings).toHaveBeenCalledTimes(settingsOpened);
  expect(saveEvent).not.toHaveBeenCalled();
});
