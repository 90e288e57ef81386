import type { Page } from '@playwright/test';
import { analysisIds } from '../server/database/seedIds';
import { expect, test } from './journey';
import { anna, button, goBack, heading, openScreen, press, shown, signIn } from './steps';

const measured = {
  rein: 'left',
  totalTimeSeconds: 90,
  totalFrames: 100,
  trackedFrames: 57,
  left: {
    ...{ headAvg: 12, headMin: -8, headMax: 31, headBehindFrames: 1, headGoodFrames: 2, headPokingNoseFrames: 1 },
    ...{ neckAvg: 30, neckMin: 20, neckMax: 45, jowlAvg: 95, jowlMin: 89.4, jowlMax: 110, strideSeconds: 1.04 },
    ...{ elbowKneeExtension: 50, elbowKneeFlexion: -30, kneeBend: 95.2 },
    ...{ stifleHockExtension: 5, stifleHockFlexion: -50, hockBend: 130.5 },
  },
};

const section = (page: Page, title: string) => heading(page, title).locator('../..');

const expectSections = async (page: Page, texts: Record<string, string>) => {
  for (const [title, text] of Object.entries(texts)) {
    // The drawings between the values add line breaks.
    await expect.poll(async () => (await section(page, title).textContent())?.replaceAll('\n', '')).toContain(text);
  }
};

/** Whether the drawing of the stride changes within three frames. */
const horsesMove = (page: Page) =>
  section(page, 'Stride time').evaluate(async (stride) => {
    const before = stride.innerHTML;
    for (let frame = 0; frame < 3; frame += 1) await new Promise(requestAnimationFrame);
    return stride.innerHTML !== before;
  });

test("a rider reads her horse's result", async ({ page }) => {
  await page.route(`**/analysis/rider/${analysisIds.horse}*`, async (route) => {
    const { analysisResults } = await (await route.fetch()).json();
    await route.fulfill({ json: { analysisResults: { ...analysisResults, metrics: measured } } });
  });
  await signIn(page, anna);
  await openScreen(page, 'AnalysisResult', { analysisId: analysisIds.horse });

  await expect(shown(page, 'Duration 1min 30sec')).toBeVisible();
  await expect(shown(page, 'Analysable 57%')).toHaveCSS('color', 'rgb(255, 168, 0)');
  await press(page, 'A guide for accurate results!');
  expect(await page.evaluate(() => window.tovanikDriver?.calls('openedLink'))).toEqual([
    expect.stringContaining('analytics-guide'),
  ]);
  await expectSections(page, {
    'Stride time': '1.0s',
    'Head carriage': 'Avg angle+12°Min angle-8°Max angle+31°',
    'Time vs position': 'Behind25%Vertical50%In front of25%',
    'Neck angle': 'Avg angle+30°Min angle+20°Max angle+45°',
    'Jowl angle': 'Avg angle+95°Min angle+89°Max angle+110°',
    'Upper front leg': 'Range80°',
    'Knee bend': 'Avg angle265°',
    'Upper hind leg': 'Range55°',
    'Hock bend': 'Avg angle230°',
  });
  await expect(shown(page, 'vs', { exact: true })).toHaveCount(0);
  await expect(page.getByRole('heading').last()).toHaveText('About your result');

  const head = section(page, 'Head carriage');
  await head.getByRole('button').first().click();
  await expect(head.getByRole('tab', { name: '3/3' })).toHaveAttribute('aria-selected', 'true');
  await head.getByRole('button').last().click();
  await expect(head.getByRole('tab', { name: '1/3' })).toHaveAttribute('aria-selected', 'true');

  await goBack(page);
  await openScreen(page, 'AnalysisResult', { analysisId: analysisIds.poorHorse });
  await expect(shown(page, 'Filming insufficient')).toBeVisible();
  await expect(button(page, 'Compare')).toHaveCount(0);
  const measures = ['Stride time', 'Head carriage', 'Time vs position', 'Neck angle', 'Jowl angle'];
  for (const title of [...measures, 'Upper front leg', 'Knee bend', 'Upper hind leg', 'Hock bend']) {
    await expect(section(page, title)).toContainText('N/A');
    await expect(section(page, title)).not.toContainText(/N\/A.*\d[°%]/);
  }
});

test('a rider compares her horse with another, and gets fresh lists only after a change', async ({ page, server }) => {
  const lists = async () => (await server.received('', 'GET')).filter(({ path }) => path.includes('/comparisons/'));
  const sheet = page.getByRole('dialog');
  await signIn(page, anna);
  await openScreen(page, 'AnalysisResult', { analysisId: analysisIds.horse });

  await press(page, 'Compare');
  await expect(sheet.getByRole('button', { name: /Current$/ })).toBeDisabled();
  const asked = (await lists()).map(({ path, headers }) => [path.split('/').at(-1), 'authorization' in headers]);
  expect(Object.fromEntries(asked)).toEqual({ tovanik: false, my: true });
  await sheet.getByRole('button', { name: /Bella/ }).first().click();
  await expect(shown(page, 'Compared to')).toBeVisible();
  for (const title of ['Stride time', 'Head carriage', 'Neck angle', 'Hock bend'])
    await expect(section(page, title)).toContainText(/Saga.*vs.*Bella/s);

  const overlay = page.getByRole('tab', { name: 'Overlay' });
  await overlay.click();
  await expect(overlay).toHaveAttribute('aria-selected', 'true');
  await expect.poll(() => horsesMove(page)).toBe(true);
  await heading(page, 'About your result').scrollIntoViewIfNeeded();
  await expect.poll(() => horsesMove(page)).toBe(false);
  await overlay.scrollIntoViewIfNeeded();
  await expect.poll(() => horsesMove(page)).toBe(true);

  await press(page, /Change$/);
  await press(page, 'Clear comparison');
  await expect(shown(page, 'vs', { exact: true })).toHaveCount(0);
  expect(await lists()).toHaveLength(2);

  await press(page, /Rename|Edit/);
  await sheet.getByRole('textbox').fill('Before the clinic');
  await press(page, 'Save');
  await expect.poll(() => server.received(`/trask-tools/analysis/rider/${analysisIds.horse}`, 'GET')).toHaveLength(2);
  await press(page, 'Compare');
  await expect(sheet.getByRole('button', { name: /^Before the clinic/ })).toBeVisible();
});
