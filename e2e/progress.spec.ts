import type { Page } from '@playwright/test';
import { sampleRider } from '../server/database/analyses/samples';
import { horseIds, riderId } from '../server/database/seedIds';
import { expect, type Server, test } from './journey';
import { anna, button, expectInFront, openScreen, press, shown, signIn, tab } from './steps';

const API = '/trask-tools/analysis';
const DETAILS = `${API}/rider/progress/latest/details`;

const expectChosen = (page: Page, name: string) => expect(tab(page, name)).toHaveAttribute('aria-selected', 'true');
const shownExactly = (page: Page, text: string | RegExp) => shown(page, text, { exact: true });

const answer = (server: Server, path: string, body: object) =>
  server.disturb({ path: `${API}/${path}`, times: 10, outcome: { status: 200, body } });

const openProgress = async (page: Page, source: RegExp) => {
  await openScreen(page, 'MyAnalytics');
  await tab(page, 'Progress').click();
  await press(page, source);
  await expectInFront(page, 'AnalyticsProgress');
};

const ride = (day: number, performance: object) => ({
  id: `ride-${day}`,
  name: `Ride ${day}`,
  date: `2024-03-0${day}`,
  metrics: { ...sampleRider('walk', 0.5, day), headPitchL: 30 + day },
  performance: { left: null, back: null, right: null, ...performance },
  averagePerformance: { left: 0.5, back: 0.5, right: 0.5 },
});

test.beforeEach(async ({ page }) => {
  await signIn(page, anna);
  await page.getByRole('tab', { name: 'TraskTools' }).click();
});

test("A rider's progress keeps the pace and the view that she chose", async ({ page, server }) => {
  await server.disturb({ path: `${API}/rider/progress`, times: 1, outcome: { status: 500, body: {} } });
  await answer(server, 'rider/progress', {
    performances: {
      walk: [ride(1, { left: 0.123 }), ride(2, { left: 0.456 })],
      trot: [ride(3, { left: 0.5 })],
      canter: [ride(4, { back: 0.2, left: 0.3 }), ride(5, { back: 0.4 })],
    },
    deviations: {},
  });
  await openProgress(page, /Me$/);
  await press(page, 'Try again');
  await expect(shownExactly(page, '33% improvement')).toBeVisible();
  await expectChosen(page, 'Walk');

  await press(page, '2024.03.02 Ride 2');
  await expect.poll(() => anglesInSight(page)).toEqual(['You: 32°']);
  // A wheel that turns while the details unfold is lost: they have pushed the next section away when it stands still.
  const nextSection = shownExactly(page, 'Hand & Leg Stability');
  await expect(nextSection).not.toBeInViewport();
  await (await nextSection.elementHandle())?.waitForElementState('stable');
  await page.mouse.move(195, 700);
  await page.mouse.wheel(358, 0);
  await expect(button(page, '2024.03.01 Ride 1')).toHaveAttribute('aria-expanded', 'true');
  await press(page, '2024.03.01 Ride 1');
  await expect.poll(() => anglesInSight(page)).toEqual([]);

  await tab(page, 'Canter').click();
  await expect(shownExactly(page, 'No data to compare yet')).toBeVisible();
  await expectChosen(page, 'Left');
  await tab(page, 'Trot').click();
  await expect(shownExactly(page, 'Not enough analyses in trot')).toBeVisible();

  await button(page, 'Refresh').last().press('Enter');
  await expect
    .poll(async () => (await server.received(`${API}/rider/progress`, 'GET')).map(({ query }) => query))
    .toEqual(['', '', '']);
  await expectChosen(page, 'Trot');
});

/** The head's angle on the page of the details that is in sight. */
const anglesInSight = (page: Page) =>
  page
    .getByTestId('analysis-details')
    .getByText(/^You: 3[12]°$/)
    .filter({ visible: true })
    .evaluateAll((angles) =>
      angles
        .filter((angle) => Math.abs(angle.getBoundingClientRect().x - innerWidth / 2) < innerWidth / 2 - 16)
        .map(({ textContent }) => textContent),
    );

test('The previous analyses ask for their details together, and claim nothing when that fails', async ({
  page,
  server,
}) => {
  const { ids } = await server.control('POST', 'many-analyses', { ownerId: riderId, count: 12 });
  const asked = async () => (await server.received(DETAILS, 'POST')).map(({ body }) => body);
  const row = (number: number) => button(page, new RegExp(` Ride ${number}$`)).last();
  await server.disturb({ path: DETAILS, nth: 2, times: 5, outcome: { status: 500, body: {} } });
  await openProgress(page, /Me$/);
  await expect.poll(asked).toEqual([{ analysesIds: ids.slice(-5).reverse() }]);
  await row(8).click();
  await expect(shownExactly(page, /^Improvement areas?$/)).toBeVisible();
  await row(8).click();

  await press(page, 'Show more');
  await expect(button(page, 'Show more')).toBeHidden();
  await expect.poll(asked).toContainEqual({ analysesIds: expect.arrayContaining(ids.slice(2, 7)) });
  await row(7).click();
  await expect(button(page, 'View details')).toHaveCount(1);
  await expect(shownExactly(page, /improvement areas?$/i)).toHaveCount(0);
});

test("A horse's progress opens on its richest pace and rein, and follows the chosen metric", async ({
  page,
  server,
}) => {
  const analysis = (day: number, pace: string, rein: string, measured: object) => ({
    id: `ride-${day}`,
    name: `Ride ${day}`,
    date: `2024-03-0${day}`,
    pace,
    metrics: {
      rein,
      [rein]: { headAvg: 12, headMin: -8, headMax: 31, neckAvg: 5, neckMin: 0, neckMax: 9, ...measured },
    },
  });
  const trot = (day: number, good: number, kneeBend?: number) =>
    analysis(day, 'trot', 'right', { headGoodFrames: good, headBehindFrames: 10 - good, kneeBend });
  const walks = [3, 2, 1].map((day) => analysis(day, 'walk', 'left', {}));
  await answer(server, 'horse/progress', { performances: [trot(6, 8, 110), trot(5, 5, 100), trot(4, 2), ...walks] });
  await openProgress(page, /Bella$/);
  await expectChosen(page, 'Trot');
  await expectChosen(page, 'Right');
  expect(await server.received(`${API}/horse/progress`)).toMatchObject([{ query: `horseId=${horseIds.bella}` }]);
  const heights = await page.getByTestId('graph-point').evaluateAll((points) => points.map(({ style }) => style.top));
  expect(heights).toEqual(['184px', '145px', '106px']);
  await press(page, '2024.03.06 Ride 6');
  await expect(shownExactly(page, '80%')).toBeVisible();
  await expect(shownExactly(page, 'Avg angle: +12°')).toBeVisible();

  await page.mouse.wheel(0, 400);
  await expect(shownExactly(page, 'Bella').last()).not.toBeInViewport();
  await button(page, 'Head carriage').and(page.locator(':not(:text("Bella") ~ *)')).click();
  await page.getByRole('radio', { name: 'Knee bend' }).click();
  await expect(button(page, 'Knee bend')).toHaveCount(2);
  await expect(shownExactly(page, 'Bella').last()).toBeInViewport();
  await expect(shownExactly(page, '255°')).toBeVisible();
  await expect(button(page, /2024.03.06.*Avg: 250°/)).toBeVisible();
  await expect(button(page, /Avg: /)).toHaveCount(2);

  await press(page, /2024.03.05.*Avg: 260°/);
  await expect.poll(() => server.received(`${API}/rider/ride-5`)).not.toEqual([]);
});

test('A long graph draws its points as they come into sight', async ({ page, server }) => {
  await server.control('POST', 'many-analyses', { ownerId: riderId, count: 60 });
  await openProgress(page, /Me$/);
  const legend = (number: number) => button(page, new RegExp(` Ride ${number}$`)).first();
  await expect(legend(1)).toBeInViewport();
  await button(page, 'Next').first().click();
  await expect(legend(7)).toBeInViewport({ ratio: 0.9 });
  await legend(5).hover();
  await page.mouse.wheel(10_000, 0);
  await expect(legend(60)).toBeInViewport({ ratio: 0.9 });
  expect(await page.getByTestId('graph-point').count()).toBeLessThan(15);
});
