import type { Page } from '@playwright/test';
import { press } from './steps';

/** From the feed of somebody who has analysed a ride before, to the list of analyses. */
export const uploadTrot = async (page: Page, file: string) => {
  await page.getByRole('group', { name: 'Korvane Analytics' }).getByRole('button', { name: 'Analyse Now!' }).click();
  await press(page, 'Upload video');
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Trot');
  await (await chooser).setFiles(file);
  await press(page, 'Not now');
};
