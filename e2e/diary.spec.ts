/*
 * Drives the training diary in a browser and checks it from two sides: what the page shows, and
 * which requests the server says it received. A test first puts events or failures on the server
 * through `control` and `disturb`, then signs Anna in and acts through the helpers from `./steps`.
 * Tests that name fixed dates enter by `openInMarch`, which sets the browser's clock to March 2015
 * before the app loads. Order matters throughout: events and failures act on the loads that come
 * after them, so moving such a line changes what the test proves.
 */
import type { Page } from '@playwright/test';
import { friendSignIn } from '../server/database/accounts';
import { horseIds } from '../server/database/seedIds';
import { expect, type Server, test } from './journey';
import {
  anna,
  button,
  expectInFront,
  expectTabs,
  goBack,
  horse,
  openDiary,
  openLink,
  restartApp,
  shown,
  signIn,
} from './steps';

/**
 * The space before the number keeps dates apart, since a string name matches any part of the
 * label: ` 3 March` is not found in "13 March".
 */
const day = (page: Page, date: number) => page.getByRole('button', { name: ` ${date} March` });
/**
 * The anchor and the space after the name pick buttons whose label goes on after it, so a button
 * called just "Saga" is no row.
 */
const rowsOf = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name} `) });
const dayTitle = (page: Page, title: string) => page.getByRole('heading', { name: title });

/**
 * `delay` is the time between pressing and releasing, so the control is held for 900 ms.
 */
const longPress = (page: Page, name: string) => horse(page, name).click({ delay: 900 });

const CALENDAR = '/trainingDiary/calendar/';

/** The diary's own; the feed's card asks for all horses. */
const calendarCalls = async (server: Server) =>
  (await server.received('', 'GET'))
    .filter(({ path, query }) => path.startsWith(CALENDAR) && query.includes('&h='))
    .map(({ path, query }) => `${path.replace(CALENDAR, '')}?${query}`);

/** Long before the seeded events, which lie around the server's own today: these weeks hold what a journey puts there. */
const openInMarch = async (page: Page) => {
  // The clock has to be in place before the sign-in loads the app, or the app would start on the
  // real date. It stands at Tuesday 10 March, in week 11 (9 to 15 March), and runs on from there.
  await page.clock.install({ time: new Date('2015-03-10T10:20:00+01:00') });
  await signIn(page, anna);
  await openDiary(page);
};

/**
 * The span is 180 days long, so 180 events come to one a day on average, enough to give the weeks
 * around March something to show.
 */
const fillSpring = (server: Server, horseId: string) =>
  server.control('POST', 'many-events', {
    horseId,
    count: 180,
    from: '2015-01-01T12:00:00Z',
    to: '2015-06-30T12:00:00Z',
  });

const turnTo = async (page: Page, ...weeks: number[]) => {
  for (const week of weeks) await button(page, `Week ${week}`).click();
};

test("The calendar loads each day once, and ends on the new horse's events however slow the server is", async ({
  page,
  server,
}) => {
  await fillSpring(server, horseIds.saga);
  await fillSpring(server, horseIds.bella);
  await openInMarch(page);
  await expect(dayTitle(page, 'Mar 15, 2015')).toBeVisible();

  // Week 17 runs from 20 to 26 April, so its last day gives the title awaited next; going back,
  // week 13 ends on 29 March.
  await turnTo(page, 12, 13, 14, 15, 16, 17);
  await expect(dayTitle(page, 'Apr 26, 2015')).toBeVisible();
  await turnTo(page, 16, 15, 14, 13);
  await expect(dayTitle(page, 'Mar 29, 2015')).toBeVisible();
  const ofSaga = `timeZone=Europe%2FStockholm&h=${horseIds.saga}`;
  // The first range runs from a Monday to a Sunday 14 weeks on, and the second begins the day
  // after it ends. `toEqual` takes exactly these two, so a day asked for twice, or a third call on
  // the way back through weeks 16 to 13, fails here.
  expect(await calendarCalls(server)).toEqual([`2015-01-26/2015-05-03?${ofSaga}`, `2015-05-04/2015-05-31?${ofSaga}`]);

  let letAnswersPass = () => {};
  // The promise runs its callback at once, so `letAnswersPass` already holds the real resolver
  // when the route below is set up. Calendar requests made from then on wait for it, and one call
  // lets them all go.
  const held = new Promise<void>((resolve) => (letAnswersPass = resolve));
  await page.route('**/trainingDiary/calendar/**', (route) => held.then(() => route.continue()));
  await page.getByRole('radio', { name: 'Month' }).click();
  for (const month of ['April 2015', 'May 2015']) await button(page, month).click();
  await horse(page, 'Bella').click();
  await button(page, 'April 2015').click();
  // The answers are still held here, so the month has changed before any calendar request made
  // since the route was set has gone through.
  await expect(dayTitle(page, 'Apr 30, 2015')).toBeAttached();
  letAnswersPass();
  // Waiting for a row of Bella's comes first, because a count of zero for Saga would also be true
  // of a list still empty.
  await expect(rowsOf(page, 'Bella').first()).toBeAttached();
  await expect(rowsOf(page, 'Saga')).toHaveCount(0);
});

test('Anna plans a training by pressing an empty day, and opens it by pressing the day again', async ({
  page,
  server,
}) => {
  await openInMarch(page);
  await expect(shown(page, 'There are no saved actitivites for this period')).toBeVisible();
  await day(page, 13).click();
  await expect(shown(page, 'New planned activity')).toBeVisible();

  await button(page, 'Activity type').click();
  // "ack" lies inside "Hacking" and must not find it, while "hac" begins the word and must.
  await page.getByRole('textbox', { name: 'Search' }).fill('ack');
  await expect(shown(page, 'Hacking')).toBeHidden();
  await page.getByRole('textbox', { name: 'Search' }).fill('hac');
  await shown(page, 'Hacking').click();
  await button(page, 'Plan').click();

  await expect(shown(page, 'Activity saved.')).toBeVisible();
  await button(page, 'OK').click();
  // `toMatchObject` ignores further fields but not further array items, so this also proves that
  // one request was sent. 09:00 UTC is 10:00 in Stockholm, which is still on winter time on 13
  // March.
  expect(await server.received('/trainingDiary/event/planned', 'POST')).toMatchObject([
    { body: { horsesIds: [horseIds.saga], start: '2015-03-13T09:00:00Z', trainingType: 4 } },
  ]);
  await expect(dayTitle(page, 'Mar 13, 2015')).toBeVisible();
  await expect(rowsOf(page, 'Saga')).toHaveText('SagaHacking');

  await day(page, 13).click();
  // The exact match tells this title from "New planned activity", which the same day opened while
  // it was empty.
  await expect(shown(page, 'Planned activity', { exact: true })).toBeVisible();
});

test("A day of the neighbouring month in the month's grid opens its entries", async ({ page, server }) => {
  // 1 March 2015 is a Sunday, so a grid of whole weeks from Monday begins on 23 February and holds
  // the 27th.
  const times = { from: '2015-02-27T08:00:00Z', to: '2015-02-27T16:00:00Z' };
  await server.control('POST', 'many-events', { horseId: horseIds.saga, count: 2, ...times });
  await openInMarch(page);
  await page.getByRole('radio', { name: 'Month' }).click();
  await page.getByRole('button', { name: '27 February' }).click();
  await expect(page.getByRole('dialog').getByText('Saga')).toHaveCount(2);
});

test("With Lisa's horse among the selected ones Anna may only read; her own takes a reminder", async ({
  page,
  server,
}) => {
  await openInMarch(page);
  await horse(page, 'Bella').click();
  await longPress(page, 'Max');
  // A plain press has replaced Saga with Bella, and the long press has added Max. A list in
  // `toHaveText` fixes both the number and the order of the checked horses.
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText(['Bella', 'Max']);
  for (const name of ['New activity', 'Statistics', 'Share horse', 'See more activities']) {
    await expect(button(page, name)).toBeDisabled();
  }
  // Leaves the current week on purpose: when 11 March is in view at the end, the diary must have
  // turned back to it by itself.
  await turnTo(page, 10, 9);

  await page.getByRole('tab', { name: 'Reminders' }).click();
  await button(page, 'Farrier').click();
  await expect(shown(page, "You can't schedule reminders for Max because")).toBeVisible();
  await button(page, 'OK').click();
  await expectInFront(page, 'TrainingDiaryHome');

  // Pressing Bella alone drops Max from the selection, so the reminder is now allowed.
  await horse(page, 'Bella').click();
  await button(page, 'Dentist').click();
  await button(page, 'Plan').click();
  await button(page, 'OK').click();
  // The single entry also shows that the refused Farrier reminder sent nothing. Two dates are
  // accepted because `start` is in UTC: the first hour of 11 March in Stockholm still falls on the
  // 10th there.
  expect(await server.received('/trainingDiary/event/planned', 'POST')).toMatchObject([
    {
      body: {
        horsesIds: [horseIds.bella],
        trainingType: 42,
        start: expect.stringMatching(/^2015-03-1[01]T/),
        reminderSettings: { pushNotificationShouldBeSent: true },
      },
    },
  ]);
  await expect(page.getByRole('tab', { name: 'Calendar' })).toHaveAttribute('aria-selected', 'true');
  await expect(dayTitle(page, 'Mar 11, 2015')).toBeVisible();
  await expect(day(page, 11)).toBeInViewport();
});

test('The legend explains itself once, as soon as there is a first horse', async ({ page, server }) => {
  // Must come before the sign-in, or the seeded horses would be loaded. The count of 1000 keeps
  // the list empty through every reload until the failures are deleted.
  await server.disturb({ path: '/trainingDiary/horses/my', times: 1000, outcome: { status: 200, body: [] } });
  await signIn(page, anna);
  await page.getByRole('tab', { name: 'My diary' }).click();
  await expect(page.getByRole('heading', { name: 'My Trask Diary' })).toBeVisible();
  await expect(shown(page, "It seems like you haven't added any horses to the diary yet.")).toBeVisible();
  await expect(button(page, 'New activity')).toBeHidden();

  await button(page, 'Manage horses').click();
  for (const name of ['Invite team', 'Feed', 'Delete horse']) await expect(button(page, name)).toBeDisabled();
  await button(page, 'Add horse').click();
  await page.getByRole('textbox', { name: 'name' }).first().fill('Stella');
  // Lifted before saving, so that the list fetched afterwards can contain Stella.
  await server.control('DELETE', 'failures');
  await button(page, 'Save').click();

  // A locator is looked up anew at each use, so this one still serves after the restart below.
  const tooltip = page.getByRole('dialog');
  await expect(tooltip).toContainText(/Logged activities.*1 of 2/);
  await button(page, 'Next').click();
  await expect(tooltip).toContainText(/Planned activities.*2 of 2/);
  await button(page, 'Done').click();
  await expect(horse(page, 'Stella')).toBeChecked();

  await restartApp(page);
  await expectTabs(page);
  await page.getByRole('tab', { name: 'My diary' }).click();
  const legend = button(page, 'Logged Planned');
  await legend.click();
  await expect(shown(page, '1 of 2')).toBeVisible();
  await goBack(page);
  await expect(tooltip).toBeHidden();

  // The month moves the legend down, and the tooltip follows.
  await page.getByRole('radio', { name: 'Month' }).click();
  await expect(page.getByRole('group')).toBeVisible();
  await legend.click();
  // Gives how far the legend's entry lies below the tooltip's Skip button: tops at 500 and 440
  // give 60, which passes. With a box missing the result is NaN, which is not less than 80, so the
  // poll goes on.
  const distance = async () => {
    const [skip, entry] = [
      await button(page, 'Skip').boundingBox(),
      await shown(page, 'Logged', { exact: true }).boundingBox(),
    ];
    return (entry?.y ?? Number.NaN) - (skip?.y ?? Number.NaN);
  };
  await expect.poll(distance).toBeLessThan(80);
});

test('A pull brings the days that did not come; when the horses fail, the diary says so and tries again', async ({
  page,
  server,
}) => {
  await server.disturb({ path: `${CALENDAR}2015-01-26/*`, outcome: { status: 500 } });
  await openInMarch(page);
  // Raw touch events go through the DevTools protocol, which ties this test to Chromium.
  const touches = await page.context().newCDPSession(page);
  const pull = async () => {
    await touches.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x: 200, y: 520 }] });
    // The finger goes down from 520 to 700 in steps, so the page sees a drag of 180 pixels; a
    // touch end must carry no points.
    for (const y of [560, 620, 700]) {
      await touches.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [{ x: 200, y }] });
    }
    await touches.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  // The first load has to reach the server before events are added and the list is pulled, so that
  // it, and not the pull, meets the failure.
  await expect.poll(async () => (await calendarCalls(server)).length).toBe(1);
  await expect(page.getByRole('dialog')).toBeHidden();
  // Added only after the failed load, so the title below can come from nothing but the reload that
  // the pull starts.
  await fillSpring(server, horseIds.saga);
  await pull();
  await expect(dayTitle(page, 'Mar 15, 2015')).toBeVisible();

  await server.disturb({ path: '/trainingDiary/horses/my', outcome: { status: 500 } });
  await button(page, 'Refresh').press('Enter');
  await expect(shown(page, 'Server error')).toBeVisible();
  await button(page, 'Try again').click();
  await expect(dayTitle(page, 'Mar 15, 2015')).toBeVisible();
});

test("When another horse's days don't come, the diary says so and tries again", async ({ page, server }) => {
  await fillSpring(server, horseIds.bella);
  await openInMarch(page);
  // Saga's load must be over with before the failure is set, or it could take the failure meant
  // for Bella's.
  await expect.poll(async () => (await calendarCalls(server)).length).toBe(1);
  await server.disturb({ path: `${CALENDAR}*`, outcome: { status: 500 } });
  await horse(page, 'Bella').click();
  await expect(shown(page, 'Server error')).toBeVisible();
  // A failed load must not pass for an empty period.
  await expect(shown(page, 'There are no saved actitivites')).toBeHidden();

  await button(page, 'Try again').click();
  await expect(rowsOf(page, 'Bella').first()).toBeVisible();
  await expect(shown(page, 'Server error')).toBeHidden();
});

test('Two presses that a busy phone hears at once open one dialog', async ({ page, server }) => {
  const times = { from: '2015-03-09T08:00:00Z', to: '2015-03-09T16:00:00Z' };
  await server.control('POST', 'many-events', { horseId: horseIds.saga, count: 2, ...times });
  await openInMarch(page);
  await expect(dayTitle(page, 'Mar 09, 2015')).toBeVisible();

  const pressTwice = async (name: string | RegExp, shown: string) => {
    // Both clicks run in one go inside the page, leaving no time between them for a screen to be
    // drawn; two separate Playwright clicks would.
    await button(page, name).evaluate((control: HTMLElement) => {
      control.click();
      control.click();
    });
    await expect(page.getByRole('dialog').getByText(shown)).toBeVisible();
    await goBack(page);
    // One step back must clear everything: a second dialog from the second click would still be
    // there.
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  await pressTwice('New activity', 'Plan session');
  await pressTwice(/ 9 March/, 'Training 1');
  await pressTwice('Logged Planned', '1 of 2');
  await button(page, 'Manage horses').click();
  await pressTwice('Delete horse', 'Delete horse?');
});

test('Each step through the diary is counted once', async ({ page }) => {
  await openInMarch(page);
  // Drops the calls made while signing in and opening the diary, so the list below starts with the
  // press on Month.
  await page.evaluate(() => window.tovanikDriver?.forgetCalls());
  await page.getByRole('radio', { name: 'Month' }).click();
  await horse(page, 'Bella').click();
  // The first long press adds Saga to the selection and the second takes her out, which gives one
  // select and one deselect event.
  await longPress(page, 'Saga');
  await longPress(page, 'Saga');
  await button(page, 'New activity').click();
  await expect(button(page, 'Plan session')).toBeVisible();
  await goBack(page);
  await page.getByRole('tab', { name: 'Reminders' }).click();
  await button(page, 'Manage horses').click();
  await button(page, 'Close').click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'My diary' }).click();

  // The whole list is compared, so a doubled, missing or misplaced event fails. Closing the horse
  // management adds no entry; the last two come from leaving for Home and returning.
  await expect
    .poll(() => page.evaluate(() => window.tovanikDriver?.calls('attributionEvent')))
    .toEqual(
      [
        'd_horse_home_month_click',
        'd_horse_home_select_horse_click',
        'd_horse_home_horse_long_press_select',
        'd_horse_home_horse_long_press_deselect',
        'd_horse_home_bigplus_click',
        'd_horse_home_add_event_bottom_container_load',
        'd_horse_home_add_event_bottom_container_close_click',
        'd_horse_home_add_event_bottom_container_quit',
        'd_home_reminders_tab_press',
        'd_manage_horses_click',
        'd_horse_home_quit',
        'd_horse_home_load',
      ].map((name) => ({ name })),
    );
});

test("A link joins a friend's horse; a dead one says why, and its token stays out of the log", async ({
  page,
  server,
  request,
}) => {
  const { role, email, password } = friendSignIn;
  const form = { grant_type: 'password', client_id: 'ipl.xpclwd', username: `${role}_${email}`, password };
  // The friend signs in by request alone, and the link to Max is made with that token, so the page
  // stays free for Anna.
  const { access_token: token } = await (await request.post('/token', { form })).json();
  const headers = { Authorization: `Bearer ${token}` };
  const data = { accessLevel: 'readOnly' };
  const shared = await request.post(`/trainingDiary/horses/${horseIds.max}/share/link`, { headers, data });
  const { shareLink } = await shared.json();

  await openInMarch(page);
  await openLink(page, 'tovanik://diary?token=dead-secret');
  await expect(shown(page, 'The diary link you followed is invalid.')).toBeVisible();
  await button(page, 'OK').click();
  // Jumps the page's clock ahead so that timers due within ten seconds fire without a real wait.
  await page.clock.fastForward(10_000);
  const logged = async () => JSON.stringify(await server.received('/client-log', 'POST'));
  // The report must have arrived before the token is looked for, or an empty log would pass the
  // check.
  await expect.poll(logged).toContain('Error joining the horse via link.');
  expect(await logged()).not.toContain('dead-secret');

  // Set only now, since the dead link's attempt to join could have used it up. Opening the same
  // link again must then work: a failed attempt does not spend it.
  await server.disturb({ path: '/trainingDiary/horses/share/link/join', outcome: { status: 500 } });
  await openLink(page, shareLink);
  await expect(shown(page, 'Server error')).toBeVisible();
  await button(page, 'OK').click();
  await openLink(page, shareLink);
  await expect(page.getByRole('checkbox', { checked: true })).toHaveText(['Max']);
});

test('A full month scrolls to its end, while the header takes over the buttons of the horses', async ({
  page,
  server,
}) => {
  const march = { from: '2015-03-01T06:00:00Z', to: '2015-03-31T18:00:00Z' };
  await server.control('POST', 'many-events', { horseId: horseIds.saga, count: 130, ...march });
  await openInMarch(page);
  await page.getByRole('radio', { name: 'Month' }).click();
  await expect(dayTitle(page, 'Mar 31, 2015')).toBeVisible();
  await expect(button(page, 'Edit')).toBeHidden();
  // Only part of the 130 rows is in the page at a time. `count` does not wait, so the title is
  // awaited first.
  expect(await rowsOf(page, 'Saga').count()).toBeLessThan(30);

  // The wheel acts where the pointer is, so it has to be over the list.
  await page.mouse.move(200, 600);
  // One turn of the wheel may not reach the end, so it is repeated until the oldest entry is in
  // view. The short timeout leads quickly to the next turn, and `exact` keeps "Training 10" from
  // counting as "Training 1".
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(shown(page, 'Training 1', { exact: true })).toBeInViewport({ timeout: 500 });
  }).toPass();
  await expect(button(page, 'Add horse')).toBeEnabled();
  await button(page, 'Edit').click();
  await expectInFront(page, 'EditHorse');
  await goBack(page);
  await expectInFront(page, 'TrainingDiaryHome');

  // Pressing the tab that is already open takes the list back to its top, where the header gives
  // up the buttons.
  await page.getByRole('tab', { name: 'My diary' }).click();
  await expect(horse(page, 'Saga')).toBeInViewport();
  await expect(button(page, 'Edit')).toBeHidden();
});

test('Who opens an event as soon as the list has been moved comes back to a full list', async ({ page, server }) => {
  // A small screen makes the list longer than the view, so that there is something to scroll.
  await page.setViewportSize({ width: 320, height: 568 });
  await fillSpring(server, horseIds.saga);
  await openInMarch(page);
  await turnTo(page, 10);
  await expect(dayTitle(page, 'Mar 08, 2015')).toBeAttached();
  const newest = rowsOf(page, 'Saga').first();
  // Scrolls from within the page and clicks right after, with no wait for the list to settle.
  await newest.evaluate((row) => row.scrollIntoView());
  await newest.click();
  await expect(page.getByRole('heading', { name: 'Logged activity' })).toBeVisible();
  await goBack(page);
  await expect(dayTitle(page, 'Mar 05, 2015')).toBeInViewport();
});

test("Anna logs a session from the feed's week card, for one of the horses that she may write for", async ({
  page,
}) => {
  await signIn(page, anna);
  await button(page, 'New activity').click();
  await expect(button(page, 'Saga')).toBeVisible();
  // Saga is awaited first, so Max is looked for in a dialog that already has its horses.
  await expect(page.getByRole('dialog').getByRole('button', { name: 'Max' })).toBeHidden();
  await button(page, 'Bella').click();
  await button(page, 'Log session').click();
  await expect(shown(page, 'New logged activity')).toBeVisible();
  await expect(shown(page, 'Bella', { exact: true }).last()).toBeVisible();
});

test('The link to the daily feeds opens those of the first horse, with no tooltip left over them', async ({
  page,
  server,
}) => {
  await signIn(page, anna);
  await openLink(page, 'tovanik://diary?dailyFeeds=1&token=ignored');
  await expectInFront(page, 'EditHorse');
  await expect(shown(page, 'Lunch')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();
  // With no method given, any request to join would show up here; the token in a link for daily
  // feeds must not be used.
  expect(await server.received('/trainingDiary/horses/share/link/join')).toEqual([]);
});
