import { scoreColors } from '../../progressLook';

export const getScoreColor = (score: number) =>
  [scoreColors.bad, scoreColors.ok][Math.floor(3 * score)] ?? scoreColors.good;

/** From the first score to the last in whole percentage points; halves go away from zero. */
export const getGain = (scores: readonly number[]) => {
  const gain = 100 * ((scores.at(-1) ?? 0) - (scores[0] ?? 0));
  return Math.sign(gain) * Math.round(Math.abs(gain)) || 0;
};
