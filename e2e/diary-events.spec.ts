import type { Page } from '@playwright/test';
import { horseIds } from '../server/database/seedIds';
import { acknowledgeSave, chooseType, saveNewEvent, startNewEvent } from './diarySteps';
import { expect, type Server, test } from './journey';
import { openRoute, quitButton } from './rideSteps';
import { anna, button, fillIn, goBack, heading, horse, openDiary, press, shown, signIn } from './steps';

const EVENT = '/trainingDiary/event';

const comment = (page: Page) => page.getByRole('textbox', { name: 'Comment' });
const rows = (page: Page, text: string) => page.getByRole('button').filter({ hasText: text });

/** A dialog fades, and the next one may come up meanwhile. */
const answer = async (page: Page, name: string | RegExp) => {
  const pressed = await button(page, name).elementHandle();
  await pressed?.click();
  await pressed?.waitForElementState('hidden');
};

const bodies = async (server: Server, method: string, path: string) =>
  (await server.received(path, method)).map(({ body }) => body);

/** All that changed an event, in its order, with the ids taken out. */
const writes = async (server: Server) =>
  (await server.received())
    .filter(({ method, path }) => method === 'PUT' || (method !== 'GET' && path.startsWith(EVENT)))
    .filter(({ method, path }) => method !== 'PUT' || path.startsWith('/storage'))
    .map(({ method, path }) =>
      method === 'PUT' ? method : `${method} ${path.slice(EVENT.length).replace(/[\da-f-]{36}/g, 'id')}`,
    );

const pick = async (page: Page, field: RegExp, choice: string) => {
  await press(page, field);
  await page.getByRole('radio', { name: choice, exact: true }).click();
  await answer(page, 'OK');
};

const chooseDay = async (page: Page, day: number) => {
  await press(page, /^DATE/);
  await page.getByRole('dialog').getByText(String(day), { exact: true }).click();
  await answer(page, 'OK');
};

const repeatThreeTimes = async (page: Page) => {
  await press(page, 'Repeat, Never');
  await page.getByRole('switch', { name: 'Repeat' }).click();
  await fillIn(page, { reps: '3' });
  await press(page, 'Done');
};

const attachTwoFiles = async (page: Page) => {
  await press(page, 'Select files from your device');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose from documents...');
  const file = (name: string) => ({ name, mimeType: 'application/pdf', buffer: Buffer.from(name) });
  await (await chooser).setFiles([file('test.pdf'), file('protocol.pdf')]);
  await expect(shown(page, 'protocol.pdf')).toBeVisible();
};

const failSecondUpload = (server: Server) =>
  server.disturb({ path: '/storage/*', method: 'PUT', nth: 2, outcome: { status: 500 } });

/** The seed lies around the real day, so this week is empty. */
test.beforeEach(async ({ page }) => {
  await page.clock.install({ time: new Date('2026-03-10T10:20:00+01:00') });
  await signIn(page, anna);
  await openDiary(page);
});

test('a rider plans a training with repetition and a reminder', async ({ page, server }) => {
  await startNewEvent(page, 'Plan');
  for (const field of ['DATE, 2026-03-11 (Wed)', 'START, 10:00', 'Duration, 1 h', 'Repeat, Never']) {
    await expect(button(page, field)).toBeVisible();
  }
  await press(page, 'Plan');
  await expect(shown(page, 'Required field')).toBeInViewport();
  await expect(button(page, 'Plan')).toBeDisabled();
  await chooseType(page, 'Hacking');

  await press(page, 'Repeat, Never');
  await page.getByRole('switch', { name: 'Repeat' }).click();
  await fillIn(page, { Every: '0' });
  await press(page, 'Done');
  await expect(shown(page, 'The interval between periods should be larger than 0.')).toBeVisible();
  await fillIn(page, { Every: '2' });
  await press(page, 'Done');

  await page.getByRole('checkbox', { name: 'Reminder settings' }).click();
  await pick(page, /^Remind me/, 'Activity date');
  await pick(page, /^Time,/, '18:00');
  await press(page, 'Plan');
  await expect(shown(page, 'The reminder needs to be earlier than the start of the activity')).toBeInViewport();
  await expect(button(page, 'Repeat, Every 2th Week')).toBeVisible();

  await pick(page, /^Time,/, '08:00');
  await saveNewEvent(page, 'Plan');
  await expect(shown(page, "Reminders won't work unless notifications are enabled.")).toBeVisible();
  await answer(page, 'Not now');
  await expect(rows(page, 'Hacking')).toHaveCount(1);
  expect((await bodies(server, 'POST', `${EVENT}/planned`)).at(-1)).toEqual({
    horsesIds: [horseIds.saga],
    start: '2026-03-11T09:00:00Z',
    timeUnspecified: false,
    duration: 60,
    trainingType: 4,
    comment: '',
    privateNotes: '',
    packingList: null,
    newAttachments: [],
    removedAttachments: [],
    reminderSettings: {
      daysBefore: 0,
      timeHours: 8,
      pushNotificationShouldBeSent: true,
      emailShouldBeSent: false,
      smsShouldBeSent: false,
      timeZoneName: 'Europe/Stockholm',
    },
    recurrence: {
      recurrenceType: 'weekly',
      interval: '2',
      daysOfWeek: ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'],
      repeatCount: 1,
      untilDate: null,
    },
  });
});

test('a finger drawn over the weekdays gives them all the state of the first', async ({ page }) => {
  await startNewEvent(page, 'Plan');
  await press(page, 'Repeat, Never');
  await page.getByRole('switch', { name: 'Repeat' }).click();
  const chip = (name: string) => page.getByRole('checkbox', { name });
  const chosen = page.getByRole('dialog').getByRole('checkbox', { checked: true });

  await chip('Wednesday').hover({ force: true });
  await page.mouse.down();
  await expect(chip('Wednesday')).not.toBeChecked();
  for (const day of ['Thursday', 'Friday', 'Wednesday', 'Tuesday']) {
    await expect(async () => {
      await chip(day).hover({ force: true });
      await expect(chip(day)).not.toBeChecked({ timeout: 500 });
    }).toPass();
  }
  await page.mouse.up();
  await expect(chosen).toHaveText(['Mon', 'Sat', 'Sun']);

  await chip('Sunday').tap({ force: true });
  await chip('Friday').press('Space');
  await expect(chosen).toHaveText(['Mon', 'Fri', 'Sat']);
});

test('a logged training whose upload fails is taken back, and saved once at the next try', async ({ page, server }) => {
  await startNewEvent(page, 'Log');
  await chooseType(page, 'Dressage');
  const star = (question: string, stars: number) =>
    page
      .getByRole('radiogroup', { name: question })
      .getByRole('radio', { name: `${stars} / 5` })
      .click();
  const rider = page.getByRole('group', { name: 'Me', exact: true });
  await star('Seat', 5);
  await star('Aids', 4);
  await expect(rider).toContainText('2.25Total');
  await star('Aids', 4);
  await expect(rider).toContainText('1.25Total');
  await page.getByRole('radio', { name: 'With a trainer' }).click();

  await chooseType(page, 'Groundwork');
  await star('Attention', 3);
  await attachTwoFiles(page);
  await failSecondUpload(server);
  await press(page, 'Log');
  await expect(shown(page, 'Server error')).toBeInViewport();
  expect(await writes(server)).toEqual([
    'POST /logged',
    ...['POST /id/attachment', 'PUT', 'POST /id/attachment/id/uploaded'],
    ...['POST /id/attachment', 'PUT', 'DELETE /id/attachment/id'],
    'DELETE /id',
  ]);
  expect((await bodies(server, 'POST', `${EVENT}/logged`))[0]).toHaveProperty('completedQuestionnaire', {
    WithRatingAnswer: [{ questionId: 8, answeredValue: 3 }],
    WithOneLogicalAnswer: [],
  });

  await saveNewEvent(page, 'Log');
  await rows(page, 'Groundwork').click();
  await expect(heading(page, 'Logged activity')).toBeVisible();
  await expect(shown(page, /\.pdf$/)).toHaveText(['test.pdf', 'protocol.pdf']);
});

test('a series whose upload and first deletion fail is not doubled by the next try', async ({ page, server }) => {
  await startNewEvent(page, 'Plan');
  await chooseType(page, 'Hacking');
  await repeatThreeTimes(page);
  await attachTwoFiles(page);
  await failSecondUpload(server);
  await server.disturb({ path: `${EVENT}/sequence/*`, outcome: { status: 503 } });
  await press(page, 'Plan');
  await expect(shown(page, 'Server error')).toBeVisible();
  await saveNewEvent(page, 'Plan');
  expect((await writes(server)).filter((call) => /planned|sequence/.test(call))).toEqual([
    'POST /planned',
    'DELETE /sequence/id',
    'DELETE /sequence/id',
    'POST /planned',
  ]);
  await expect(rows(page, 'Hacking')).toHaveCount(3);
});

test('a save and a deletion whose answers get lost happen once', async ({ page, server }) => {
  const loseNextAnswer = (url: string | RegExp) =>
    page.route(url, (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await startNewEvent(page, 'Log');
  await chooseType(page, 'Hacking');
  await loseNextAnswer(`**${EVENT}/logged`);
  await saveNewEvent(page, 'Log');
  await expect(rows(page, 'Hacking')).toHaveCount(1);

  await rows(page, 'Hacking').click();
  await press(page, 'Delete');
  await loseNextAnswer(/event\/[\da-f-]{36}$/);
  await answer(page, 'Yes');
  await expect(button(page, 'New activity')).toBeVisible();
  await expect(rows(page, 'Hacking')).toHaveCount(0);
  expect(await writes(server)).toEqual(['POST /logged', 'POST /logged', 'DELETE /id', 'DELETE /id']);
});

test('a series for two horses whose upload fails is changed, and each horse gets it once', async ({ page, server }) => {
  await horse(page, 'Bella').click({ delay: 900 });
  await page.getByRole('tab', { name: 'Reminders' }).click();
  await press(page, /Farrier/);
  await expect(shown(page, '2 horses')).toBeVisible();
  await repeatThreeTimes(page);
  await attachTwoFiles(page);
  await comment(page).fill('New shoes');
  await failSecondUpload(server);
  await press(page, 'Plan');
  await expect(shown(page, 'Server error')).toBeVisible();
  await comment(page).fill('New shoes in front');
  await saveNewEvent(page, 'Plan');
  await answer(page, 'Not now');
  // The list holds only the rows in and near sight.
  await page.setViewportSize({ width: 390, height: 2000 });
  await expect(rows(page, 'New shoes in front')).toHaveCount(6);
  await expect(rows(page, 'New shoes')).toHaveCount(6);
});

test('a planned ride is tracked from its form, which then asks about what was typed before', async ({ page }) => {
  await startNewEvent(page, 'Plan');
  await chooseType(page, 'Hacking');
  await saveNewEvent(page, 'Plan');
  await rows(page, 'Hacking').click();
  await comment(page).fill('Round the lake');
  await page.evaluate(() => window.tovanikDriver?.setPermission('preciseLocation', 'granted'));
  await button(page, 'Start GPS tracker').dblclick();
  await expect.poll(() => page.evaluate(() => window.tovanikDriver?.calls('locationWatch'))).toEqual(['started']);
  for (const latitude of [59.8, 59.801, 59.802]) {
    await page.clock.fastForward(4000);
    await page.evaluate((at) => window.tovanikDriver?.moveTo(at), { latitude, longitude: 17.6, speed: 3, heading: 0 });
  }
  await expect(shown(page, '222.39 m')).toBeVisible();
  await quitButton(page).click();
  await answer(page, 'Save');

  await rows(page, 'Round the lake').click();
  await expect(shown(page, '222.39 m')).toBeVisible();
  await expect(button(page, 'Start GPS tracker')).toBeHidden();
  await comment(page).fill('Lovely');
  await openRoute(page);
  await expect(shown(page, 'riding Saga')).toBeVisible();
  await goBack(page);
  await expect(comment(page)).toHaveValue('Lovely');
});

test('leaving with unsaved changes asks first', async ({ page, server }) => {
  await startNewEvent(page, 'Log');
  await comment(page).pressSequentially('Lovely canter');
  await expect(comment(page)).toBeInViewport();
  await comment(page).blur();
  await goBack(page);
  await expect(shown(page, 'Do you want to save the event before closing?')).toBeVisible();
  await answer(page, 'Close');
  await expect(comment(page)).toHaveValue('Lovely canter');
  await press(page, 'Cancel');
  await answer(page, "Don't save");
  await expect(comment(page)).toBeHidden();

  await startNewEvent(page, 'Log');
  await chooseType(page, 'Hacking');
  await goBack(page);
  await answer(page, 'Save');
  await acknowledgeSave(page);
  await expect(rows(page, 'Hacking')).toHaveCount(1);
  await expect(comment(page)).toBeHidden();
  expect(await writes(server)).toEqual(['POST /logged']);
});

test('what is typed outlasts a visit to the checklist, and another event begun from the feed', async ({ page }) => {
  await startNewEvent(page, 'Log');
  await comment(page).fill('Lovely canter');
  await press(page, /^Checklist, No checklist/);
  await page.getByRole('checkbox').first().click();
  await press(page, 'Done');
  await expect(shown(page, /\(1\/\d+ items done\)/)).toBeVisible();
  await press(page, 'Clear, Checklist');
  await expect(shown(page, 'No checklist for this activity')).toBeVisible();

  await page.getByRole('tab', { name: 'Home' }).click();
  await press(page, 'New activity');
  await answer(page, 'Saga');
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Plan \w+/ })
    .click();
  await expect(heading(page, 'New planned activity')).toBeVisible();
  await expect(comment(page)).toHaveValue('');
  await press(page, 'Cancel');
  await expect(comment(page)).toHaveValue('Lovely canter');
});

test('a slow save is sent once and closes its own form, wherever the rider has gone', async ({ page, server }) => {
  let letThrough = () => {};
  const held = new Promise<void>((resolve) => {
    letThrough = resolve;
  });
  await page.route(`**${EVENT}/logged`, (route) => held.then(() => route.continue()));
  await startNewEvent(page, 'Log');
  await chooseType(page, 'Hacking');
  await button(page, 'Log').dblclick();
  await page.getByRole('tab', { name: 'Activities' }).click();
  letThrough();
  await acknowledgeSave(page);
  await expect(page.getByRole('tab', { name: 'Activities' })).toHaveAttribute('aria-selected', 'true');
  await page.getByRole('tab', { name: 'My diary' }).click();
  await expect(rows(page, 'Hacking')).toHaveCount(1);
  await expect(comment(page)).toBeHidden();
  expect(await writes(server)).toEqual(['POST /logged']);
});

test('an event of a series is changed and deleted, alone or with the later ones', async ({ page, server }) => {
  await startNewEvent(page, 'Log');
  await comment(page).fill('Round the lake');
  await chooseDay(page, 12);
  await expect(heading(page, 'New planned activity')).toBeVisible();
  await chooseType(page, 'Hacking');
  await repeatThreeTimes(page);
  await saveNewEvent(page, 'Plan');
  await expect(rows(page, 'Round the lake')).toHaveCount(3);
  await server.forget();

  await rows(page, 'Round the lake').nth(1).click();
  await expect(button(page, 'Start GPS tracker')).toBeVisible();
  await comment(page).fill('Up the hill');
  await press(page, 'Plan');
  await expect(heading(page, 'Which planned events do you want to update?')).toBeVisible();
  await answer(page, 'Close');
  await expect(comment(page)).toHaveValue('Up the hill');
  expect(await writes(server)).toEqual([]);
  await press(page, 'Plan');
  await answer(page, 'This event and subsequent');
  await expect(rows(page, 'Up the hill')).toHaveCount(2);
  expect(await bodies(server, 'PATCH', '')).toEqual([
    { horsesIds: [horseIds.saga], comment: 'Up the hill', updateSubsequentToo: true },
  ]);

  await rows(page, 'Up the hill').first().click();
  // Nobody is asked to save what has just been deleted.
  await comment(page).fill('Cancelled');
  await press(page, 'Delete');
  await answer(page, 'Only this event');
  await expect(rows(page, 'Up the hill')).toHaveCount(1);
  await expect(rows(page, 'Round the lake')).toHaveCount(1);
  expect(await writes(server)).toEqual(['PATCH /planned/id', 'DELETE /id']);
});

test('a plan whose time has come is logged, and never goes back into the future', async ({ page, server }) => {
  await startNewEvent(page, 'Plan');
  await chooseType(page, 'Hacking');
  await saveNewEvent(page, 'Plan');
  await page.clock.setSystemTime(new Date('2026-03-11T12:00:00+01:00'));
  await rows(page, 'Hacking').click();
  await expect(heading(page, 'Logged activity')).toBeVisible();
  await page.getByRole('radio', { name: 'Super!' }).click();
  await press(page, 'Log');
  await expect(rows(page, 'Hacking').getByRole('img', { name: 'Super!' })).toBeVisible();

  await rows(page, 'Hacking').click();
  await chooseDay(page, 20);
  const refusal = shown(page, /upcoming date/);
  await expect(refusal).toBeVisible();
  await answer(page, 'OK');
  await press(page, 'Cancel');
  await answer(page, 'Save');
  await expect(refusal).toBeVisible();
  expect(await writes(server)).toEqual(['POST /planned', 'POST /planned/id/convert-to-logged']);
});
