import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { blurhashOf } from '../blurhashes';
import { type Clip, film, type Still, show } from '../film';
import { svgFile } from '../markup';
import { onboardingClips, toolClips } from './toolClips';
import { featurePictures, toolPictures } from './toolPictures';

const photograph = async (page: Page, path: string, still: Still) => {
  await show(page, still);
  await page.screenshot({ path, ...(path.endsWith('.jpg') && { quality: 84 }) });
};

/** What the ride analysis takes from the asset server. Gives the blurhashes that the app carries. */
export const drawAnalysisMedia = async (page: Page, assets: string, withClips: boolean) => {
  for (const [file, still] of Object.entries({ ...toolPictures, ...featurePictures }))
    await photograph(page, join(assets, file), still);
  if (withClips)
    for (const [file, clip] of Object.entries({ ...toolClips, ...onboardingClips }))
      await film(page, join(assets, file), clip);

  const hashes: Record<string, string> = {};
  for (const [file, medium] of Object.entries<Clip | Still>({ ...toolClips, ...toolPictures })) {
    const content = 'content' in medium ? medium.content : medium.drawAt(0);
    hashes[file] = await blurhashOf(page, svgFile(file, ...medium.field, content));
  }
  return hashes;
};
