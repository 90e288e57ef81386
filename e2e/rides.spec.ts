import type { Locator, Page } from '@playwright/test';
import { friendSignIn } from '../server/database/accounts';
import { expect, type Server, test } from './journey';
import { openRoute, quitButton, startRide, storedRide, storedRideId } from './rideSteps';
import {
  anna,
  button,
  enterApp,
  expectInFront,
  expectTabs,
  fillIn,
  leaveApp,
  openDiary,
  openLink,
  restartApp,
  returnToApp,
  shown,
  signIn,
} from './steps';

const [green, purple, grey] = ['rgb(0, 198, 142)', 'rgb(102, 94, 243)', 'rgb(126, 126, 126)'];

/** A step is a thousandth of a degree: 111.19 m. */
const north = (steps: number, speed = 3) => ({ latitude: 59.8 + steps / 1000, longitude: 17.6, speed, heading: 0 });
const stepsOf = (points: { latitude: number }[]) => points.map(({ latitude }) => Math.round((latitude - 59.8) * 1000));

const rideOn = async (page: Page, steps: number, speed?: number) => {
  await page.clock.fastForward(4000);
  await page.evaluate((position) => window.tovanikDriver?.moveTo(position), north(steps, speed));
};

/** What the hubs have taken from the app: the steps of each batch, or "completed" with the ride's id. */
const overhearHubs = (page: Page) => {
  const taken: (number[] | string)[] = [];
  page.on('websocket', (socket) => {
    const eventId = /\/hubs\/rides\/([^/]+)/.exec(socket.url())?.[1];
    if (!eventId) return;
    const records = ({ payload }: { payload: string | Buffer }) =>
      String(payload)
        .split('\x1e')
        .slice(0, -1)
        .map((record) => JSON.parse(record));
    const asked = new Map<string, number[] | string>();
    socket.on('framesent', (frame) => {
      for (const { target, invocationId, arguments: told } of records(frame)) {
        if (target === 'savePoints') asked.set(invocationId, stepsOf(told[0].points));
        if (target === 'completed') asked.set(invocationId, `completed ${eventId}`);
      }
    });
    // A batch whose answer got lost with the connection is rightly sent again.
    socket.on('framereceived', (frame) => {
      for (const { invocationId, error } of records(frame)) {
        const call = asked.get(invocationId);
        if (call !== undefined && !error) taken.push(call);
      }
    });
  });
  return taken;
};

const asRider = async (server: Server) => {
  const calls = await server.received();
  return {
    authorization: String(calls.findLast(({ path }) => path.includes('/planned/track'))?.headers.authorization),
  };
};

const takeHubAway = async (server: Server) => {
  await server.disturb({ path: '/hubs/*', times: 1000, outcome: 'drop' });
  await server.forget();
  await server.control('POST', 'cut-ride-hubs');
  await expect.poll(async () => (await server.received('', 'POST')).map(({ path }) => path).join()).toContain('/hubs/');
};

const pressTwice = (control: Locator) => control.evaluate((element: HTMLElement) => [element.click(), element.click()]);

const calls = (page: Page, kind: string) => page.evaluate((name) => window.tovanikDriver?.calls(name), kind);

test('Lisa rides out and Anna follows her live', async ({ page, server, browser }) => {
  test.slow();
  const taken = overhearHubs(page);
  await page.clock.install();
  await signIn(page, friendSignIn);
  await openDiary(page);
  await startRide(page, north(0));
  const eventId = await storedRideId(page);
  await page.request.patch(`/trainingDiary/event/planned/${eventId}`, {
    headers: await asRider(server),
    data: { comment: 'Out alone' },
    failOnStatusCode: true,
  });

  const viewer = await (await browser.newContext({ baseURL: server.address })).newPage();
  await signIn(viewer, anna);
  await expect(button(viewer, /^Follow Lisa .* now$/)).toBeVisible();
  await openDiary(viewer);
  await viewer.getByRole('checkbox', { name: 'Max' }).click();
  await shown(viewer, 'Out alone').click();
  await openRoute(viewer);
  await expect(shown(viewer, 'Unknown location')).toBeVisible();
  await expect(page.getByRole('listitem')).toHaveText(['Anna']);

  await rideOn(page, 1, 5);
  await expect(shown(page, '18.00 kph')).toHaveCSS('color', purple);
  await expect(shown(viewer, 'riding Max')).toBeVisible();
  // A point that comes before the hub's answer would wait for a third.
  await expect.poll(() => taken).toEqual([[1]]);
  await rideOn(page, 2, 1);
  await expect(shown(page, '3.60 kph')).toHaveCSS('color', green);
  await expect(shown(page, '222.39 m')).toBeVisible();
  await expect(shown(viewer, '111.19 m')).toBeVisible();
  await expect(shown(viewer, 'just now', { exact: true })).toBeVisible();
  await expect(viewer.locator('.leaflet-overlay-pane path')).toHaveAttribute('stroke', '#00C68E');

  await pressTwice(button(page, 'Share GPS tracker'));
  await expect.poll(() => calls(page, 'shared')).toMatchObject([{ message: 'Follow my ride on Tovanik' }]);
  const [{ url }] = (await calls(page, 'shared')) as [{ url: string }];
  await button(page, 'Cancel').click();
  const stranger = await viewer.context().newPage();
  await stranger.goto(url);
  await expect(stranger.getByRole('status')).toHaveText('Live · 0.22 km');
  await expect(page.getByRole('listitem')).toHaveText(['Anna', '']);

  await server.disturb({ path: `/hubs/rides/${eventId}/publisher/negotiate`, times: 1000, outcome: 'drop' });
  await server.control('POST', 'cut-ride-hubs');
  await expect(shown(viewer, '(offline)')).toBeVisible();
  await expect(viewer.getByTestId('rider-dot')).toHaveCSS('background-color', grey);
  await server.control('DELETE', 'failures');
  await expect(async () => {
    await page.clock.fastForward(2000);
    await expect(shown(viewer, '(offline)')).toBeHidden({ timeout: 200 });
  }).toPass({ intervals: [0] });

  await pressTwice(quitButton(page));
  await expect(shown(viewer, 'Tracking is finished')).toBeVisible();
  await expect(shown(viewer, 'Do you want to close?')).toBeVisible();
  await expectInFront(page, 'EditHorseEvent');
  await expect(button(page, 'See map overview')).toBeVisible();
  expect(taken).toEqual([[1], [2], `completed ${eventId}`]);
  expect(await storedRideId(page)).toBeUndefined();
  await button(viewer, 'OK').click();
  await expectInFront(viewer, 'EditHorseEvent');
  await expect(shown(viewer, '222.39 m')).toBeVisible();
  await viewer.context().close();
});

for (const os of ['ios', 'android']) {
  test(`A ride in a pocket outlasts a tunnel and its token (${os})`, async ({ page, server }) => {
    const taken = overhearHubs(page);
    await page.clock.install();
    await page.goto(`/?driver=1&os=${os}`);
    await enterApp(page, anna);
    await openDiary(page);
    await startRide(page, north(0));
    const eventId = await storedRideId(page);
    await leaveApp(page);
    await rideOn(page, 1);
    await expect.poll(() => taken).toEqual([[1]]);

    await takeHubAway(server);
    await server.control('POST', 'expire-access-tokens');
    await page.clock.fastForward(30_000);
    await page.clock.fastForward(60_000);
    expect(await calls(page, 'vibration')).toHaveLength(1);
    await returnToApp(page);
    await expect(shown(page, 'Waiting for GPS tracker')).toBeVisible();
    await expect(page.getByRole('alert')).toContainText('Tracking will resume automatically');
    await rideOn(page, 2);
    await expect(shown(page, 'GPS tracker is on')).toBeVisible();
    await expect(page.getByRole('alert')).toBeHidden();
    await leaveApp(page);
    await rideOn(page, 3);

    await server.control('DELETE', 'failures');
    let steps = 3;
    await expect(async () => {
      await rideOn(page, ++steps);
      expect(taken.length).toBeGreaterThan(1);
    }).toPass({ intervals: [200], timeout: 30_000 });

    // The last point is still waiting for its batch when she leaves by the arrow.
    await returnToApp(page);
    await page.evaluate(
      (route) => route.map((position) => window.tovanikDriver?.moveTo(position)),
      [north(++steps), north(++steps)],
    );
    await button(page, 'Back').click();
    await expect.poll(() => storedRideId(page)).toBeUndefined();
    expect(taken.flat()).toEqual([...Array.from({ length: steps }, (_, index) => index + 1), `completed ${eventId}`]);
    expect(await calls(page, 'locationWatch')).toEqual(['started', 'stopped']);
  });
}

test('A ride whose app was killed is completed at the next start, and spares the ride that follows', async ({
  page,
  server,
}) => {
  const taken = overhearHubs(page);
  await page.clock.install();
  await signIn(page, anna);
  await openDiary(page);
  await startRide(page, north(0));
  const killedId = await storedRideId(page);
  await takeHubAway(server);
  await rideOn(page, 1);
  await expect.poll(async () => (await storedRide(page))?.points).toHaveLength(1);

  let letAttemptGoOn = () => {};
  const held = new Promise<void>((resolve) => (letAttemptGoOn = resolve));
  await page.route(`**/${killedId}/ride/connect*`, (route) => held.then(() => route.continue()));
  await restartApp(page);
  await expectTabs(page);
  await server.control('DELETE', 'failures');
  await page.getByRole('tab', { name: 'Diary' }).click();
  await startRide(page, north(10));
  const nextId = await storedRideId(page);
  expect(nextId).not.toBe(killedId);

  letAttemptGoOn();
  await expect.poll(() => taken).toEqual([[1], `completed ${killedId}`]);
  await rideOn(page, 11);
  await expect.poll(() => taken.slice(2)).toEqual([[11]]);
  expect(await storedRideId(page)).toBe(nextId);

  await restartApp(page);
  await expect.poll(() => storedRideId(page)).toBeUndefined();
  expect(taken.slice(3)).toEqual([`completed ${nextId}`]);
});

test('A push that leads to the diary, or another start, brings the ride to the front and does not end it', async ({
  page,
}) => {
  const taken = overhearHubs(page);
  await page.clock.install();
  await signIn(page, anna);
  await openDiary(page);
  await startRide(page, north(0));
  const eventId = await storedRideId(page);
  await openLink(page, 'tovanik://diary');
  await rideOn(page, 1);
  await expect.poll(() => taken).toEqual([[1]]);
  await openLink(page, 'tovanik://feed');
  await expectInFront(page, 'FeedHome');
  await openLink(page, 'tovanik://diary');
  await expectInFront(page, 'GpsTracker');
  await openLink(page, 'tovanik://feed');
  await expectInFront(page, 'FeedHome');
  await button(page, 'Edit Bella').click();
  await fillIn(page, { Weight: '600' });
  await openLink(page, 'tovanik://feed');
  await button(page, 'Start').click();
  await button(page, 'Bella').click();
  await button(page, "Don't save").click();
  await expectInFront(page, 'GpsTracker');
  await rideOn(page, 2);
  await expect.poll(() => taken).toEqual([[1], [2]]);
  await button(page, 'Back').click();
  await expectInFront(page, 'TrainingDiaryHome');
  await expect.poll(() => taken).toEqual([[1], [2], `completed ${eventId}`]);
});

test('Without a hub the tracker says so and gives up', async ({ page, server }) => {
  await page.clock.install();
  await signIn(page, anna);
  await openDiary(page);
  await server.disturb({ path: '/hubs/*', outcome: { status: 503 } });
  await page.evaluate(() => window.tovanikDriver?.setPermission('preciseLocation', 'granted'));
  await button(page, 'New activity').click();
  await button(page, 'Start GPS tracking').click();
  await expect(shown(page, 'An unexpected error occurred.')).toBeVisible();
  await expectInFront(page, 'TrainingDiaryHome');
  expect(await calls(page, 'locationWatch')).toEqual([]);
  expect(await storedRideId(page)).toBeUndefined();
  await expect.poll(() => server.received('', 'DELETE')).toHaveLength(1);
});
