import { act, screen, waitFor } from '@testing-library/react';
import { settle } from '@/core/api/testServer';
import { SpecialAccounts } from '@/core/settings';
import { getAskedCalendar } from '@/state/calendar';
import { alerts, goBack, open, openApp, press, stack } from '../book.testing';

const eva = { id: 'eva', name: 'Eva Lind', trainingDurations: [90, 15, 45] };
const CHECK = 'GET /TimeSlots/check-booking/eva';

it('offers the lengths in ascending order, stays after a failed check, and opens the calendar when a slot fits', async () => {
  const { store, answers } = openApp({}, { [CHECK]: { status: 500 } });
  await open('Book', { trainer: eva });
  await press(/^Digital training/);
  expect(screen.getAllByText(/^\d+ min$/).map(({ textContent }) => textContent)).toEqual([
    '15 min',
    '45 min',
    '90 min',
  ]);

  await press('45 min');
  await act(settle);
  expect(stack()?.at(-1)).toBe('BookDuration');

  answers[CHECK] = { body: { anySlotExists: true, matchingSlotExists: true } };
  await press('45 min');
  await waitFor(() => expect(stack()?.at(-1)).toBe('BookCalendar'));
  expect(store.getState().riderBookingDuration).toEqual({ bookingDuration: { bookingDuration: 45 } });
});

it("asks the partner's expert for a digital meeting, and nobody after Cancel", async () => {
  const id = SpecialAccounts.INSURANCE_TRAINER_ID;
  const noneFits = { body: { anySlotExists: true, matchingSlotExists: false } };
  const { chatMessages } = openApp({}, { [`GET /TimeSlots/check-booking/${id}`]: noneFits });
  await open('Book', { trainer: { ...eva, id } });
  await press(/^Digital training/);
  await press('15 min');
  await press('Cancel');
  expect(chatMessages()).toEqual([]);

  await press('45 min');
  await press('OK');
  expect(chatMessages()).toEqual([
    {
      chatId: `${id}_anna`,
      text: "Hello, Eva Lind! I wanted to book Digital meeting for 45 min. Unfortunately, you don't have free timeslots.",
      question: { type: 'TIMESLOT_REQUEST', answer: null },
    },
  ]);
  expect(stack()).toEqual(['FeedHome', 'Chat']);
});

it('offers the cards again after a refused booking', async () => {
  openApp(
    {},
    {
      [CHECK]: { body: { anySlotExists: false, matchingSlotExists: false } },
      'POST /activities': { status: 409, body: { error: 'TIME_SLOT_CONFLICT' } },
    },
  );
  await open('Book', { trainer: eva });
  await press(/^Digital training/);
  await press('45 min');
  await press('CONFIRM');
  await screen.findByText('Timeslot conflict, booking cannot be created');
  await goBack();
  await goBack();
  expect(alerts()).toEqual([]);
  expect(screen.getByText('Digital training')).toBeTruthy();
});

it('goes on with the trainer whom it was opened for, whoever was booked since', async () => {
  const slotFits = { body: { anySlotExists: true, matchingSlotExists: true } };
  const { store } = openApp({}, { [CHECK]: slotFits, 'GET /TimeSlots/check-booking/maja': slotFits });
  const askedCalendar = () => getAskedCalendar(store.getState())?.subject;
  const bookMajaMeanwhile = async () => {
    await open('Book', { trainer: { ...eva, id: 'maja', name: 'Maja' } });
    await press(/^Face-to-face training/);
    await press('15 min');
    await waitFor(() => expect(askedCalendar()).toBe('maja/traditional_training/15'));
    await goBack();
    await goBack();
    await goBack();
  };
  await open('Book', { trainer: eva });
  await press(/^Digital training/);
  await bookMajaMeanwhile();
  await press('45 min');
  await waitFor(() => expect(stack()?.at(-1)).toBe('BookCalendar'));
  await bookMajaMeanwhile();
  expect(store.getState().riderBookingType.bookingType).toMatchObject({ trainerId: 'eva', bookingType: 'training' });
  expect(askedCalendar()).toBe('eva/training/45');
});
