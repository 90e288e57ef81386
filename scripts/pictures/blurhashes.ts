import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { encode } from 'blurhash';

const SIZE = 32;

/** Runs in the browser's page. */
const pixelsOf = async ({ svg, size }: { svg: string; size: number }) => {
  const picture = new Image();
  picture.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await picture.decode();
  const context = new OffscreenCanvas(size, size).getContext('2d');
  if (!context) throw new Error('The browser has no canvas.');
  context.drawImage(picture, 0, 0, size, size);
  return [...context.getImageData(0, 0, size, size).data];
};

export const blurhashOf = async (page: Page, svg: string) =>
  encode(Uint8ClampedArray.from(await page.evaluate(pixelsOf, { svg, size: SIZE })), SIZE, SIZE, 4, 3);

/** Of the server's pictures that stand for photos, by their path under `assets`. */
export const blurhashesOf = async (page: Page, assets: string) => {
  const hashes: Record<string, string> = {};
  for (const folder of ['horses', 'people', 'posters', 'scenes'])
    for (const file of readdirSync(join(assets, folder)).sort()) {
      const svg = readFileSync(join(assets, folder, file), 'utf8');
      hashes[`${folder}/${file}`] = await blurhashOf(page, svg);
    }
  return hashes;
};
