import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser } from '@playwright/test';
import { anna, erik, openDiary, openScreen, shown, signIn } from '../../e2e/steps';
import { analysisId } from '../../server/database/seedIds';

const PHONE = { viewport: { width: 390, height: 844 }, locale: 'en-GB', timezoneId: 'Europe/Stockholm' };
/** Until the pictures have come and the fades have ended. */
const MOTION_MILLIS = 4000;

/** The row of screens at the top of the README. */
export const photographForReadme = async (browser: Browser, baseURL: string, folder: string) => {
  mkdirSync(folder, { recursive: true });
  const phoneOf = async (account: typeof anna | typeof erik) => {
    const app = await browser.newPage({ ...PHONE, baseURL });
    await signIn(app, account);
    const photograph = async (name: string) => {
      await app.waitForTimeout(MOTION_MILLIS);
      await app.screenshot({ path: join(folder, `${name}.jpg`), quality: 85 });
    };
    return { app, photograph };
  };

  const rider = await phoneOf(anna);
  await rider.photograph('feed');
  await openDiary(rider.app);
  await rider.photograph('diary');
  await rider.app.getByRole('tab', { name: 'Search trainer' }).click();
  await shown(rider.app, 'Erik Lundgren', { exact: true }).last().click();
  await rider.photograph('trainer');
  await openScreen(rider.app, 'AnalysisResult', { analysisId });
  await rider.photograph('analysis');
  await rider.app.close();

  const trainer = await phoneOf(erik);
  await trainer.app.getByRole('tab', { name: 'Kesmora' }).click();
  await trainer.photograph('dashboard');
  await trainer.app.close();
};
