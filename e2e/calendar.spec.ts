import { text } from 'node:stream/consumers';
import type { Page } from '@playwright/test';
import { riderId, trainerId } from '../server/database/seedIds';
import { expect, test } from './journey';
import { anna, button, erik, expectInFront, fillIn, goBack, openScreen, press, shown, signIn } from './steps';

test('a trainer accepts one request, then all of that rider', async ({ page, server }) => {
  const accepts = async () => (await server.received('/activities/bulk/accept', 'POST')).map(({ body }) => body);
  await signIn(page, erik);
  await page.getByRole('tab', { name: 'Activities' }).click();
  await page.getByRole('tab', { name: 'Requests' }).click();
  await expect(shown(page, 'Bella has never jumped a course.')).toBeVisible();
  await server.forget();

  await button(page, 'Accept').first().click();
  await expect(shown(page, 'Accept request')).toBeVisible();
  await expect
    .poll(() => server.received('/activities/bulk/accept', 'GET'))
    .toMatchObject([{ query: expect.stringContaining(`otherUserId=${riderId}&since=`) }]);
  await fillIn(page, { 'Write a message': 'Welcome' });
  // Late, so that the second press meets the same dialog.
  await server.disturb({ path: '/activities/bulk/accept', method: 'POST', times: 1, outcome: 'answer', delayMs: 500 });
  await button(page, 'OK').dblclick();
  await expect(shown(page, 'Awesome! You accepted the request!')).toBeVisible();
  expect(await accepts()).toEqual([
    { activitiesIds: ['seeded-request'], acceptMessage: 'Welcome', silenceNotifications: false },
  ]);

  await press(page, 'OK');
  await expect(shown(page, 'Would you like to accept all upcoming trainings with Anna Svensson?')).toBeVisible();
  await press(page, 'Accept all (3)');
  await expect(shown(page, 'Awesome! You accepted the request!')).toBeVisible();
  expect((await accepts())[1]).toEqual({
    activitiesIds: ['seeded-second-request', 'seeded-feedback-request', 'seeded-third-request'],
    acceptMessage: 'Welcome',
    silenceNotifications: true,
  });

  await press(page, 'OK');
  await expect(shown(page, 'Enable Calendar')).toBeVisible();
  expect(await server.received('/activities/requests')).toEqual([]);
  const [file] = await Promise.all([page.waitForEvent('download'), press(page, 'OK')]);
  expect(await text(await file.createReadStream())).toContain('SUMMARY:Face-to-face Anna Svensson');
  await expect(shown(page, 'Bella has never jumped a course.')).toHaveCount(0);
  expect(await server.received('/activities/requests')).toMatchObject([{ query: 'count=5&skip=0' }]);
  expect(await page.evaluate(() => window.tovanikDriver?.calls('storeRating'))).toHaveLength(1);

  await openScreen(page, 'Chat', { chatID: `${trainerId}_${riderId}` });
  await expect(
    shown(page, "Hi Anna Svensson, I've just approved your request for Face-to-face training at"),
  ).toHaveCount(1);
  expect(await server.received('/chat/sendChatNotification')).toEqual([]);
});

test('a lesson is at one moment for two people whose clocks go forward in different weeks', async ({
  page,
  server,
  browser,
}) => {
  test.slow();
  // Beyond the seed. Each year America changes between 8 and 14 March, Europe between 25 and 31 March.
  const year = new Date().getFullYear() + 2;
  const spoken = (date: string) =>
    new Date(`${year}-${date}`).toLocaleDateString('en-GB', { dateStyle: 'full', timeZone: 'UTC' }).replace(',', '');
  const expectCard = async (phone: Page, date: string, card: RegExp) => {
    await press(phone, spoken(date));
    await expect(button(phone, card)).toBeVisible();
  };
  const time = new Date(`${year}-03-02T12:00:00Z`);

  await page.clock.install({ time });
  await signIn(page, erik);
  const authorization = (await server.received('/users/me', 'GET'))[0]?.headers.authorization ?? '';
  const weekday = spoken('03-07').split(' ')[0]?.toUpperCase();
  await page.request.post('/TimeSlots/conflict_validation', {
    headers: { authorization },
    failOnStatusCode: true,
    data: {
      timeSlot: {
        trainerId,
        date: `${year}-03-07T07:00:00Z`,
        startTimeAvailable: '07:00',
        endTimeAvailable: '07:45',
        trainingTypes: ['training'],
        available: true,
        trainerTimeZoneName: 'Europe/Stockholm',
        participantType: 'individual',
        maxParticipant: 1,
      },
      repeaterSettings: {
        enabled: true,
        timeInterval: 'REPEAT_WEEKLY',
        recurrency: 'SEVERAL_TIMES',
        interval: 1,
        reps: 5,
        weekDays: [weekday],
      },
    },
  });

  const rider = await browser.newPage({ timezoneId: 'America/Los_Angeles' });
  await rider.clock.install({ time });
  await signIn(rider, anna);
  await rider.getByRole('tab', { name: 'Search trainer' }).click();
  await press(rider, 'Erik Lundgren');
  await press(rider, 'Digital');
  await press(rider, '45 min');
  await expectCard(rider, '03-06', /^23:00, Digital/);
  await expect(shown(rider, 'GB (UTC -8)')).toBeVisible();
  await expectCard(rider, '04-03', /^23:00, Digital/);
  await press(rider, `March ${year}`);
  await expectCard(rider, '03-21', /^00:00, Digital/);
  await expect(shown(rider, 'GB (UTC -7)')).toBeVisible();
  await press(rider, /^00:00, Digital/);
  await press(rider, 'CONFIRM');
  await expect(shown(rider, 'Thanks! Your message has been sent!')).toBeVisible();
  expect(await server.received('/activities', 'POST')).toMatchObject([
    { body: { date: `${year}-03-21T07:00:00.000Z` } },
  ]);
  await rider.close();

  await openScreen(page, 'Calendar');
  await expectCard(page, '03-21', /^08:00, Digital, Pending, Anna/);
  await press(page, /^08:00, /);
  await expect(shown(page, 'March 21, from 08:00 - 08:45')).toBeVisible();
  await goBack(page);
  await expectInFront(page, 'Calendar');
  await expectCard(page, '04-04', /^08:00, Digital$/);
});
