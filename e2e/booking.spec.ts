import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { friendId, horseIds, riderId, trainerId } from '../server/database/seedIds';
import { expect, type Server, test } from './journey';
import {
  anna,
  button,
  erik,
  expectInFront,
  fillIn,
  goBack,
  heading,
  holdCall,
  openScreen,
  press,
  restartApp,
  shown,
  signIn,
} from './steps';

const SENT = 'Thanks! Your message has been sent!';

const bodies = async (server: Server, path: string, method = 'POST') =>
  (await server.received(path, method)).map(({ body }) => body);

const openEriksProfile = async (page: Page) => {
  await signIn(page, anna);
  await page.getByRole('tab', { name: 'Search trainer' }).click();
  await page.getByRole('textbox').fill('Erik');
  await page.keyboard.press('Enter');
  await expect(shown(page, 'Search results')).toBeVisible();
  await press(page, 'Erik Lundgren');
};

const tapDay = (page: Page, day: Date) => {
  const name = day.toLocaleDateString('en-GB', { dateStyle: 'full', timeZone: 'UTC' }).replace(',', '');
  return page.getByLabel(name).filter({ visible: true }).last().click();
};

const turnToMonthOf = (page: Page, day: Date) =>
  press(page, day.toLocaleDateString('en-GB', { month: 'long', year: 'numeric', timeZone: 'UTC' }));

const pickDay = async (page: Page, field: RegExp, day: Date, isNextMonth = false) => {
  await press(page, field);
  if (isNextMonth) await turnToMonthOf(page, day);
  await tapDay(page, day);
  await press(page, 'OK');
};

test('a rider finds a trainer and books a free slot', async ({ page, server }) => {
  await openEriksProfile(page);
  await press(page, 'Digital');
  await press(page, '45 min');
  await expect(page.getByRole('heading', { name: 'Select date' })).toBeVisible();
  const [check] = await server.received(`/TimeSlots/check-booking/${trainerId}`);
  expect(check?.query).toBe('trainingType=training&duration=45&timeZoneName=Europe%2FStockholm');

  // The first of next month has free slots whatever the day and the hour.
  const [year = 0, month = 0] = await page.evaluate(() => [new Date().getFullYear(), new Date().getMonth()]);
  const day = new Date(Date.UTC(year, month + 1, 1, 12));
  await turnToMonthOf(page, day);
  await tapDay(page, day);
  const slot = button(page, /^\d\d:\d\d, /).first();
  const time = (await slot.getAttribute('aria-label'))?.slice(0, 5);
  await slot.click();

  await expect(shown(page, 'Saga')).toBeVisible();
  await expect(button(page, /^(DATE|START)/)).toHaveCount(0);
  await button(page, 'CONFIRM').dblclick();
  await expect(shown(page, SENT)).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Not now');
  await expectInFront(page, 'ActivityHome');

  const date = await page.evaluate(
    (local) => new Date(local).toISOString(),
    `${day.toISOString().slice(0, 11)}${time}`,
  );
  expect(await bodies(server, '/activities')).toMatchObject([
    { trainerId, date, type: 'training', duration: 45, isTimeSlotExists: true, horseId: horseIds.saga },
  ]);
  await expect.poll(() => bodies(server, '/users/me', 'PUT')).toContainEqual({ phone: '+46701112233' });
  await openScreen(page, 'Chat', { chatID: `${trainerId}_${riderId}` });
  await expect(shown(page, /^Hi Erik Lundgren, I've sent you a booking request for Digital training at/)).toHaveCount(
    1,
  );
  expect(await server.received('/chat/sendChatNotification')).toEqual([]);
});

test('a rider whom no slot fits asks in the chat, and the trainer says yes', async ({ page, server, browser }) => {
  test.slow();
  const question =
    "Hello, Erik Lundgren! I wanted to book Face-to-face training for 30 min. Unfortunately, you don't have free timeslots.";
  await server.disturb({
    path: '/TimeSlots/check-booking/*',
    times: 1,
    outcome: { status: 200, body: { anySlotExists: true, matchingSlotExists: false } },
  });
  await openEriksProfile(page);
  await press(page, 'Face-to-Face');
  await press(page, '30 min');
  await expect(shown(page, 'OOPS...')).toBeVisible();
  await press(page, 'OK');
  await expect(shown(page, question)).toBeVisible();
  await expect(button(page, 'Yes')).toHaveCount(0);
  await expect
    .poll(() => bodies(server, '/chat/sendChatNotification'))
    .toMatchObject([{ messageText: question, recieverId: trainerId, recieverRole: 'Trainer' }]);
  await goBack(page);
  await expectInFront(page, 'TrainersHome');

  const eriksPhone = await browser.newPage();
  await signIn(eriksPhone, erik);
  await openScreen(eriksPhone, 'Chat', { chatID: `${trainerId}_${riderId}` });
  await expect(shown(eriksPhone, question)).toBeVisible();
  await press(eriksPhone, 'Yes');
  await expectInFront(eriksPhone, 'Calendar');
  await openScreen(eriksPhone, 'Chat', { chatID: `${trainerId}_${riderId}` });
  await expect(shown(eriksPhone, question)).toBeVisible();
  await expect(button(eriksPhone, 'Yes')).toHaveCount(0);
  await eriksPhone.close();
});

test('a proposal to two riders keeps its hour over the change to summer time, and takes the place of a time slot', async ({
  page,
  server,
}) => {
  // Beyond the seed's slots and bookings; the clocks go forward between 25 and 31 March.
  const year = new Date().getFullYear() + 2;
  const dayOf = (date: string) => new Date(`${year}-${date}T12:00:00Z`);
  await page.clock.install({ time: new Date(`${year}-03-11T10:20:00+01:00`) });
  await signIn(page, erik);
  const authorization = (await server.received('/users/me', 'GET'))[0]?.headers.authorization ?? '';
  const asErik = (path: string, data: object) => page.request.post(path, { headers: { authorization }, data });
  const timeSlot = {
    trainerId,
    date: `${year}-04-01T08:00:00Z`,
    startTimeAvailable: '08:00',
    endTimeAvailable: '09:00',
    trainingTypes: ['training'],
    available: true,
    trainerTimeZoneName: 'Europe/Stockholm',
    participantType: 'individual',
    maxParticipant: 1,
  };
  await expect(await asErik('/TimeSlots/conflict_validation', { timeSlot, repeaterSettings: {} })).toBeOK();

  await openScreen(page, 'Calendar');
  await press(page, 'Create Booking Proposal');
  const digital = page.getByRole('radio', { name: 'Digital' });
  const addRider = async (name: string) => {
    await press(page, 'Select one or more riders');
    await page.getByRole('textbox', { name: /rider/i }).fill(name);
    await press(page, new RegExp(`^${name}`));
  };
  await addRider('Anna');
  await expect(digital).toBeChecked();
  await addRider('Lisa');
  await expect(digital).toBeDisabled();
  await pickDay(page, /^First booking/, dayOf('03-18'));
  await page.getByRole('checkbox', { name: 'Repeat' }).click();
  await page.getByRole('radio', { name: 'Every Other Week' }).click();
  await pickDay(page, /^Until/, dayOf('04-15'), true);
  await press(page, 'Send Booking Proposal');
  await press(page, 'OK');

  await expect(shown(page, /^Apr 01 \(\w+\), 10:00/)).toBeVisible();
  await press(page, 'OK');
  await expect(shown(page, 'Your booking proposal has been sent!')).toBeVisible();
  await press(page, 'OK');
  await press(page, 'Not now');
  await expectInFront(page, 'Calendar');

  const proposal = {
    firstBooking: `${year}-03-18T09:20:00Z`,
    lastBooking: `${year}-04-15T08:20:00Z`,
    repeatSettings: 'every_other_week',
    type: 'traditional_training',
    duration: 30,
    ridersIds: [riderId, friendId],
    autoAccept: false,
    message: '',
  };
  expect(await bodies(server, '/activities/createReversed')).toEqual([
    { ...proposal, shouldResolveTimeSlotConflicts: false },
    { ...proposal, shouldResolveTimeSlotConflicts: true },
  ]);
  await tapDay(page, dayOf('03-18'));
  await expect(button(page, /^10:20, /)).toBeVisible();
  await turnToMonthOf(page, dayOf('04-15'));
  await tapDay(page, dayOf('04-15'));
  await expect(button(page, /^10:20, /)).toBeVisible();

  for (const [id, name] of Object.entries({ [riderId]: 'Anna', [friendId]: 'Lisa' })) {
    await openScreen(page, 'Chat', { chatID: `${trainerId}_${id}` });
    await expect(shown(page, new RegExp(`^Hi ${name}.*proposal for Face-to-face training at .*Mar 18`))).toHaveCount(1);
    await goBack(page);
  }
  expect(await server.received('/chat/sendChatNotification')).toEqual([]);
});

const pickVideo = async (page: Page, name: string, mimeType: string) => {
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Upload video');
  const buffer = readFileSync(`${__dirname}/../src/landing/assets/landing.mp4`);
  await (await chooser).setFiles({ name, mimeType, buffer });
};

test('a video for feedback must be of a known format, and reach the storage before the request is made', async ({
  page,
  server,
}) => {
  await openEriksProfile(page);
  await press(page, 'Feedback');
  await fillIn(page, { 'PLEASE LINK TO YOUR VIDEO': 'https://example.com/ride', MESSAGE: 'How is my seat?' });
  await pickVideo(page, 'ride.avi', 'video/x-msvideo');
  await expect(shown(page, 'Only m4v, mp4, mov video formats are supported.')).toBeVisible();
  await press(page, 'Send');
  await button(page, 'Delete').first().click();
  await expect(page.getByRole('textbox', { name: 'PLEASE LINK' })).toHaveValue('https://example.com/ride');

  await pickVideo(page, 'ride.mp4', 'video/mp4');
  await expect(shown(page, /^720x1280, [\d.]+ KB$/)).toBeVisible();
  await server.disturb({ path: '/storage/*', method: 'PUT', times: 1, outcome: { status: 201, body: {} } });
  await press(page, 'Send');
  await expect(shown(page, 'Error occured during feedback creation')).toBeInViewport();
  expect(await bodies(server, '/activities')).toEqual([]);

  await press(page, 'Send');
  await expect(shown(page, SENT)).toBeVisible();
  await press(page, 'OK');
  await expectInFront(page, 'ActivityHome');
  const links = await server.received('/activities/feedback/uploadVideoUrl');
  expect(links.map(({ query }) => query)).toEqual(['mime=video%2Fmp4', 'mime=video%2Fmp4']);
  expect(await bodies(server, '/activities')).toEqual([
    {
      trainerId,
      date: expect.any(String),
      type: 'feedback',
      uploadedVideoId: expect.any(String),
      uploadedVideoMimeType: 'video/mp4',
      riderMessage: 'How is my seat?',
      riderPhone: '+46701112233',
      riderEmail: anna.email,
      horseId: horseIds.saga,
    },
  ]);
});

test('a video on its way to Erik shows in his form, and is missed at the next start if the app was closed', async ({
  page,
}) => {
  await openEriksProfile(page);
  await press(page, 'Feedback');
  await fillIn(page, { MESSAGE: 'How is my seat?' });
  await pickVideo(page, 'ride.mp4', 'video/mp4');
  const upload = holdCall(page, '**/storage/**');
  await press(page, 'Send');
  await upload;
  await goBack(page);
  await press(page, 'Feedback');
  await expect(page.getByRole('progressbar', { name: 'Video is being uploaded. Please wait.' })).toBeVisible();
  await restartApp(page);
  await expect(heading(page, 'Video not sent')).toBeVisible();
  await expect(page.getByRole('dialog')).toContainText('Your video to Erik Lundgren');
});
