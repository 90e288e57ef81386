import type { Page } from '@playwright/test';
import { horseIds } from '../server/database/seedIds';
import { expect, test } from './journey';
import { anna, goBack, openDiary, shown, signIn } from './steps';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const chartTitles = (page: Page) => page.getByRole('heading');

const choosePeriod = async (page: Page, name: string) => {
  await button(page, 'Selected period').click();
  await page.getByRole('radio', { name }).click();
};

/** The share of its track that a bar fills. */
const filled = (page: Page, name: string, count: number) =>
  button(page, `${name}: ${count}`)
    .getByText(String(count))
    .evaluate(({ parentElement: bar }) => (bar?.offsetWidth ?? 0) / (bar?.parentElement?.offsetWidth ?? 1));

const counts = (matchingEventsCount: number) => ({
  matchingEventsCount,
  allEventsCount: 40,
  groups: [
    { id: 1, name: 'Dressage', count: 6, hasDetailed: true },
    { id: 34, name: 'Farrier', count: 3, hasDetailed: false },
  ],
});

test.beforeEach(async ({ page }) => {
  await signIn(page, anna);
  await openDiary(page);
});

test('The bars show the counts of the last choice, however late the others come', async ({ page, server }) => {
  const answerWith = (status: number, body: object) =>
    server.disturb({ path: '/trainingDiary/stats/logged/type', times: 1, outcome: { status, body } });
  await answerWith(200, counts(12));
  await button(page, 'Statistics').click();
  await expect(shown(page, '12 / 40 logged')).toBeVisible();
  await expect.poll(() => filled(page, 'Dressage', 6)).toBeCloseTo(1, 1);
  await expect.poll(() => filled(page, 'Farrier', 3)).toBeCloseTo(0.5, 1);
  await expect(button(page, 'Farrier')).toBeDisabled();

  let answerLate = () => {};
  const held = new Promise<void>((resolve) => (answerLate = resolve));
  await page.route('**/stats/logged/type*', (route) => held.then(() => route.fulfill({ json: counts(39) })), {
    times: 1,
  });
  await choosePeriod(page, 'Total');
  await page.getByRole('tab', { name: 'Surface' }).click();
  await expect(button(page, 'Fibre sand')).toBeVisible();
  const late = page.waitForEvent('requestfinished', (request) => request.url().includes('/stats/logged/type'));
  answerLate();
  expect(new URL((await late).url()).searchParams.get('since')).toBe('1970-01-01T00:00:00.000Z');
  await choosePeriod(page, 'Total');
  await expect(button(page, 'Fibre sand')).toBeVisible();
  expect(await server.received('/trainingDiary/stats/logged/surface')).toHaveLength(1);

  await answerWith(500, {});
  await page.getByRole('tab', { name: 'Activity type' }).click();
  await expect(shown(page, 'Server error')).toBeVisible();
  await button(page, 'Logged activities').click();
  await page.getByRole('radio', { name: 'Planned' }).click();
  await expect(shown(page, '32 / 32 planned')).toBeVisible();
  await expect(shown(page, /Server error|Selected period/)).toBeHidden();
});

test('The details draw each chart that has something to show, or say that there is nothing', async ({
  page,
  server,
}) => {
  const note = shown(page, 'not enough data');
  const openWith = async (body: object) => {
    await goBack(page);
    await server.disturb({ path: '/trainingDiary/stats/v2/*', times: 1, outcome: { status: 200, body } });
    await button(page, 'Dressage:').click();
    await expect(page.getByRole('heading', { name: 'Dressage' })).toBeVisible();
    await expect(page.getByRole('progressbar')).toBeHidden();
  };

  await button(page, 'Statistics').click();
  await button(page, 'Dressage:').click();
  await expect(chartTitles(page)).toHaveText([
    'Dressage',
    'Surfaces',
    'How did you train?',
    'What did you work on?',
    'Rider rating questions distribution',
    'Horse rating questions distribution',
    'Overall rating questions distribution',
  ]);

  await openWith({ numericQuestionStats: [{ answeredValue: 80, eventDate: '2026-03-01T10:00:00Z' }] });
  await expect(chartTitles(page)).toHaveText(['Dressage']);
  await expect(note).toBeHidden();

  await openWith({});
  await expect(note).toBeVisible();
});

test("A horse's activities come page by page, and a deleted one goes without a new load", async ({ page, server }) => {
  const pagesAsked = async () => (await server.received('/trainingDiary/eventsForCertainHorse')).length;
  const oldest = button(page, /Training 1$/);
  const long = { horseId: horseIds.saga, count: 2, from: '2001-03-01T12:00:00Z', to: '2001-03-03T12:00:00Z' };
  await server.control('POST', 'many-events', long);

  await button(page, 'See more activities').click();
  await choosePeriod(page, 'Total');
  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await expect(oldest).toBeInViewport({ timeout: 300 });
  }).toPass();
  await expect(page.getByRole('heading', { name: 'Mar 01, 2001' })).toBeVisible();
  const loads = await pagesAsked();
  expect(loads).toBeGreaterThan(2);

  await oldest.click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByRole('heading', { name: 'Mar 02, 2001' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Mar 01, 2001' })).toBeHidden();
  expect(await pagesAsked()).toBe(loads);
});

test('Deleting an event with its subsequent ones takes them all off the activities', async ({ page }) => {
  const lessons = button(page, 'Lesson with Erik');
  await button(page, 'See more activities').click();
  await choosePeriod(page, 'Coming month');
  await lessons.nth(1).click();
  await page.getByRole('button', { name: 'Delete', exact: true }).click();
  await page.getByRole('dialog').getByText('This event and subsequent').click();
  await expect(page.getByRole('heading', { name: 'Horse activities' })).toBeVisible();
  await expect(lessons).toHaveCount(1);
});
