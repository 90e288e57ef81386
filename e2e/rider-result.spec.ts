import type { Page } from '@playwright/test';
import { unmeasuredRider } from '../server/database/analyses/grades';
import { analysisIds } from '../server/database/seedIds';
import { expect, test } from './journey';
import { anna, button, erik, openScreen, shown, signIn, tab } from './steps';

const filmedFromTheLeft = {
  pace: 'trot',
  metrics: {
    ...unmeasuredRider,
    headPitchL: 16,
    upperBodyPitchL: 3,
    upperArmPoseL: 23,
    foreArmPoseL: 93,
    lowerLegL: 10,
    handMoveTrotL: 0.62,
  },
  performance: { left: 0.5, back: null, right: null },
  deviations: [],
};

const openResult = async (
  page: Page,
  analysisId: string = analysisIds.shared,
  measured: object = filmedFromTheLeft,
) => {
  await page.route(`**/analysis/rider/${analysisId}*`, async (route) => {
    const { analysisResults } = await (await route.fetch()).json();
    await route.fulfill({ json: { analysisResults: { ...analysisResults, ...measured } } });
  });
  await openScreen(page, 'AnalysisResult', { analysisId });
};

const reminder = (page: Page) => button(page, 'Remind me');

test('a rider reads her result: the figure, the stability and part by part', async ({ page }) => {
  await signIn(page, anna);
  await openResult(page);

  await expect(tab(page, 'Left')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByTestId('headPitchL')).toHaveText('HeadYou: 16°Ideal: 0°');
  await expect(page.getByTestId('upperArmPoseL')).toHaveText('Upper armYou: 23°Ideal: 0-50°');
  await expect(page.locator('[id^="neck-line"]').first()).toHaveAttribute('stroke', '#FFCA61');
  await expect(page.locator('[id^="shoulder-line"]').first()).toHaveAttribute('stroke', '#01FFB7');
  const marker = await page.getByTestId('my score').boundingBox();
  expect(marker && marker.x + marker.width / 2).toBeCloseTo(Number(page.viewportSize()?.width) / 2, 0);

  await tab(page, 'Right').click();
  await expect(shown(page, 'You: N/A')).toHaveCount(5);
  await expect(page.getByTestId('my score')).toHaveCount(0);
  await expect(shown(page, 'Avg. all users')).toBeVisible();

  await expect(page.getByTestId('hand stability')).toHaveText('Hand6.2');
  await expect(page.getByTestId('leg stability')).toHaveText('LegN/A');
  const handPicture = page.locator('img[src$="/assets/velor/metrics/hand-movement-ok.png"]');
  await expect(handPicture).not.toHaveJSProperty('naturalWidth', 0);
  await expect(shown(page, 'Congratulations! You do not have any deviations. Good job!')).toBeVisible();

  const parts = page.getByTestId('part by part');
  await parts.getByRole('button', { name: 'Previous' }).click();
  await expect(tab(page, '5/5')).toHaveAttribute('aria-selected', 'true');
  await expect(shown(parts, 'Left Lower leg').last()).toBeInViewport();
  await parts.getByRole('button', { name: 'Next' }).click();
  await expect(tab(page, '1/5')).toHaveAttribute('aria-selected', 'true');
  await expect(shown(parts, 'Head', { exact: true }).first()).toBeInViewport({ ratio: 1 });
  await parts.getByRole('button', { name: 'Next' }).dblclick();
  await expect(shown(parts, 'Left Upper arm')).toBeInViewport({ ratio: 1 });
  await expect(tab(page, '3/5')).toHaveAttribute('aria-selected', 'true');
  await expect(reminder(page)).toBeVisible();
});

test('a trainer is offered no reminder under a result, and no praise for a seat that was not measured', async ({
  page,
}) => {
  await signIn(page, erik);
  await openResult(page);
  await expect(shown(page, 'Part by Part')).toBeVisible();
  await expect(reminder(page)).toHaveCount(0);
  await expect(shown(page, /^Congratulations!/)).toBeVisible();

  await openResult(page, analysisIds.unsent, { metrics: unmeasuredRider, deviations: [] });
  await expect(shown(page, 'You: N/A')).toHaveCount(5);
  await expect(shown(page, /^Congratulations!/)).toHaveCount(0);
});
