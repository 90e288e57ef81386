import type { TextKey } from '@/core/i18n';
import type { QuestionaryField, QuestionaryValues } from './questionaryValues';

export const QuestionarySlideName = {
  WELCOME: 'WELCOME',
  HORSE_BELONGING: 'HORSE_BELONGING',
  HORSE_NAME: 'HORSE_NAME',
  HORSE_DISCIPLINE: 'HORSE_DISCIPLINE',
  LAST_ACTIVITY_DATE: 'LAST_ACTIVITY_DATE',
  LAST_ACTIVITY_RATING: 'LAST_ACTIVIVTY_RATING',
  CONGRATULATIONS: 'CONGRATULATIONS',
} as const;
export type QuestionarySlideName = (typeof QuestionarySlideName)[keyof typeof QuestionarySlideName];

type QuestionarySlide = {
  name: QuestionarySlideName;
  /** Begins the names of the slide's usage events. */
  event: string;
  /** What has to be right before the next slide, in the order in which it is asked for. */
  fields: readonly QuestionaryField[];
  skipText?: TextKey;
  /** What the usage event of the forward button tells. */
  describe?: (values: QuestionaryValues) => object;
};

export const questionarySlides: readonly QuestionarySlide[] = [
  { name: QuestionarySlideName.WELCOME, event: 'welcome', fields: [] },
  {
    name: QuestionarySlideName.HORSE_BELONGING,
    event: 'horse_belonging',
    fields: ['horseBelonging', 'horseBelongingOtherTypeComment', 'horseBelongingDontRideHorsesTypeComment'],
    skipText: 'TrainingDiary.ONBOARDING.SKIP_HORSE_ADDING_LABEL',
    describe: ({ horseBelonging }) => ({ option: horseBelonging }),
  },
  {
    name: QuestionarySlideName.HORSE_NAME,
    event: 'horse_name',
    fields: ['name'],
    skipText: 'TrainingDiary.ONBOARDING.SKIP_HORSE_ADDING_LABEL',
  },
  {
    name: QuestionarySlideName.HORSE_DISCIPLINE,
    event: 'discipline',
    fields: ['disciplineId'],
    skipText: 'TrainingDiary.ONBOARDING.SKIP_HORSE_EVENT_ADDING_LABEL',
    describe: ({ disciplineId }) => ({ disciplineId }),
  },
  {
    name: QuestionarySlideName.LAST_ACTIVITY_DATE,
    event: 'last_activity_date',
    fields: ['lastActivityDate'],
    skipText: 'TrainingDiary.ONBOARDING.SKIP_HORSE_EVENT_ADDING_LABEL',
  },
  {
    name: QuestionarySlideName.LAST_ACTIVITY_RATING,
    event: 'last_activity_rating',
    fields: [],
    skipText: 'TrainingDiary.ONBOARDING.SKIP_HORSE_EVENT_ADDING_LABEL',
    describe: ({ lastActivityRating }) => ({ rating: lastActivityRating }),
  },
  { name: QuestionarySlideName.CONGRATULATIONS, event: 'congratulations', fields: [] },
];

export const slidesWithoutDiscipline = questionarySlides.filter(
  ({ name }) => name !== QuestionarySlideName.HORSE_DISCIPLINE,
);
