import type { Page } from '@playwright/test';
import { analysisId, horseIds, riderId } from '../server/database/seedIds';
import { expect, test } from './journey';
import { anna, button, erik, expectInFront, openLink, openScreen, press, shown, signIn, tab } from './steps';

const LIST = '/trask-tools/analysis/rider';

const cards = (page: Page) => page.getByRole('button', { name: /View details$/ });

const playingVideos = (page: Page) =>
  page.evaluate(() => [...document.querySelectorAll('video')].filter(({ paused }) => !paused).length);

test('an uploaded ride shows its way in the list, and its result arrives by itself', async ({ page, server }) => {
  await server.control('PATCH', 'settings', { analysisSeconds: 3600 });
  await server.control('POST', 'many-analyses', { ownerId: riderId, count: 2, pace: 'walk' });
  await signIn(page, anna);
  await openScreen(page, 'MyAnalytics');
  await expect(shown(page, /Walk\s\(2\), Trot\s\(0\), Canter\s\(0\), Mixed\s\(0\)/)).toBeVisible();

  await press(page, 'New Analysis');
  await page.getByRole('dialog').getByRole('group', { name: 'Korvane Analytics' }).getByRole('button').click();
  await press(page, /^Upload video/);
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Trot');
  await (await chooser).setFiles(`${__dirname}/../server/assets/clips/ride.mp4`);
  await press(page, 'Not now');
  await expect(shown(page, 'Initialising AI...')).toBeVisible();

  const upload = (await server.received('', 'POST')).find(({ path }) => path.endsWith('/source-video-uploaded'));
  const uploadedId = upload?.path.split('/').at(-2);
  await server.control('POST', 'analysis-progress', { analysisId: uploadedId, progress: 0.25, startedMsAgo: 60_000 });
  await expect(shown(page, 'Analysing video, 25%')).toBeVisible();
  await expect(shown(page, /^Time left: 3:\d\d$/)).toBeVisible();

  await server.control('POST', 'analysis-progress', { analysisId: uploadedId, progress: 1 });
  const card = button(page, /^Trot \d{4}\.\d\d\.\d\d \| Duration: 00:\d\d \| Video upload/);
  await expect(card).toBeVisible();
  await expect(shown(page, /^Analysing video/)).toBeHidden();
  await expect(shown(page, /Walk\s\(2\), Trot\s\(1\)/)).toBeVisible();
  await card.click();
  await expectInFront(page, 'AnalysisResult');
});

test('the list pages to its end, and plays one video from the first scroll until it is covered', async ({
  page,
  server,
}) => {
  await server.control('POST', 'many-analyses', { ownerId: riderId, count: 17 });
  await signIn(page, anna);
  await openLink(page, 'tovanik://korvane-analytics/list?tab=2');
  await expect(button(page, 'My horse')).toBeVisible();
  await tab(page, 'Analyses').click();
  await cards(page).first().hover();
  await expect.poll(() => playingVideos(page)).toBe(0);

  await expect(async () => {
    await page.mouse.wheel(0, 900);
    await expect(button(page, /^Ride 1 /)).toBeInViewport({ timeout: 200 });
  }).toPass({ intervals: [0] });
  expect((await server.received(LIST, 'GET')).map(({ query }) => new URLSearchParams(query).get('limit'))).toEqual([
    '5',
    '10',
    '10',
  ]);
  await expect.poll(() => playingVideos(page)).toBe(1);

  await page.getByRole('tab', { name: 'Diary' }).click();
  await expect.poll(() => playingVideos(page)).toBe(0);
});

test("a trainer finds a student, and sees that student's analyses and progress", async ({ page }) => {
  await signIn(page, erik);
  await openScreen(page, 'MyAnalytics');
  await expect(button(page, 'Send to student')).toHaveCount(2);
  await tab(page, 'Students').click();
  await page.getByPlaceholder('Search rider by name or email').fill(' ANNA ');
  await expect(button(page, /^Karin/)).toBeHidden();
  await press(page, /^Anna/);

  await expect(cards(page)).toHaveText([/^Lesson with Erik\d/, /^Lesson with Erik - Saga/]);
  await expect(page.getByRole('heading', { name: 'Completed Analyses' })).toBeHidden();
  await tab(page, 'Progress').click();
  await press(page, "Anna Svensson's horse");
  await expectInFront(page, 'AnalyticsProgress');
});

test('a rider who is invited back sets a reminder, which her result then names', async ({ page, server }) => {
  // Summer time, and a year in which the server finds the reminder still to come.
  const year = new Date().getFullYear() + 1;
  await page.clock.install({ time: new Date(`${year}-05-31T14:35:00+02:00`) });
  await server.control('POST', 'analysis-reminder-due', { userId: riderId });
  await signIn(page, anna);
  await expect(shown(page, 'Time for your next analysis!')).toBeVisible();
  await press(page, 'Set Reminder');
  await page.getByRole('dialog').getByRole('button', { name: /Saga/ }).click();

  const push = page.getByRole('checkbox', { name: /push/i });
  await push.click();
  await press(page, 'Save');
  await expect(shown(page, 'Select at least one notification type')).toBeVisible();
  await push.click();
  await press(page, 'Save');
  await expect(shown(page, /^Reminders won't work unless/)).toBeVisible();
  await press(page, 'Not now');

  expect((await server.received('/trainingDiary/event/planned')).map(({ body }) => body)).toEqual([
    {
      horsesIds: [horseIds.saga],
      trainingType: 52,
      start: `${year}-06-14T12:00:00Z`,
      duration: 60,
      reminderSettings: {
        daysBefore: 1,
        timeHours: 14,
        pushNotificationShouldBeSent: true,
        emailShouldBeSent: false,
        smsShouldBeSent: false,
        timeZoneName: 'Europe/Stockholm',
      },
      recurrence: null,
      marnfeldDate: `${year}-06-14`,
    },
  ]);

  await openScreen(page, 'AnalysisResult', { analysisId });
  await expect(shown(page, `${year % 100}.06.14`)).toBeVisible();
  await press(page, 'View reminder');
  await expectInFront(page, 'EditHorseEvent');
});
