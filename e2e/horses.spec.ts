import type { Page } from '@playwright/test';
import { horseIds } from '../server/database/seedIds';
import { standardMeals } from '../server/reference/standardMeals';
import { addHorse, inDialog } from './diarySteps';
import { expect, type Server, test } from './journey';
import {
  anna,
  bodiesOf,
  button,
  expectInFront,
  field,
  fillIn,
  goBack,
  holdCall,
  horse,
  openDiary,
  shown,
  signIn,
} from './steps';

const HORSES = '/trainingDiary/horses';
const FEEDS = '/trainingDiary/dailyFeeds/v2';
const FAILURE = 'An unexpected error occurred.';

const failOnce = (server: Server, method: string, path: string, status = 500) =>
  server.disturb({ method, path, times: 1, outcome: { status, body: {} } });
const usageEvents = (page: Page) =>
  page.evaluate(() => JSON.stringify(window.tovanikDriver?.calls('attributionEvent')));

const startNewHorse = async (page: Page) => {
  await signIn(page, anna);
  await openDiary(page);
  await addHorse(page);
};

const openSaga = async (page: Page) => {
  await signIn(page, anna);
  await openDiary(page);
  await horse(page, 'Saga').click();
  await expect(field(page, 'Weight')).toHaveValue('560');
};

const pickTime = async (page: Page, opener: string, time: string) => {
  await button(page, opener).click();
  await page.locator('input[type=time]').fill(time);
  await button(page, 'OK').click();
};

test('A first horse needs a name and nothing else', async ({ page, server }) => {
  await page.clock.install({ time: new Date('2026-03-10T10:20:00+01:00') });
  await page.route(`**${HORSES}/my`, (route) => route.fulfill({ json: [] }));
  await signIn(page, anna);
  await page.getByRole('tab', { name: 'My diary' }).click();
  await addHorse(page);
  await page.unrouteAll();

  await expect(field(page, 'Name')).toBeFocused();
  await expect(button(page, 'Date of birth, 2026-03-10 (Tue)')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'Stallion' })).toBeChecked();
  await expect(shown(page, 'My favorite horse')).toBeHidden();
  await expect(button(page, 'Cancel')).toBeVisible();
  await button(page, 'Save').click();
  await expect(shown(page, 'Name is required')).toBeInViewport();
  await expect(button(page, 'Save')).toBeDisabled();

  await field(page, 'Name').fill('Bella Donna');
  await button(page, 'Save').click();
  await button(page, 'Skip').click();
  await expect(horse(page, 'Bella Donna')).toBeChecked();
  expect(await bodiesOf(server, HORSES, 'POST')).toEqual([
    {
      longName: 'Bella Donna',
      name: 'Bella Donna',
      birthDate: expect.stringMatching(/^2026-03-10T09:2\d:\d\d\.\d{3}Z$/),
      gender: 0,
      isFavourite: false,
    },
  ]);
  expect(await usageEvents(page)).toMatch(
    /d_empty_add_horse_load.*d_empty_add_horse_save_click.*d_empty_add_horse_quit/,
  );
});

test('A photo that is refused fails the save, and the next save makes no second horse', async ({ page, server }) => {
  await startNewHorse(page);
  await field(page, 'Stable name').fill('Doris');
  await button(page, 'Breed').click();
  await fillIn(page, { Search: ' fjord' });
  await shown(page, 'Fjord horse').click();
  await button(page, 'Colour').click();
  await shown(page, 'Chestnut', { exact: true }).click();
  await button(page, 'Select a photo').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose from library...').click();
  await (await chooser).setFiles(`${__dirname}/../src/components/assets/horsePlaceholder.png`);

  await failOnce(server, 'PUT', `${HORSES}/*`, 413);
  await button(page, 'Save').click();
  await expect(shown(page, 'Picture is too large')).toBeVisible();
  await button(page, 'OK').click();
  await expect(button(page, 'Breed, Fjord horse')).toBeVisible();
  await button(page, 'Save').click();

  await expect(horse(page, 'Doris')).toBeChecked();
  await expect(horse(page, 'Doris').locator('img[src*="/files/"]')).toBeAttached();
  expect(await bodiesOf(server, HORSES, 'POST')).toMatchObject([{ name: 'Doris', breedId: 15, colourId: 2 }]);
});

test('Changes to a horse are never dropped unasked, nor saved without a name', async ({ page, server }) => {
  await openSaga(page);
  await fillIn(page, { Weight: '575' });
  await failOnce(server, 'DELETE', HORSES);
  await button(page, 'DELETE').click();
  await inDialog(page, 'Yes').click();
  await inDialog(page, 'OK').click();

  await button(page, 'Clear, Name').click();
  await button(page, 'Clear, Stable name').click();
  await page.getByRole('tab', { name: 'Daily feed' }).click();
  await button(page, 'Back').click();
  await inDialog(page, 'Save').click();
  await expect(shown(page, 'Name is required')).toBeInViewport();

  await field(page, 'Stable name').fill('Sagan');
  await failOnce(server, 'PUT', HORSES);
  await button(page, 'Back').click();
  await inDialog(page, 'Save').click();
  await expect(shown(page, FAILURE)).toBeVisible();
  await inDialog(page, 'OK').click();
  await button(page, 'Back').click();
  await inDialog(page, 'Save').click();
  await expect(horse(page, 'Sagan')).toBeChecked();
  const changed = { name: 'Sagan', longName: null, weight: '575' };
  expect(await bodiesOf(server, HORSES, 'PUT')).toMatchObject([changed, changed]);

  await horse(page, 'Sagan').click();
  await fillIn(page, { Weight: '1' });
  await failOnce(server, 'GET', `${HORSES}/my`);
  for (const isListLost of [true, false]) {
    await button(page, 'DELETE').click();
    await inDialog(page, 'Yes').click();
    if (isListLost) await inDialog(page, 'OK').click();
  }
  await expect(horse(page, 'Bella')).toBeChecked();
  await expect(horse(page, 'Sagan')).toBeHidden();
});

test('A horse that is opened again during its slow save shows what was saved', async ({ page }) => {
  await openSaga(page);
  await fillIn(page, { Weight: '575' });
  const held = holdCall(page, `**${HORSES}?*`);
  await button(page, 'Save').click();
  const save = await held;
  await goBack(page);
  await horse(page, 'Saga').click();
  await expect(shown(page, 'Your data is being saved, please wait...')).toBeVisible();
  await save.continue();
  await expect(field(page, 'Weight')).toHaveValue('575');
});

test('A meal of its own saves the new horse first, and can be changed and deleted', async ({ page, server }) => {
  await startNewHorse(page);
  await field(page, 'Name').fill('Doris av Dalby');
  await page.getByRole('tab', { name: 'Daily feed' }).click();
  await button(page, 'Add new').click();
  await expect(field(page, 'In order to proceed, please add your new horse stable name.')).toHaveValue(
    'Doris av Dalby',
  );
  await fillIn(page, { 'In order to proceed': 'Doris' });
  await inDialog(page, 'Save').click();
  await fillIn(page, { 'Name your new feed': 'Snack' });
  await inDialog(page, 'Save').click();

  await pickTime(page, 'What time?', '14:30');
  await button(page, 'Cancel').click();
  await inDialog(page, 'Close').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, 'Cancel').click();
  await inDialog(page, 'Save').click();
  await button(page, 'Snack at 14.30').click();
  await field(page, 'Hard feed').fill('Carrots');
  await field(page, 'Hard feed').press('Enter');
  await expect(field(page, 'Amount, Hard feed')).toBeFocused();
  await button(page, 'Save').click();
  await button(page, 'Snack at 14.30 Carrots').click();

  await failOnce(server, 'DELETE', '/trainingDiary/dailyFeeds/*');
  for (const isRefused of [true, false]) {
    await page.getByLabel('DELETE', { exact: true }).click();
    await inDialog(page, 'DELETE').click();
    if (isRefused) await inDialog(page, 'OK').click();
  }
  await expect(button(page, 'Add new')).toBeVisible();
  await expect(shown(page, 'Snack')).toBeHidden();

  await page.getByRole('tab', { name: 'Horse info' }).click();
  await expect(button(page, 'DELETE')).toBeVisible();
  await goBack(page);
  await expectInFront(page, 'TrainingDiaryHome');
  expect(await bodiesOf(server, HORSES, 'POST')).toMatchObject([{ name: 'Doris', longName: 'Doris av Dalby' }]);
  expect(await usageEvents(page)).toMatch(/d_edit_horse_info_tab_click.*d_add_horse_quit/);
});

test('A meal whose deletion seems to fail after its screen was left is asked about, and gone at the next try', async ({
  page,
}) => {
  await openSaga(page);
  await page.getByRole('tab', { name: 'Daily feed' }).click();
  await button(page, /^Breakfast at/).click();
  await page.getByLabel('DELETE', { exact: true }).click();
  const held = holdCall(page, '**/trainingDiary/dailyFeeds/*');
  await inDialog(page, 'DELETE').click();
  const deletion = await held;
  await goBack(page);
  await expect(button(page, /^Breakfast at/)).toBeVisible();
  await deletion.fetch();
  await deletion.fulfill({ status: 500, json: {} });
  await expect(shown(page, 'What you just asked for could not be done.')).toBeVisible();
  await inDialog(page, 'Try again').click();
  await expect(button(page, 'Breakfast')).toBeVisible();
});

test.describe('on the day when the clocks go forward', () => {
  test.use({ timezoneId: 'Europe/Stockholm' });

  test('A meal can have a time that the day lacks', async ({ page }) => {
    await page.clock.install({ time: new Date('2026-03-29T10:00:00+02:00') });
    await openSaga(page);
    await page.getByRole('tab', { name: 'Daily feed' }).click();
    await button(page, 'Lunch').click();
    await pickTime(page, 'What time?', '02:30');
    await expect(button(page, /^What time\?, 0?2:30/)).toBeVisible();
  });
});

test.describe('in Swedish', () => {
  test.use({ locale: 'sv-SE' });

  test("Bella's breakfast is written down, survives a failing server, and is shared", async ({ page, server }) => {
    await page.clock.install({ time: new Date('2026-03-10T10:20:00+01:00') });
    await signIn(page, anna);
    await openDiary(page);
    await horse(page, 'Bella').click();
    await expect(horse(page, 'Bella')).toBeChecked();
    await horse(page, 'Bella').click();
    await page.getByRole('tab', { name: 'Foderstat' }).click();
    const meals = ['Morgon', 'Lunch', 'Eftermiddag', 'Kväll'];
    await expect(page.getByRole('button', { name: new RegExp(`^(${meals.join('|')})$`) })).toHaveText(meals);

    await button(page, 'Morgon').click();
    await button(page, 'Spara').click();
    await expect(shown(page, 'Obligatoriskt fält')).toBeInViewport();
    await pickTime(page, 'Vilken tid?', '07:05');
    await field(page, 'Grovfoder').fill('Hö');
    await field(page, 'Mängd, Grovfoder').pressSequentially('5');
    await expect(field(page, 'Grovfoder')).toHaveCount(2);
    await page.keyboard.type(' kg');

    await failOnce(server, 'POST', FEEDS);
    await button(page, 'Spara').click();
    await inDialog(page, 'OK').click();
    await expect(field(page, 'Mängd, Grovfoder').first()).toHaveValue('5 kg');
    await button(page, 'Spara').click();
    await expect(button(page, 'Morgon kl 07.05 Hö 5 kg')).toBeVisible();
    const empty = { name: null, amount: null };
    const body = {
      templateId: standardMeals.breakfast,
      horseId: horseIds.bella,
      name: 'Morgon',
      time: '7:5:00',
      hayFeeds: [{ name: 'Hö', amount: '5 kg' }, empty],
      hardFeeds: [empty],
      supplements: [empty],
    };
    expect(await bodiesOf(server, FEEDS, 'POST')).toEqual([body, body]);

    await button(page, 'Dela').click();
    expect(await page.evaluate(() => window.tovanikDriver?.calls('shared'))).toMatchObject([
      { message: 'Foderstat - Bella\n\nMorgon, 07.05\nHö, 5 kg\n\n\nFoderstat delad från Tovanik, 2026-03-10' },
    ]);
  });
});
