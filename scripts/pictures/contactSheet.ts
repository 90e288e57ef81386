import { readdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Page } from '@playwright/test';
import { coats } from '../../src/core/horse-figure/coats';
import type { Gait } from '../../src/core/horse-figure/horseFigure';
import { drawnHorse } from './markup';

const MOMENTS = 8;

const strip = (gait: Gait) =>
  Array.from({ length: MOMENTS }, (_, moment) => {
    const isJump = gait === 'jump';
    const phase = moment / (isJump ? MOMENTS - 1 : MOMENTS);
    const horse = drawnHorse({ gait, phase, seat: isJump ? 'jumping' : 'upright' }, coats.bay);
    return `<svg width="188" viewBox="-115 -200 230 204"><path d="M-115 0h230" stroke="#888"/>${horse}</svg>`;
  }).join('');

/** Everything that was drawn on one page, large and at the size the app shows it, and every gait moment by moment. */
export const drawContactSheet = async (page: Page, root: string, folder: string, kitIcons: string[]) => {
  const pictures = (from: string, heights: number[], style = '') =>
    readdirSync(join(root, from))
      .filter((file) => /\.(svg|png|jpg)$/.test(file))
      .flatMap((file) =>
        heights.map(
          (height) => `<img src="${pathToFileURL(join(root, from, file))}" height="${height}" style="${style}">`,
        ),
      )
      .join('');
  const icons = kitIcons.flatMap((path) =>
    [132, 24].map((size) => `<svg width="${size}" viewBox="0 0 24 24"><path d="${path}" fill="#21605a"/></svg>`),
  );
  const rows = [
    pictures('server/assets/scenes', [312]),
    pictures('server/assets/horses', [240, 42], 'border-radius:50%') + pictures('server/assets/badges', [104, 50]),
    icons.join('') + pictures('src/landing/assets', [260]) + pictures('src/profile/assets', [100]),
    pictures('server/assets/icons', [120, 24]),
    pictures('src/components/assets', [72]),
    ...(['walk', 'trot', 'canter', 'tolt', 'jump'] as const).map(strip),
  ];
  const sheet = join(folder, 'contact-sheet.html');
  writeFileSync(
    sheet,
    `<style>body{margin:8px;background:#f4f1ea}div{display:flex;flex-wrap:wrap;gap:8px;align-items:end;margin-bottom:10px}</style><div>${rows.join('</div><div>')}</div>`,
  );
  await page.setViewportSize({ width: 1600, height: 900 });
  await page.goto(pathToFileURL(sheet).href);
  await page.screenshot({ path: join(folder, 'contact-sheet.png'), fullPage: true });
};
