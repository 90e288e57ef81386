import { addDays } from '../server/database/localTime';
import { expect, test } from './journey';
import { button, erik, expectInFront, goBack, openScreen, press, shown, signIn, tab } from './steps';

const fourWeeks = (averagePerWeek: number, mondays: number[]) => ({
  averagePerWeek,
  dailyStatistics: mondays.map((booked, week) =>
    Array.from({ length: 7 }, (_, day) => ({
      date: addDays('2024-06-10', day - 7 * week),
      bookedHours: day === 0 ? booked : 0,
    })),
  ),
});

test('the sessions chart stays on its week when the type changes, and the switch leads to the revenue', async ({
  page,
  server,
}) => {
  const weekly = '/statistics/activities/weekly';
  const answerWith = (body: object) => server.disturb({ path: weekly, times: 1, outcome: { status: 200, body } });
  const typesAsked = async (path: string) =>
    (await server.received(path)).map(({ query }) => new URLSearchParams(query).get('trainingType'));
  await signIn(page, erik);
  await answerWith(fourWeeks(75, [60, 45, 150, 45]));
  await openScreen(page, 'AnalyticsCRM', { type: 'Sessions', defaultTabIndex: 0 });
  await expect(page.getByLabel('Total bookings this week: 1h 0min')).toBeVisible();
  await expect.poll(() => typesAsked(`${weekly}/2024-06-10/2024-06-16`)).toEqual(['']);

  await tab(page, '3/4').click();
  await expect(shown(page, '27 MAY - 02 JUN')).toBeVisible();
  await expect(page.getByLabel('Total bookings this week: 2h 30min')).toBeVisible();
  await expect(page.getByLabel('Average (4 weeks): 1h 15min')).toBeVisible();

  await answerWith(fourWeeks(1, [0, 1, 3, 0]));
  await tab(page, 'Feedback').click();
  await expect(page.getByLabel('Total bookings this week: 3 Videos')).toBeVisible();
  await expect(page.getByRole('img', { name: /^Mon\. 3, Tue\. 0,/ })).toBeInViewport();
  await expect.poll(async () => (await typesAsked(`${weekly}/2024-05-27/2024-06-02`)).at(-1)).toBe('feedback');
  expect(await typesAsked(weekly)).toEqual(['', 'feedback']);

  await tab(page, 'Revenue').click();
  await expect(page.getByRole('heading', { name: 'Revenue', exact: true })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Revenue Types' })).toBeVisible();
});

test('a trainer finds a student, narrows his sessions and calls off the next one', async ({ page }) => {
  const sessions = (text: string) => page.getByRole('button', { name: new RegExp(`^Duration: .*${text}`) });
  await signIn(page, erik);
  await openScreen(page, 'StudentSearchList');
  await expect(button(page, /^Karin Berg/)).toBeVisible();
  await page.getByRole('textbox', { name: 'Search by name' }).fill('JONAS');
  await expect(button(page, /^Karin Berg/)).toBeHidden();
  await press(page, /^Jonas Hed/);
  await press(page, 'View all');

  await expect(sessions('Digital').first()).toBeVisible();
  await press(page, 'Filter');
  await page.getByRole('switch', { name: 'Digital' }).click();
  await press(page, 'OK');
  await expect(sessions('Digital')).toHaveCount(0);

  await sessions('Accepted').click();
  await press(page, 'Edit');
  await expectInFront(page, 'EditTraining');
  await goBack(page);
  await expectInFront(page, 'ActivityDetails');
  await press(page, 'Cancel');
  const reason = page.getByRole('dialog').filter({ has: page.getByRole('textbox') });
  await reason.getByRole('textbox').fill('The arena is closed.');
  await reason.getByRole('button', { name: 'OK' }).click();
  await page.getByRole('dialog', { name: 'Thanks! Your message has been sent!' }).getByRole('button').click();
  await expectInFront(page, 'StudentSessionsList');
  await expect(sessions('Declined')).toBeVisible();
  await expect(sessions('Accepted')).toHaveCount(0);
});
