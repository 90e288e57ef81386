import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import type { Asked } from '@/core/api/testServer';
import { InAppRatingService } from '@/core/inAppRating';
import { settings } from '@/core/settings';
import { finish, setWithCamera } from '@/state/live-lesson';
import { booking, expectInFront, goBack, openActivityTab, press } from '../activityTab.testing';

const storeRating = jest.spyOn(InAppRatingService, 'requestInAppRatingIfPossible').mockResolvedValue();
beforeEach(() => storeRating.mockClear());

const OFFER = 'Great job - book the next lesson right away!';
const slotAt = (startTime: string) => ({ date: '2025-05-12', startTime, slotDuration: 45, location: 'The hall' });

const takeLesson = async ({
  slots = [slotAt('13:00:00'), slotAt('14:00:00')],
  isBooked = false,
  trainerFailures = 0,
  ratingFailures = 0,
}) => {
  let failuresLeft = trainerFailures;
  let ratingFailuresLeft = ratingFailures;
  const answer = ({ path }: Asked) => {
    if (path === '/users/me') return { body: { id: 'me', type: 'Rider', onboarded: true } };
    if (path === '/Calendar/2025-05-12/slots/erik/training/45') return { body: slots };
    if (path === '/activities/rider/2025-05-12/erik') return { body: isBooked };
    if (path === '/users/Trainer/erik') return failuresLeft-- > 0 ? { status: 500 } : { body: { id: 'erik' } };
    if (path.endsWith('ratingSession')) return ratingFailuresLeft-- > 0 ? { status: 500 } : {};
    return undefined;
  };
  const tab = await openActivityTab({ rows: [booking()], answer });
  await press('Start');
  await press(/Audio only/);
  await expectInFront('TrainingConnect', { activity: booking() });
  act(() => tab.store.dispatch(finish()));
  goBack();
  await screen.findByText('Rate your session');
  return { ...tab, ratings: () => tab.asked.filter(({ path }) => path.endsWith('ratingSession')) };
};

it('sends the rating, then offers the same time a week later', async () => {
  const { store, ratings } = await takeLesson({});
  expect(screen.queryByText('How was the video quality?')).toBeNull();
  await press('4 / 5', 'radio');
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Clear' } });
  await press('Submit');

  await screen.findByText('May 12 from 14:00 - 14:45');
  expect(ratings().map(({ body }) => JSON.stringify(body))).toEqual([
    '{"id":0,"activityId":"lesson","sessionId":"","userId":"","videoRating":null,"videoComment":null,"audioRating":null,"audioComment":null,"SessionId":"session","UserId":"eva","AudioRating":4,"AudioComment":"Clear"}',
  ]);
  expect(storeRating).toHaveBeenCalledTimes(1);

  await press('Continue');
  await expectInFront('BookConfirmation', { parentScreen: 'QuickBook', routeName: 'My calendar' });
  const { selectedStartTime = '', ...information } = store.getState().calendar.bookingInformation;
  expect(new Date(selectedStartTime)).toEqual(new Date(2025, 4, 12, 14));
  expect(information).toEqual({
    bookingParameters: {
      riderBookingType: { bookingType: { trainerId: 'erik', trainerName: 'Erik', bookingType: 'training' } },
      riderBookingDuration: { bookingDuration: { bookingDuration: 45 } },
    },
    location: 'The hall',
    participantType: 'individual',
    maxParticipant: 1,
  });
});

it("opens the booking flow without such a slot, with the lesson's trainer though the first load failed", async () => {
  const { ratings } = await takeLesson({ slots: [slotAt('15:00:00')], trainerFailures: 1 });
  fireEvent.click(within(screen.getByRole('dialog')).getByRole('button', { name: 'Cancel' }));
  await screen.findByText(OFFER);
  expect(screen.queryByText(/May 12/)).toBeNull();
  await press('Continue');
  await expectInFront('Book', { trainer: { id: 'erik' } });
  expect(ratings()).toEqual([]);
});

it('offers to send a refused rating again', async () => {
  const { ratings } = await takeLesson({ ratingFailures: 1 });
  await press('4 / 5', 'radio');
  await press('Submit');
  await press('Try again');
  await waitFor(() =>
    expect(ratings().map(({ body }) => body)).toMatchObject([{ AudioRating: 4 }, { AudioRating: 4 }]),
  );
});

it('asks for no store rating after a poor picture, and offers nothing to a rider who has booked already', async () => {
  const { store, ratings } = await takeLesson({ isBooked: true });
  act(() => {
    store.dispatch(setWithCamera(true));
  });
  fireEvent.click(screen.getAllByRole('radio', { name: '3 / 5' })[0] as Element);
  fireEvent.click(screen.getAllByRole('radio', { name: '5 / 5' })[1] as Element);
  await press('Submit');
  await waitFor(() => expect(store.getState().training.nextWeekActivityExists).toBe(true));
  expect(ratings()[0]?.body).toMatchObject({ VideoRating: 3, AudioRating: 5 });
  expect(storeRating).not.toHaveBeenCalled();
  expect(screen.queryByText(OFFER)).toBeNull();
});

it("starts a meeting with the partner's expert only after the notice, and rates it as a meeting", async () => {
  const meeting = booking({ trainerId: settings.insuranceTrainerId });
  const { store } = await openActivityTab({
    rows: [meeting],
    answer: ({ path }) => (path === '/users/me' ? { body: { type: 'Rider', onboarded: true } } : undefined),
  });
  await press('Start');
  await screen.findByText('This meeting will be recorded');
  expect(screen.queryByText('Select mode')).toBeNull();
  await press('Accept');
  await expectInFront('PreCall', { activity: meeting });
  act(() => store.dispatch(finish()));
  goBack();
  await screen.findByText('Rate your meeting');
  expect(screen.queryByText('Training type:')).toBeNull();
});

it('closes the rating quietly when the lesson is forgotten', async () => {
  const { store } = await openActivityTab({
    answer: ({ path }) => (path === '/users/me' ? { status: 500 } : undefined),
  });
  act(() => store.dispatch(finish()));
  await waitFor(() => expect(store.getState().training.showRatingSessionPopup).toBe(false));
  expect(screen.queryByRole('dialog')).toBeNull();
});
