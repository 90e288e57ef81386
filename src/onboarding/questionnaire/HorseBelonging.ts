import type { TextKey } from '@/core/i18n';

/** How a rider usually rides. */
export const HorseBelonging = {
  MY_OWN_HORSE: 'MyOwnHorse',
  CO_PARTNER_HORSE: 'CoPartnerHorse',
  RIDING_SCHOOL_HORSE: 'RidingSchoolHorse',
  OTHER: 'Other',
  I_DO_NOT_RIDE_HORSES: 'IDoNotRideHorses',
} as const;
export type HorseBelonging = (typeof HorseBelonging)[keyof typeof HorseBelonging];

type HorseBelongingComment = 'horseBelongingOtherTypeComment' | 'horseBelongingDontRideHorsesTypeComment';

export type HorseBelongingAnswer = {
  value: HorseBelonging;
  label: TextKey;
  /** The field of the text that completes the answer. */
  comment?: HorseBelongingComment;
};

export const horseBelongingAnswers: readonly HorseBelongingAnswer[] = [
  { value: HorseBelonging.MY_OWN_HORSE, label: 'TrainingDiary.ONBOARDING.HORSE_BELONGING.ANSWER_A' },
  { value: HorseBelonging.CO_PARTNER_HORSE, label: 'TrainingDiary.ONBOARDING.HORSE_BELONGING.ANSWER_B' },
  { value: HorseBelonging.RIDING_SCHOOL_HORSE, label: 'TrainingDiary.ONBOARDING.HORSE_BELONGING.ANSWER_C' },
  {
    value: HorseBelonging.OTHER,
    label: 'TrainingDiary.ONBOARDING.HORSE_BELONGING.ANSWER_D',
    comment: 'horseBelongingOtherTypeComment',
  },
  {
    value: HorseBelonging.I_DO_NOT_RIDE_HORSES,
    label: 'TrainingDiary.ONBOARDING.HORSE_BELONGING.ANSWER_E',
    comment: 'horseBelongingDontRideHorsesTypeComment',
  },
];
