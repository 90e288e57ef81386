/**
 * Draws the kit's picture files anew: `npx tsx scripts/drawPictures.ts`.
 * Their shapes come from the icon family and from the app's own drawings, their colours from the theme.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import { PICTURE_DENSITY } from '../src/platform/picture-file/contract';
import { appIcons, browserIcon } from './pictures/appIcons';
import { flags } from './pictures/flags';
import { drawLoader } from './pictures/loader';
import { profilePictures } from './pictures/profile';
import { type Picture, pictures } from './pictures/table';

const folder = join(__dirname, '../src/components/assets');

const drawPicture = async (page: Page, { file, width, height, svg }: Picture) => {
  await page.setViewportSize({ width, height });
  await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${svg}`);
  await page.screenshot({ path: join(folder, file), omitBackground: true });
};

const draw = async () => {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const page = await browser.newPage({ deviceScaleFactor: PICTURE_DENSITY });
  for (const picture of [...pictures, ...flags, ...profilePictures]) await drawPicture(page, picture);
  writeFileSync(join(folder, 'loader-green.gif'), await drawLoader(page));
  const exactPage = await browser.newPage({ deviceScaleFactor: 1 });
  for (const picture of appIcons) await drawPicture(exactPage, picture);
  writeFileSync(join(__dirname, '../public/icon.svg'), browserIcon);
  await browser.close();
};

draw();
