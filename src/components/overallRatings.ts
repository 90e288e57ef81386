/*
 * Ties each overall rating to its translated label and to a pair of faces. Screens can go through
 * the list to draw the choices, so its order is also the order of display.
 */
import { OverallRating } from '@/core/api';
import type { TextKey } from '@/core/i18n';
import { ColorfulSvg } from './icons';

const { Smiles } = ColorfulSvg;

type Rating = {
  value: OverallRating;
  label: TextKey;
  /**
   * Both faces are components, not elements, so whoever draws a rating picks one of them and sets
   * its props.
   */
  Face: typeof Smiles.SmileOutlined;
  ChosenFace: typeof Smiles.SmileFilled;
};

/** How a training went on the whole, from the worst to the best. */
export const overallRatings: readonly Rating[] = [
  {
    value: OverallRating.BAD,
    label: 'TrainingDiary.TRAINING_RATE.BAD',
    Face: Smiles.SadOutlined,
    ChosenFace: Smiles.SadFilled,
  },
  {
    value: OverallRating.GOOD,
    label: 'TrainingDiary.TRAINING_RATE.GOOD',
    Face: Smiles.StraightOutlined,
    ChosenFace: Smiles.StraightFilled,
  },
  {
    value: OverallRating.EXCELLENT,
    label: 'TrainingDiary.TRAINING_RATE.EXCELLENT',
    Face: Smiles.SmileOutlined,
    ChosenFace: Smiles.SmileFilled,
  },
  {
    value: OverallRating.SUPER,
    label: 'TrainingDiary.TRAINING_RATE.SUPER',
    Face: Smiles.SuperOutlined,
    ChosenFace: Smiles.SuperFilled,
  },
];
