import { execFileSync } from 'node:child_process';
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { FRAME_RATE, film } from '../film';
import { ARENA, arenaClips } from './arenaClips';
import { PACE_CLIP, paceClips, REPEATS } from './paceClips';

const formatOf = ({ width, height }: { width: number; height: number }) =>
  ({ field: [width, height], pixels: { width, height } }) as const;

/** The videos of the stand-in's analyses and of their exercise. */
export const filmSeed = async (page: Page, assets: string) => {
  for (const [pace, drawAt] of Object.entries(paceClips)) {
    const once = join(assets, `clips/${pace}-once.mp4`);
    const frames = (PACE_CLIP.seconds * FRAME_RATE) / REPEATS;
    await film(page, once, { ...formatOf(PACE_CLIP), frames, coarseness: 33, drawAt });
    const repeated = ['-stream_loop', `${REPEATS - 1}`, '-i', once, '-c', 'copy', '-movflags', '+faststart'];
    execFileSync('ffmpeg', ['-loglevel', 'error', '-y', ...repeated, join(assets, `clips/${pace}.mp4`)]);
    rmSync(once);
  }
  for (const [index, drawAt] of arenaClips.entries()) {
    const clip = { ...formatOf(ARENA), frames: 5 * FRAME_RATE, coarseness: 32, drawAt };
    await film(page, join(assets, `exercises/level-${index + 1}.mp4`), clip);
  }
};
