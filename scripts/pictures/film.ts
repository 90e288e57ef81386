import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from '@playwright/test';

export const FRAME_RATE = 30;

type Format = { field: readonly [width: number, height: number]; pixels: { width: number; height: number } };

export type Still = Format & { content: string };

export type Clip = Format & {
  frames: number;
  /** Higher numbers give smaller files. */
  coarseness: number;
  /** `time` runs from 0 to 1. */
  drawAt: (time: number) => string;
};

export const show = async (page: Page, { field, pixels, content }: Still) => {
  await page.setViewportSize(pixels);
  await page.setContent(
    `<body style="margin:0"><svg style="display:block" viewBox="0 0 ${field.join(' ')}">${content}</svg>`,
  );
};

// A smooth sky falls into bands and blocks when it is packed. So it stands still and has a fine grain, and the one key
// frame is kept nearly as it is; every later frame only says what moved.
const packing = ({ frames, coarseness }: Clip) =>
  [
    '-vf scale=out_color_matrix=bt709,format=yuv420p,noise=c0s=2:c1s=1:c2s=1',
    '-colorspace bt709 -color_primaries bt709 -color_trc iec61966-2-1',
    `-c:v libx264 -threads 2 -preset slow -qp ${coarseness} -g ${frames} -x264-params ipratio=6:scenecut=0:deblock=-2,-2 -movflags +faststart`,
  ].flatMap((options) => options.split(' '));

export const film = async (page: Page, file: string, clip: Clip) => {
  const folder = mkdtempSync(join(tmpdir(), 'frames-'));
  try {
    for (let frame = 0; frame < clip.frames; frame++) {
      await show(page, { ...clip, content: clip.drawAt(frame / clip.frames) });
      await page.screenshot({ path: join(folder, `${frame}.png`) });
    }
    const input = ['-framerate', `${FRAME_RATE}`, '-i', join(folder, '%d.png')];
    execFileSync('ffmpeg', ['-loglevel', 'error', '-y', ...input, ...packing(clip), file]);
  } finally {
    rmSync(folder, { recursive: true });
  }
};
