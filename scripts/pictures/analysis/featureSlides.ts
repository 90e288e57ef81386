import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser, Locator, Page } from '@playwright/test';
import { anna, openScreen, signIn } from '../../../e2e/steps';
import { analysisId, analysisIds } from '../../../server/database/seedIds';

const PHONE_WIDTH = 390;
const SLIDE = { width: 418, height: 456 };
const LEAST_MARGIN = 14;
/** Until fades and folds have ended. */
const MOTION_MILLIS = 1000;

const languages = {
  en: { locale: 'en-GB', headTime: 'Time vs position', exercises: 'Mounted exercises' },
  sv: { locale: 'sv-SE', headTime: 'Tid per position', exercises: 'Uppsuttna övningar' },
};

/** Lays a cut of the screen, from the top of `part` down, in the middle of a slide. */
const mount = async (app: Page, part: Locator, path: string, height?: number) => {
  await part.evaluate((element) => element.scrollIntoView());
  const box = await part.boundingBox();
  if (!box) throw new Error(`Nothing is shown for ${path}`);
  const cut = await app.screenshot({ clip: { ...box, height: height ?? box.height } });
  const slide = await app.context().newPage();
  await slide.setViewportSize(SLIDE);
  const look = `position:absolute;inset:0;margin:auto;border-radius:16px;max-width:${SLIDE.width - 2 * LEAST_MARGIN}px;max-height:${SLIDE.height - 2 * LEAST_MARGIN}px`;
  await slide.setContent(`<img style="${look}" src="data:image/png;base64,${cut.toString('base64')}">`);
  await slide.screenshot({ path, quality: 84 });
  await slide.close();
};

const photographResults = async (app: Page, words: (typeof languages)['en'], fileOf: (name: string) => string) => {
  const around = (part: Locator, steps: number) => part.locator(new Array(steps).fill('..').join('/'));
  await signIn(app, anna);

  await openScreen(app, 'AnalysisResult', { analysisId });
  const pose = around(app.getByRole('tablist').first(), 2);
  await pose.waitFor();
  await app.waitForTimeout(MOTION_MILLIS);
  await mount(app, pose, fileOf('rider-figure'));

  const category = app.getByRole('button', { name: words.exercises }).first();
  await category.click();
  await app.waitForTimeout(MOTION_MILLIS);
  await around(category, 1).getByRole('button').nth(1).click();
  await app.waitForTimeout(MOTION_MILLIS);
  await mount(app, around(category, 2), fileOf('rider-exercises'), 462);

  await openScreen(app, 'AnalysisResult', { analysisId: analysisIds.horse });
  const headTime = around(app.getByRole('heading', { name: words.headTime }), 2);
  await headTime.waitFor();
  await app.waitForTimeout(MOTION_MILLIS);
  await mount(app, headTime, fileOf('horse-head-time'));
  await mount(app, around(app.getByRole('button', { name: / 1 \(/ }), 2), fileOf('horse-exercises'));
};

/** The slides that show results are pictures of the built app itself, with the analyses of the seed. */
export const photographFeatures = async (browser: Browser, baseURL: string, folder: string) => {
  mkdirSync(folder, { recursive: true });
  for (const [language, words] of Object.entries(languages)) {
    const viewport = { width: PHONE_WIDTH, height: 1200 };
    const phone = await browser.newContext({ baseURL, locale: words.locale, viewport, deviceScaleFactor: 2 });
    await photographResults(await phone.newPage(), words, (name) => join(folder, `${name}-${language}.jpg`));
    await phone.close();
  }
};
