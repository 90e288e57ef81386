import type { Locator, Page } from '@playwright/test';
import { seedClock } from '../server/database/bookings/seedClock';
import { trainerId } from '../server/database/seedIds';
import { expect, type Server, test } from './journey';
import { button, erik, expectInFront, fillIn, openScreen, press, restartApp, shown, signIn } from './steps';

const SCHEDULE_POPUP = 'Customize your schedule easily!';

const openCalendarAt = async (page: Page, time: string) => {
  await page.clock.install({ time });
  await signIn(page, erik);
  await openScreen(page, 'Calendar');
};

const pickTime = async (page: Page, field: Locator, time: string) => {
  await field.click();
  await page.locator('input[type=time]').fill(time);
  await press(page, 'OK');
  await expect(page.locator('input[type=time]')).toHaveCount(0);
};

/** Of the slot, then of its break. */
const start = (page: Page) => button(page, /^START/);
const end = (page: Page) => button(page, /^END/);

const acknowledgePopup = async (page: Page) => {
  await shown(page, 'Close', { exact: true }).click();
  await expect(shown(page, SCHEDULE_POPUP)).toBeHidden();
};

const writesOf = async (server: Server) =>
  (await server.received()).filter(({ method, path }) => method !== 'GET' && path.startsWith('/TimeSlots'));

test('a slot with a break is laid out, closed for booking, changed and deleted', async ({ page, server }) => {
  await openCalendarAt(page, '2024-05-07T09:20:00+02:00');
  await press(page, 'Add');
  await acknowledgePopup(page);
  await press(page, 'Add unbookable time slot');
  await pickTime(page, start(page).last(), '08:00');
  await pickTime(page, end(page).last(), '09:45');
  await fillIn(page, { LOCATION: '' });
  await press(page, 'Save');
  await expect(page.getByRole('alert')).toHaveText([
    'Start time of timeslot needs to be earlier than unavailable time start',
    'Required for Face-to-face training',
  ]);
  expect(await writesOf(server)).toEqual([]);

  await pickTime(page, start(page).last(), '09:30');
  await fillIn(page, { LOCATION: 'The arena' });
  await server.disturb({ path: '/TimeSlots/conflict_validation', outcome: { status: 500, body: {} } });
  await press(page, 'Save');
  await press(page, 'OK');
  await button(page, 'Save').dblclick();
  await expect(button(page, /7 May 2024/).locator('[style*="rgb(255, 220, 57)"]')).toBeVisible();
  await button(page, /^0?9:45.*The arena/).click();
  const [, created, ...others] = await writesOf(server);
  expect(others).toEqual([]);
  expect(created?.body).toMatchObject({
    timeSlot: {
      trainerId,
      date: '2024-05-07T07:00:00Z',
      startTimeAvailable: '07:00',
      endTimeAvailable: '08:00',
      startTimeUnavailable: '07:30',
      endTimeUnavailable: '07:45',
      participantType: 'individual',
      maxParticipant: 1,
    },
  });

  await expect(shown(page, /^May 07, from 0?9:00.*\s-\s10:00/)).toBeVisible();
  await page.getByRole('switch').click();
  await expect(page.getByRole('switch')).not.toBeChecked();
  await press(page, 'Edit timeslot');
  await expect(button(page, /^DATE/)).toBeDisabled();
  await expect(button(page, /^Repeat/)).toHaveCount(0);
  await press(page, 'Add unbookable time slot');
  await pickTime(page, end(page), '00:00');
  await press(page, 'Save');
  await expect(shown(page, /^May 07, from 0?9:00.*\s-\s(00|12):00/)).toBeVisible();
  expect((await writesOf(server)).at(-1)).toMatchObject({
    path: '/TimeSlots/single/conflict_validation',
    body: {
      timeSlot: { endTimeAvailable: '22:00', startTimeUnavailable: null, endTimeUnavailable: null, available: false },
    },
  });

  await press(page, 'Delete');
  await expect(shown(page, "Haven't added any sessions?")).toBeVisible();
  expect((await writesOf(server)).at(-1)?.body).toMatchObject({ timeslot: { trainerId, date: '2024-05-07' } });

  await restartApp(page);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  await openScreen(page, 'NewTimeSlot');
  await expect(button(page, 'Save')).toBeVisible();
  await expect(shown(page, SCHEDULE_POPUP)).toHaveCount(0);
});

test('a series with bookings changes only where it is free, and never runs into another slot', async ({
  page,
  server,
}) => {
  // On this day a rider has asked for the first lesson of the morning.
  await openCalendarAt(page, seedClock(Date.now()).at(2, 7));
  const freePart = button(page, /^0?9:45/);
  await freePart.click();
  await press(page, 'Edit timeslot');
  await press(page, 'This event and subsequent');
  await acknowledgePopup(page);
  await pickTime(page, end(page), '15:00');
  await press(page, 'Save');
  await expect(shown(page, 'Time interval is not available')).toBeVisible();
  await press(page, 'OK');

  await pickTime(page, end(page), '13:00');
  await press(page, 'Save');
  await expect(button(page, 'Cancel booked/pending slots')).toBeVisible();
  await press(page, 'Edit only free time slots');
  await expectInFront(page, 'Calendar');

  await server.forget();
  await freePart.click();
  await page.getByRole('switch').click();
  await expect(page.getByRole('dialog').getByText(/^0?9:00/)).toBeVisible();
  await expect(button(page, 'Edit only free time slots')).toHaveCount(0);
  await press(page, 'Cancel booked/pending slots');
  await button(page, /^0?9:00.*Blocked/i).click();
  await expect(page.getByRole('switch')).not.toBeChecked();
  expect((await writesOf(server)).map(({ path }) => path)).toEqual([
    '/TimeSlots/single/conflict_validation',
    '/TimeSlots/single/cancel_conflict_bookings',
  ]);
});
