import { act, screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { settle } from '@/core/api/testServer';
import { SpecialAccounts } from '@/core/settings';
import { selectDate, setBookingInformationData } from '@/state/calendar';
import { alerts, goBack, HORSES_PATH, horse, open, openApp, press, stack, type } from '../book.testing';
import { readBookingDraft } from './bookingForm';

const slotStart = dayjs().add(3, 'day').hour(10).minute(0).startOf('minute');

const slotOf = (trainerId: string) =>
  setBookingInformationData({
    bookingParameters: {
      riderBookingType: { bookingType: { trainerId, trainerName: 'Eva Lind', bookingType: 'training' } },
      riderBookingDuration: { bookingDuration: { bookingDuration: 45 } },
    },
    participantType: 'group',
    maxParticipant: 4,
    selectedStartTime: slotStart.format(),
    location: 'The arena',
  });

const openSlot = async (profile?: object, trainerId = 'eva') => {
  const app = openApp(profile);
  app.store.dispatch(slotOf(trainerId));
  await open('BookConfirmation', { parentScreen: 'Calendar' });
  return app;
};

it('keeps what was entered when the slot is taken, and books at the next try', async () => {
  const { answers, sent, chatMessages, pushQuestion, store } = await openSlot();
  await screen.findByText('Bella');
  expect(screen.getByText('45 min (Digital), Group (4 students max)')).toBeTruthy();
  await type('MESSAGE', 'Canter, please');
  answers['POST /activities'] = { status: 409, body: { error: 'TIME_SLOT_CONFLICT' } };
  await press('CONFIRM');
  await screen.findByText('Timeslot conflict, booking cannot be created');
  expect([sent('PUT', '/users/me'), chatMessages(), pushQuestion.mock.calls]).toEqual([[], [], []]);

  answers['POST /activities'] = {};
  answers['PUT /users/me'] = { status: 400, body: { error: 'REFUSED' } };
  await press('CONFIRM');
  await screen.findByText('Thanks! Your message has been sent!');
  expect(sent('POST', '/activities').at(-1)).toEqual({
    trainerId: 'eva',
    date: slotStart.toISOString(),
    type: 'training',
    duration: 45,
    riderMessage: 'Canter, please',
    location: 'The arena',
    isGroupTraining: true,
    isTimeSlotExists: true,
    horseId: 'h2',
    riderPhone: '0701234567',
    riderEmail: 'anna@example.com',
  });
  expect(pushQuestion).toHaveBeenCalledWith(
    expect.objectContaining({ notNowModal: 'PERMISSION_PN_BOOKING', delayHours: 168 }),
  );

  await act(settle);
  expect(sent('PUT', '/users/me')).toEqual([{ phone: '0701234567' }]);
  expect(store.getState().profile.error).toBeNull();
  await press('OK');
  await waitFor(() => expect(stack()).toEqual(['FeedHome', 'ActivityHome']));
});

it('books for a horse that is still there, also when the chosen one was deleted or taken away meanwhile', async () => {
  const { answers, sent } = await openSlot();
  await screen.findByText('Bella');
  answers[`GET ${HORSES_PATH}`] = { body: [horse('h1', 'Storm'), horse('h3', 'Max')] };
  answers['POST /activities'] = { status: 400 };
  await press('CONFIRM');
  await screen.findByText('Server error');
  await screen.findByText('Storm');
  await press('CONFIRM');
  await waitFor(() => expect(sent('POST', '/activities')).toMatchObject([{ horseId: 'h2' }, { horseId: 'h1' }]));

  await goBack();
  answers[`GET ${HORSES_PATH}`] = { body: [horse('h3', 'Max')] };
  await open('BookConfirmation', { parentScreen: 'Calendar' });
  await screen.findByText('Max');
});

it('cannot be cancelled while the booking is on its way', async () => {
  const { answers } = await openSlot();
  let refuse = () => {};
  answers['POST /activities'] = new Promise((resolve) => (refuse = () => resolve({ status: 400 })));
  const isCancelDisabled = () =>
    screen.getByRole('button', { name: 'Cancel' }).getAttribute('aria-disabled') === 'true';
  expect(isCancelDisabled()).toBe(false);
  await press('CONFIRM');
  expect(isCancelDisabled()).toBe(true);
  refuse();
  await waitFor(() => expect(isCancelDisabled()).toBe(false));
});

it.each([
  ['was left', goBack],
  ['is behind another screen', () => open('Chat')],
])('offers to send the booking again when it is refused while the form %s', async (_, leave) => {
  const { answers, sent, chatMessages } = await openSlot();
  await type('MESSAGE', 'Canter, please');
  let refuse = () => {};
  answers['POST /activities'] = new Promise((resolve) => (refuse = () => resolve({ status: 500 })));
  await press('CONFIRM');
  await leave();
  answers['POST /activities'] = {};
  refuse();
  await press('Try again');
  await screen.findByText('Thanks! Your message has been sent!');
  const request = { riderMessage: 'Canter, please' };
  expect(sent('POST', '/activities')).toMatchObject([request, request]);
  expect(chatMessages()).toHaveLength(1);
});

it.each([
  [{ phone: 'stable phone' }, 'Phone number is not valid'],
  [{ phone: null }, 'Phone number is required'],
  [{ email: 'anna@' }, 'Incorrect email'],
])('says why nothing is sent for the profile %j', async (profile, message) => {
  const { sent } = await openSlot(profile);
  expect(alerts()).toEqual([]);
  await press('CONFIRM');
  await waitFor(() => expect(alerts()).toEqual([message]));
  expect(sent('POST', '/activities')).toEqual([]);
});

it("needs a place and no horse for a meeting with the partner's expert", async () => {
  const home = { address: ' Stallvägen 1 ', zipCode: '', city: 'Lund' };
  const { sent, chatMessages } = await openSlot(home, SpecialAccounts.INSURANCE_TRAINER_ID);
  expect(screen.getByText('Expert')).toBeTruthy();
  expect(screen.getByDisplayValue('Stallvägen 1, Lund')).toBeTruthy();
  await type('Location', '  ');
  await press('CONFIRM');
  await waitFor(() => expect(alerts()).toEqual(['Required field']));

  await type('Location', 'Malmö ');
  await press('CONFIRM');
  await screen.findByText('Thanks! Your message has been sent!');
  expect(sent('POST', '/activities')).toEqual([expect.objectContaining({ location: 'Malmö', horseId: null })]);
  expect(chatMessages()[0]?.text).toContain(`for Digital meeting at ${slotStart.format('llll')}.`);
});

it.each([
  [-2, 0],
  [5, 5],
])('starts a time of her own from the day %i days away on the day %i days away', (selected, expected) => {
  const { store } = openApp();
  const dayIn = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');
  store.dispatch(slotOf('eva'));
  store.dispatch(selectDate(dayIn(selected)));
  expect(readBookingDraft(store.getState(), false)?.initialValues).toMatchObject({
    bookDate: dayIn(expected),
    location: '',
  });
});
