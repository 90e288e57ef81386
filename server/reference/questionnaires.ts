import type { Language } from '../database/people/records';
import type { Text } from './texts';

export interface Question {
  id: number;
  type: string;
  wording: Text;
  options: Text[];
}

const question =
  (type: string) =>
  (id: number, en: string, sv: string, ...options: [en: string, sv: string][]): Question => ({
    id,
    type,
    wording: { en, sv },
    options: options.map(([en, sv]) => ({ en, sv })),
  });

const oneOf = question('WithOneLogicalAnswer');
const severalOf = question('WithSeveralLogicalAnswers');
const numeric = question('WithNumericAnswer');
const text = question('WithTextAnswer');
const stars = question('WithRatingAnswer');
const faces = question('WithOverallRatingAnswer');

const company = oneOf(
  1,
  'How did you train?',
  'Hur tränade du?',
  ['On my own', 'På egen hand'],
  ['With a trainer', 'För tränare'],
  ['With friends', 'Med vänner'],
);
const exercises = severalOf(
  2,
  'What did you work on?',
  'Vad tränade ni på?',
  ['Transitions', 'Övergångar'],
  ['Lateral work', 'Sidvärtsrörelser'],
  ['Collection', 'Samling'],
  ['Straightness', 'Rakriktning'],
);
export const gaits = severalOf(3, 'Gaits', 'Gångarter', ['Walk', 'Skritt'], ['Trot', 'Trav'], ['Canter', 'Galopp']);
const fiveGaits = severalOf(
  4,
  'Gaits',
  'Gångarter',
  ['Walk', 'Skritt'],
  ['Trot', 'Trav'],
  ['Tölt', 'Tölt'],
  ['Canter', 'Galopp'],
  ['Flying pace', 'Flygande pass'],
);
const height = numeric(5, 'Highest fence (cm)', 'Högsta hinder (cm)');
const nextTime = text(6, 'To remember next time', 'Att tänka på nästa gång');
const result = text(7, 'Class and result', 'Klass och resultat');
const manners = stars(8, 'Attention', 'Uppmärksamhet');
const findings = text(9, 'Findings and treatment', 'Bedömning och behandling');

const rider = [
  stars(100, 'Seat', 'Sits'),
  stars(101, 'Aids', 'Hjälper'),
  stars(102, 'Balance', 'Balans'),
  stars(103, 'Focus', 'Fokus'),
];
const horse = [
  stars(200, 'Energy', 'Energi'),
  stars(201, 'Suppleness', 'Lösgjordhet'),
  stars(202, 'Rhythm', 'Takt'),
  stars(203, 'Willingness', 'Arbetsvilja'),
];
const overall = [faces(1000, 'How did it go?', 'Hur gick det?')];

const questionnaire = (
  regularQuestions: Question[],
  riderRatingQuestions: Question[] = [],
  horseRatingQuestions: Question[] = [],
  overallRatingQuestions = overall,
) => ({ regularQuestions, riderRatingQuestions, horseRatingQuestions, overallRatingQuestions });

/** By the id of the training type. A rest day and most care visits have none. */
export const questionnaires: Record<number, ReturnType<typeof questionnaire>> = {
  1: questionnaire([company, exercises, nextTime], rider, horse),
  2: questionnaire([company, height, nextTime], rider, horse),
  3: questionnaire([company, height], rider, horse),
  4: questionnaire([gaits], rider, horse),
  5: questionnaire([company, gaits], rider, horse),
  6: questionnaire([result], rider, horse),
  10: questionnaire([gaits], [], horse),
  11: questionnaire([manners, nextTime]),
  12: questionnaire([gaits], [], horse),
  15: questionnaire([company, fiveGaits], rider, horse),
  32: questionnaire([]),
  36: questionnaire([findings], [], [], []),
  52: questionnaire([], rider, horse),
};

/** An option's id tells its question: 21 is the first one of question 2. */
export const optionIdOf = ({ id }: Question, index: number) => id * 10 + index + 1;

const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

export const questionnairesIn = (language: Language) =>
  mapValues(questionnaires, (groups) =>
    mapValues(groups, (questions) =>
      questions.map((asked) => ({
        id: asked.id,
        type: asked.type,
        questionWording: asked.wording[language],
        answerOptions: asked.options.map((option, index) => ({
          optionId: optionIdOf(asked, index),
          answerWording: option[language],
        })),
      })),
    ),
  );
