import type { Page } from '@playwright/test';
import { analysisId, analysisIds, horseIds, riderId, studentIds } from '../server/database/seedIds';
import { expect, test } from './journey';
import {
  anna,
  bodiesOf,
  button,
  erik,
  expectInFront,
  fillIn,
  heading,
  openDiary,
  openScreen,
  press,
  shown,
  signIn,
} from './steps';

const pathOf = (id: string) => `/trask-tools/analysis/rider/${id}`;
const callsOf = (page: Page, kind: string) => page.evaluate((asked) => window.tovanikDriver?.calls(asked), kind);
const shareEvents = async (page: Page) => JSON.stringify(await callsOf(page, 'analyticsEvent')).match(/ai_social\w+/g);

const closeError = async (page: Page) => {
  await expect(shown(page, 'An unexpected error occurred.')).toBeVisible();
  await press(page, /^OK$/i);
  await expect(shown(page, 'An unexpected error occurred.')).toBeHidden();
};

test.describe('west of Greenwich', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('renaming keeps the day, and a refusal brings the old name back', async ({ page, server }) => {
    await signIn(page, anna);
    await openScreen(page, 'AnalysisResult', { analysisId });
    await press(page, 'Edit');
    const date = (await shown(page, /^\d{4}\.\d\d\.\d\d \|/).innerText()).slice(0, 10).replaceAll('.', '-');
    await expect(button(page, new RegExp(`^Date.*${date}`))).toBeVisible();
    await fillIn(page, { Name: '   ' });
    await expect(button(page, 'Save')).toBeDisabled();
    await fillIn(page, { Name: ' Morning ride ' });
    await press(page, 'Save');
    await expect(heading(page, 'Morning ride')).toBeVisible();
    // The day may have been changed on another phone.
    await expect
      .poll(async () => (await server.received(pathOf(analysisId), 'PATCH')).map(({ body, query }) => [body, query]))
      .toEqual([[{ name: 'Morning ride' }, 'timeZoneName=America%2FNew_York']]);

    await server.disturb({ path: pathOf(analysisId), method: 'PATCH', outcome: { status: 500, body: {} } });
    await press(page, 'Edit');
    await fillIn(page, { Name: 'Refused' });
    await press(page, /^Date/);
    await page.getByRole('radio', { name: / 15 / }).click();
    await press(page, /^OK$/i);
    await press(page, 'Save');
    await closeError(page);
    await expect(heading(page, 'Morning ride')).toBeVisible();
    await expect(shown(page, `${date.replaceAll('-', '.')} |`)).toBeVisible();
    expect((await bodiesOf(server, pathOf(analysisId), 'PATCH'))[1]).toEqual({
      name: 'Refused',
      date: `${date.slice(0, 8)}15`,
    });
    await press(page, 'Edit');
    await expect(page.getByRole('textbox', { name: 'Name' })).toHaveValue('Refused');
  });
});

test('with a result open in two tabs, each shows and deletes its own', async ({ page, server }) => {
  await signIn(page, anna);
  await openDiary(page);
  await openScreen(page, 'DiaryAnalysisResult', { analysisId: analysisIds.horse });
  await expect(heading(page, 'Trot - Saga')).toBeVisible();
  await server.disturb({ path: pathOf(analysisId), method: 'GET', outcome: { status: 500, body: {} } });
  await openScreen(page, 'AnalysisResult', { analysisId });
  await press(page, /^try again$/i);
  await expect(heading(page, 'Trot')).toBeVisible();

  await server.disturb({ path: pathOf(analysisId), method: 'DELETE', outcome: { status: 500, body: {} } });
  await press(page, 'DELETE');
  await press(page, /^OK$/i);
  await closeError(page);
  await press(page, 'DELETE');
  await press(page, /^OK$/i);
  await expectInFront(page, 'ToolsHome');
  expect((await server.received('', 'DELETE')).map(({ path }) => path)).toEqual(Array(2).fill(pathOf(analysisId)));

  const diary = page.getByRole('tab', { name: 'My diary' });
  await diary.click();
  await expect(heading(page, 'Trot - Saga')).toBeVisible();

  await openScreen(page, 'AnalysisResult', { analysisId: analysisIds.horse });
  await expectInFront(page, 'AnalysisResult');
  await press(page, 'DELETE');
  await press(page, /^OK$/i);
  await expectInFront(page, 'ToolsHome');
  await diary.click();
  await expect(shown(page, 'This analysis is no longer available.')).toBeVisible();
  await expect(button(page, 'DELETE')).toHaveCount(0);
});

test("a trainer sends a result to a student and assigns the student's horse", async ({ page, server }) => {
  const id = analysisIds.unsent;
  await signIn(page, erik);
  await openScreen(page, 'AnalysisResult', { analysisId: id, initialAction: 'SHARE_WITH_STUDENT' });
  await expect(button(page, /^Karin/)).toBeVisible();
  await page.getByPlaceholder('Search rider by name or email').fill('anna');
  await expect(button(page, /^Karin/)).toBeHidden();
  await press(page, /^Anna/);
  await expect(shown(page, /^Now Anna.* has access to the analysis!$/)).toBeVisible();
  await press(page, /^OK$/i);

  await press(page, 'Assign horse');
  await expect(button(page, 'Bella')).toBeVisible();
  await expect(button(page, /^(Max|Add horse)$/)).toHaveCount(0);
  await press(page, 'Saga');
  await expect(heading(page, 'Trot - Saga')).toBeVisible();
  expect(await bodiesOf(server, pathOf(id), 'PATCH')).toEqual([{ horseId: horseIds.saga }]);

  await press(page, /^Send to student.*Anna/);
  await press(page, /^Anna.*Sent$/);
  await expect(shown(page, 'My students')).toBeHidden();
  await press(page, /^Send to student.*Anna/);
  await press(page, /^Karin/);
  await press(page, /^OK$/i);
  await expect(button(page, 'Assign horse')).toBeVisible();
  expect(await bodiesOf(server, `/trask-tools/analysis/${id}/share/access`, 'POST')).toEqual([
    { userId: riderId },
    { userId: studentIds.karin },
  ]);
});

test("a student can't rename or delete what her trainer has made", async ({ page }) => {
  await signIn(page, anna);
  await openScreen(page, 'AnalysisResult', { analysisId: analysisIds.shared });
  await expect(shown(page, /^\d{4}\.\d\d\.\d\d \|/)).toBeVisible();
  await expect(button(page, 'Assign horse')).toBeVisible();
  await expect(button(page, /^(Edit|Delete)$/i)).toHaveCount(0);
});

test('a horse that is added on the way gets the analysis', async ({ page }) => {
  await signIn(page, anna);
  await openScreen(page, 'AnalysisResult', { analysisId, initialAction: 'ASSIGN_HORSE' });
  await press(page, 'Add horse');
  await page.getByRole('textbox', { name: /name/i }).first().fill('Stella');
  await press(page, 'Save');
  await expect(heading(page, 'Trot - Stella')).toBeVisible();
});

test('the video is downloaded once for each visit, and never saved when it did not come', async ({ page }) => {
  const asked: string[] = [];
  let outcome: 'missing' | 'hanging' | 'served' = 'missing';
  await page.route('**/*.mp4', (route) => {
    if (route.request().resourceType() === 'media') return route.continue();
    asked.push(route.request().method());
    if (outcome === 'missing') return route.fulfill({ status: 404, body: 'Not found' });
    return outcome === 'served' ? route.continue() : undefined;
  });
  const download = async () => {
    await press(page, 'Share');
    await press(page, 'Download');
  };
  const save = async () => {
    await download();
    await expect(shown(page, 'The video was saved to your phone.')).toBeVisible();
    await press(page, /^OK$/i);
  };
  await signIn(page, anna);
  await openScreen(page, 'AnalysisResult', { analysisId: analysisIds.horse });

  await download();
  await closeError(page);
  outcome = 'hanging';
  await download();
  await press(page, 'Cancel');
  await expect(button(page, 'Download')).toBeEnabled();
  await expect(page.getByRole('radio')).toHaveCount(0);
  expect(await shareEvents(page)).toBeNull();

  await press(page, 'Download');
  await expect(button(page, 'Cancel')).toBeVisible();
  await Promise.all([page.waitForEvent('requestfailed', (one) => one.resourceType() === 'xhr'), press(page, 'Close')]);
  expect(await callsOf(page, 'savedVideo')).toEqual([]);

  outcome = 'served';
  asked.length = 0;
  await save();
  await save();
  await press(page, 'Back');
  await expectInFront(page, 'ToolsHome');
  await openScreen(page, 'AnalysisResult', { analysisId: analysisIds.horse });
  await save();
  expect(asked).toEqual(['GET', 'HEAD', 'GET']);
  expect(await callsOf(page, 'savedVideo')).toEqual(Array(3).fill('tovanik-video.mp4'));
  expect(await shareEvents(page)).toEqual(['ai_social_share_cancel', ...Array(3).fill('ai_social_share_success')]);
});

test("a rider's result is shared as a link or as a picture", async ({ page, server }) => {
  const path = `/trask-tools/analysis/${analysisId}/share/social`;
  await signIn(page, anna);
  await openScreen(page, 'AnalysisResult', { analysisId });
  await server.disturb({ path, outcome: { status: 500, body: {} } });
  await press(page, 'Share');
  await press(page, 'More');
  await closeError(page);
  expect(await shareEvents(page)).toBeNull();

  await press(page, 'Share');
  await press(page, 'More');
  await press(page, 'Cancel');
  await expect(shown(page, 'Share your results!')).toBeHidden();
  expect(await shareEvents(page)).toEqual(['ai_social_share_cancel']);
  const title = expect.stringMatching(/^\d{4}\.\d\d\.\d\d Trot$/);
  expect((await bodiesOf(server, path, 'POST'))[1]).toEqual({ title, description: expect.stringContaining('seat') });

  await press(page, 'Share');
  await page.getByRole('radio', { name: 'Analysis result' }).click();
  await press(page, 'More');
  await expect(page.getByRole('img', { name: /Trot$/ })).toBeVisible();
  expect(await callsOf(page, 'shared')).toMatchObject([
    { title, url: expect.stringMatching(/^http/) },
    { title, url: expect.stringMatching(/\.png$/), type: 'image/png' },
  ]);
});

test("a day's analyses become one event of an own horse", async ({ page, server }) => {
  const { date } = (await (await server.as(anna))('GET', pathOf(analysisId))).json().analysisResults;
  await signIn(page, anna);
  await openDiary(page);
  await openScreen(page, 'CreateAnalyticsHorseEvent', { date });
  await button(page, /^Trot Duration/)
    .first()
    .click();
  await expectInFront(page, 'DiaryAnalysisResult');
  await press(page, 'Back');

  await press(page, 'Log');
  await expect(button(page, 'Bella')).toBeVisible();
  await expect(button(page, 'Max')).toHaveCount(0);
  await press(page, 'Saga');
  await expectInFront(page, 'TrainingDiaryHome');
  expect(await bodiesOf(server, '/trainingDiary/event/logged', 'POST')).toMatchObject([
    { horsesIds: [horseIds.saga], marnfeldDate: date, trainingType: 52, duration: 60 },
  ]);
  expect(await server.received(`/trainingDiary/event/analyses/${date}`)).toHaveLength(1);
});
