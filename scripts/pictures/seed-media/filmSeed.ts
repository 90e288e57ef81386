import { execFileSync } from 'node:child_process';
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { type Clip, FRAME_RATE, film } from '../film';
import { ARENA, arenaClips } from './arenaClips';
import { PACE_CLIP, paceClips, REPEATS } from './paceClips';
import { TOPIC_FORMAT, topicClips } from './topicMedia';

const formatOf = ({ width, height }: { width: number; height: number }) =>
  ({ field: [width, height], pixels: { width, height } }) as const;

/** Films a fifth of the clip and repeats that. */
const filmLoop = async (page: Page, file: string, clip: Omit<Clip, 'frames' | 'coarseness'>) => {
  const once = file.replace(/\.mp4$/, '-once.mp4');
  await film(page, once, { ...clip, frames: (PACE_CLIP.seconds * FRAME_RATE) / REPEATS, coarseness: 33 });
  const repeated = ['-stream_loop', `${REPEATS - 1}`, '-i', once, '-c', 'copy', '-movflags', '+faststart'];
  execFileSync('ffmpeg', ['-loglevel', 'error', '-y', ...repeated, file]);
  rmSync(once);
};

/** The videos of the stand-in's analyses, of their exercise and of its topics. */
export const filmSeed = async (page: Page, assets: string) => {
  for (const [pace, drawAt] of Object.entries(paceClips))
    await filmLoop(page, join(assets, `clips/${pace}.mp4`), { ...formatOf(PACE_CLIP), drawAt });
  for (const [name, drawAt] of Object.entries(topicClips))
    await filmLoop(page, join(assets, `clips/${name}.mp4`), { ...TOPIC_FORMAT, drawAt });
  for (const [index, drawAt] of arenaClips.entries()) {
    const clip = { ...formatOf(ARENA), frames: 5 * FRAME_RATE, coarseness: 32, drawAt };
    await film(page, join(assets, `exercises/level-${index + 1}.mp4`), clip);
  }
};
