import { fireEvent, screen, waitFor } from '@testing-library/react';
import dayjs from 'dayjs';
import { imagePicker, type PickerResult } from '@/platform/image-picker';
import { getShouldRefreshActivities } from '@/state/activities';
import { alerts, goBack, open, openApp, press, stack, type } from '../book.testing';
import { feedbackSchema } from './feedbackForm';

const LINK = 'PLEASE LINK TO YOUR VIDEO';
const trainer = { id: 'eva' };

it.each([
  ['', null, ['General.REQUIRED_FIELD']],
  ['my video', null, ['Feedback.NOT_VALID_URL']],
  ['Look at https://www.example.com/watch?v=1, password "oats"', null, []],
  ['my video', 'video/quicktime', []],
  ['', '', []],
  ['https://example.com/v', 'video/x-msvideo', ['Feedback.FORBIDDEN_VIDEO_FORMAT_ERROR']],
])('with the link %j and a file of the type %j finds %j', async (link, fileType, faults) => {
  const values = { videoUrl: link || undefined, videoFile: fileType === null ? null : { type: fileType } };
  const found = await feedbackSchema
    .pick(['videoUrl', 'videoFile'])
    .validate(values, { abortEarly: false })
    .then(
      () => [],
      ({ errors }) => errors,
    );
  expect(found).toEqual(faults);
});

it('gives the form back as it was after a failure, the choice of no horse included', async () => {
  const { answers, sent, store } = openApp({}, { 'POST /activities': { status: 500 } });
  await open('Feedback', { trainer });
  await screen.findByText('Bella');
  await press('Delete, Horse');
  await type(LINK, 'https://example.com/v');
  await type('MESSAGE', 'My seat');
  await press('Send');
  await waitFor(() => expect(alerts()).toEqual(['Server error']));

  answers['POST /activities'] = {};
  const aWeekAhead = dayjs().add(7, 'day').toISOString();
  await press('Send');
  await press('OK');
  const request = sent('POST', '/activities').at(-1) as { date: string };
  expect(request).toEqual({
    trainerId: 'eva',
    date: expect.any(String),
    type: 'feedback',
    video: 'https://example.com/v',
    riderMessage: 'My seat',
    riderPhone: '0701234567',
    riderEmail: 'anna@example.com',
    horseId: null,
  });
  expect(getShouldRefreshActivities(store.getState())).toBe(true);
  expect(request.date >= aWeekAhead).toBe(true);
  await waitFor(() => expect(stack()).toEqual(['FeedHome', 'ActivityHome']));
});

it('opens the next form without the failure of the last one', async () => {
  openApp({}, { 'POST /activities': { status: 500 } });
  await open('Feedback', { trainer });
  await type(LINK, 'https://example.com/v');
  await type('MESSAGE', 'My seat');
  await press('Send');
  await waitFor(() => expect(alerts()).toEqual(['Server error']));
  await goBack();
  await open('Feedback', { trainer });
  expect(alerts()).toEqual([]);
});

it('asks about a request that fails behind another screen', async () => {
  let refuse = () => {};
  const { answers, sent } = openApp(
    {},
    { 'POST /activities': new Promise((resolve) => (refuse = () => resolve({ status: 500 }))) },
  );
  await open('Feedback', { trainer });
  await type(LINK, 'https://example.com/v');
  await type('MESSAGE', 'My seat');
  await press('Send');
  await open('Chat');
  answers['POST /activities'] = {};
  refuse();
  await press('Try again');
  await screen.findByRole('button', { name: 'OK' });
  expect(sent('POST', '/activities')).toHaveLength(2);
});

it('finds fault with a field once it is left, and with all at a try to send', async () => {
  const { sent } = openApp();
  await open('Feedback', { trainer });
  await type(LINK, 'my video');
  expect(alerts()).toEqual([]);
  fireEvent.blur(screen.getByRole('textbox', { name: LINK }));
  expect(alerts()).toEqual(['URL is invalid.']);
  await type(LINK, '');
  await press('Send');
  expect([alerts(), sent('POST', '/activities')]).toEqual([['Required field', 'Required field'], []]);
});

it('offers no second video while the phone still fetches the chosen one', async () => {
  let leave: (answer: PickerResult) => void = () => {};
  jest.spyOn(imagePicker, 'library').mockReturnValue(
    new Promise((resolve) => {
      leave = resolve;
    }),
  );
  openApp();
  await open('Feedback', { trainer });
  await press('Upload video');
  await waitFor(() => expect(screen.queryByText('Upload video')).toBeNull());
  leave({ didCancel: true });
  await screen.findByText('Upload video');
});

it('keeps the link when the rider leaves the library without a video', async () => {
  const library = jest.spyOn(imagePicker, 'library').mockResolvedValue({ didCancel: true });
  openApp();
  await open('Feedback', { trainer });
  await type(LINK, 'https://example.com/v');
  await press('Upload video');
  await waitFor(() => expect(library).toHaveBeenCalledWith({ mediaType: 'video' }));
  expect(screen.getByDisplayValue('https://example.com/v')).toBeTruthy();
});
