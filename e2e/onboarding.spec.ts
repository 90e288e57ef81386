import type { Page } from '@playwright/test';
import { expect, type Server, test } from './journey';
import {
  bodiesOf,
  button,
  expectInFront,
  expectTabs,
  holdCall,
  horse,
  openApp,
  restartApp,
  shown,
  tab,
  trySignIn,
} from './steps';

const maja = { role: 'Rider', email: 'maja@example.com', password: 'hoofbeats' } as const;

const register = async ({ address }: Server) => {
  const body = JSON.stringify({ type: maja.role, name: 'Maja Lind', ...maja, country: 'Sweden', newsLetter: false });
  const answer = await fetch(`${address}/users`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body,
  });
  expect(answer.ok).toBe(true);
};

const startQuestionnaire = async (page: Page, server: Server) => {
  await register(server);
  await openApp(page);
  await trySignIn(page, maja);
  await button(page, 'Not now').click();
  await button(page, 'Skip for now, try later').click();
  await button(page, "Let's start!").click();
};

/** The dots follow when the slides have come to rest. */
const expectSlide = (page: Page, place: number) =>
  expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuenow', `${place}`);

const chooseDiscipline = async (page: Page, name: string) => {
  await expectSlide(page, 4);
  await page.getByRole('button', { name: /^Discipline/ }).click();
  await page.getByRole('radio', { name, exact: true }).first().click();
  await expect(shown(page, 'What discipline suits you and Bella')).toBeVisible();
  await button(page, 'Next').click();
};

test('a new rider names a horse, logs the last training and is not asked again', async ({ page, server }) => {
  await page.clock.setSystemTime(new Date('2026-03-20T12:00:00Z'));
  await register(server);
  await openApp(page);
  await trySignIn(page, maja);
  await button(page, 'Not now').click();
  await button(page, 'Skip for now, try later').click();

  await expect(shown(page, 'Hi Maja,')).toBeVisible();
  await button(page, "Let's start!").click();
  await expectSlide(page, 2);
  await page.keyboard.press('Tab');
  await expect(page.getByRole('radio', { name: 'your own horse' })).toBeFocused();
  await button(page, 'Next').click();
  await expect(shown(page, 'Please fill in your answer to continue')).toBeVisible();
  await page.getByRole('radio', { name: 'your own horse' }).click();
  await button(page, 'Next').click();
  await expectSlide(page, 3);
  await page.getByPlaceholder('Name').fill('Bella');
  await page.keyboard.press('Enter');

  await chooseDiscipline(page, 'Icelandic horse riding');
  await expect(shown(page, 'When was the last time you went training?')).toBeVisible();
  await expectSlide(page, 5);
  await button(page, 'Back').click();
  await chooseDiscipline(page, 'Hacking');
  await expect(shown(page, 'When was the last time you went hacking?')).toBeVisible();

  await button(page, 'Date').click();
  await page.getByRole('radio', { name: 'Monday 9 March 2026' }).click();
  await button(page, 'OK').click();
  await button(page, 'Next').click();
  await expectSlide(page, 6);
  await page.getByRole('radio', { name: 'Good' }).click();
  await button(page, 'Next').dblclick();
  await expect(shown(page, 'you’ve unlocked a world of features')).toBeVisible();

  const horses = '/trainingDiary/horses';
  await expect.poll(() => bodiesOf(server, horses, 'POST')).toEqual([{ name: 'Bella', disciplineId: 5 }]);
  await expect.poll(() => bodiesOf(server, horses, 'PUT')).toEqual([{ name: 'Bella', disciplineId: 4 }]);
  const logged = '/trainingDiary/event/logged';
  await expect
    .poll(() => bodiesOf(server, logged, 'POST'))
    .toEqual([
      {
        horseId: expect.any(String),
        start: '2026-03-09T00:00:00.000Z',
        duration: 60,
        trainingType: 4,
        completedQuestionnaire: { withOverallRatingAnswer: [{ questionId: 1000, answeredValue: 3 }] },
      },
    ]);

  await expectSlide(page, 7);
  await button(page, 'Next').click();
  await shown(page, 'Track your rides with GPS').click();
  await shown(page, 'Watch webinars and videos').click();
  await button(page, 'Save').click();
  await expect(shown(page, 'You & Bella')).toBeVisible();
  await expect
    .poll(() => bodiesOf(server, '/onboarding/features-of-interest', 'POST'))
    .toEqual([
      {
        logPlanActivities: false,
        gpsTracking: true,
        korvaneAnalytics: false,
        digitalTraining: false,
        gatherKnowledge: true,
        moreHorseInfo: false,
      },
    ]);
  await button(page, 'Finish').click();
  await button(page, 'Not now, go to app.').click();
  await expectTabs(page);

  await server.forget();
  await restartApp(page);
  await expectTabs(page);
  await expect.poll(() => server.received('/onboarding/rider-onboarding-info')).toHaveLength(1);
  await expect(button(page, 'Analyse my seat now!')).toBeHidden();
});

test('the diary waits for the horse that a new rider has just named', async ({ page, server }) => {
  await startQuestionnaire(page, server);
  await page.getByRole('radio', { name: 'your own horse' }).click();
  await button(page, 'Next').click();
  await expectSlide(page, 3);
  await page.getByPlaceholder('Name').fill('Bella');
  await page.keyboard.press('Enter');
  const creation = holdCall(page, '**/trainingDiary/horses');
  await chooseDiscipline(page, 'Hacking');
  await expectSlide(page, 5);
  await shown(page, 'Skip, log event later').click();
  await button(page, 'Close').click();
  await tab(page, 'My diary').click();
  const request = await creation;
  await expect(page.getByRole('heading', { name: 'My Trask Diary' })).toBeVisible();
  await expect(shown(page, "haven't added any horses")).toBeHidden();
  await request.continue();
  await expect(horse(page, 'Bella')).toBeVisible();
});

test('a late onboarding leaves the rider alone elsewhere and waits for the feed', async ({ page, server }) => {
  await register(server);
  await openApp(page);
  const question = holdCall(page, '**/onboarding/rider-onboarding-info');
  await trySignIn(page, maja);
  await button(page, 'Not now').click();
  await tab(page, 'Activities').click();
  await expectInFront(page, 'ActivityHome');
  const answer = page.waitForResponse('**/onboarding/rider-onboarding-info');
  await (await question).continue();
  await (await answer).finished();
  await button(page, 'Close').click();
  await tab(page, 'Home').click();
  await expect(button(page, 'Analyse my seat now!')).toBeVisible();
  const screens = await page.evaluate(() => window.tovanikDriver?.calls('screenView'));
  expect(screens?.slice(0, 3)).toMatchObject([
    { screen_name: 'FeedHome' },
    { screen_name: 'ActivityHome' },
    { screen_name: 'FeedHome' },
  ]);
});

test('closing the questionnaire asks first, and keeps what was entered when the rider stays', async ({
  page,
  server,
}) => {
  await startQuestionnaire(page, server);
  await expectSlide(page, 2);
  await page.getByRole('radio', { name: 'other' }).click();
  await page.keyboard.type('ponies');
  await button(page, 'Close').click();
  await expect(shown(page, 'Quit onboarding')).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(page.getByRole('textbox', { name: 'other' })).toHaveValue('ponies');
  await button(page, 'Close').click();
  await button(page, 'OK').click();
  await expectTabs(page);
});

test('a new rider goes from the first offer straight into an analysis, and is asked nothing about leaving', async ({
  page,
  server,
}) => {
  await register(server);
  await openApp(page);
  await trySignIn(page, maja);
  await button(page, 'Not now').click();
  await button(page, 'Close').click();
  await button(page, 'Cancel').click();

  await button(page, 'Analyse my seat now!').click();
  await button(page, 'Got it!').click();
  await button(page, 'Upload video').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Walk').click();
  await (await chooser).setFiles(`${__dirname}/../server/assets/velor/velor-half.mp4`);
  await expectInFront(page, 'MyAnalytics');
  await button(page, 'Not now').click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expectInFront(page, 'FeedHome');
});
