import type { Page } from '@playwright/test';
import { anna, button, openScreen, press, signIn } from '../../../e2e/steps';
import { analysisIds } from '../../../server/database/seedIds';
import { openPhone, type Subject, slowDown, timeFrom } from '../subject';

const shows = (text: string) => `document.body.textContent.includes('${text}')`;

/** Over half a second: how often an outline changed, and how many elements of the stride's section React gave new props. */
const watchMovement = (page: Page) =>
  page.evaluate<{ outlines: number; redrawn: number }>(`new Promise((resolve) => {
    const title = [...document.querySelectorAll('[role=heading]')].find((element) => element.textContent === 'Stride time');
    const elements = [...title.parentElement.parentElement.querySelectorAll('*')];
    const propsOf = (element) => element[Object.keys(element).find((key) => key.startsWith('__reactProps'))];
    const before = elements.map(propsOf);
    let outlines = 0;
    new MutationObserver((changes) => { outlines += changes.length; })
      .observe(document.body, { subtree: true, attributeFilter: ['d'] });
    setTimeout(() => resolve({ outlines, redrawn: elements.filter((element, index) => propsOf(element) !== before[index]).length }), 500);
  })`);

export const subject: Subject = async ({ browser, serve }) => {
  const address = await serve();
  const openUntil = async (text: string) => {
    const page = await openPhone(browser, address);
    await signIn(page, anna);
    await slowDown(page);
    const open = async () => {
      await page.keyboard.press('Shift');
      await openScreen(page, 'AnalysisResult', { analysisId: analysisIds.horse });
    };
    return { page, time: await timeFrom(page, 'keydown', open, shows(text)) };
  };

  const opening = await openUntil('Stride time');
  await opening.page.context().close();
  const { page, time: whole } = await openUntil('About your result');
  await press(page, 'Compare');
  const choice = page
    .getByRole('dialog')
    .getByRole('button', { name: /Compare$/ })
    .first();
  await choice.hover();
  const comparing = await timeFrom(page, 'pointerup', () => choice.click(), shows('Side by side'));
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await page.getByRole('tab', { name: 'Overlay' }).hover();
  await page.waitForLoadState('networkidle');

  const inFront = await watchMovement(page);
  if (inFront.outlines === 0) throw new Error('The horses stand still.');
  await page.getByRole('tab', { name: 'Home' }).click();
  await button(page, 'Change').waitFor({ state: 'hidden' });
  const covered = await watchMovement(page);
  await page.context().close();
  return [
    { name: "opening a horse's result, until the screen is filled", value: opening.time, unit: 'ms', aim: 1000 },
    { name: 'the same until its last section is there', value: whole, unit: 'ms' },
    { name: 'showing it with a comparison', value: comparing, unit: 'ms', aim: 1000 },
    { name: 'drawn anew while two horses move', value: inFront.redrawn, unit: 'elements', aim: 0 },
    { name: 'changed while their screen is covered', value: covered.outlines, unit: 'outlines', aim: 0 },
  ];
};
