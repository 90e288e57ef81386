import { surfaces, trainingTypes } from '../../reference/horses';
import { optionIdOf, type Question, questionnaires } from '../../reference/questionnaires';
import type { Language } from '../people/records';
import { byStart } from './events';
import type { HorseEvent, QuestionAnswer } from './records';

const groupings = {
  type: { groups: trainingTypes, idsOf: (event: HorseEvent) => [event.trainingType] },
  surface: { groups: surfaces, idsOf: (event: HorseEvent) => event.surfaces },
};
export type Grouping = keyof typeof groupings;

export const eventsOfGroup = (events: HorseEvent[], grouping: Grouping, id: number) =>
  events.filter((event) => groupings[grouping].idsOf(event).includes(id));

const otherThan = (grouping: Grouping): Grouping => (grouping === 'type' ? 'surface' : 'type');

type Given = { question: Question; answer: QuestionAnswer; eventDate: string };

/** Only answers to what the event's training type asks: its type may have been changed since. */
function answersIn(event: HorseEvent, section: keyof (typeof questionnaires)[number]): Given[] {
  return (questionnaires[event.trainingType]?.[section] ?? []).flatMap((question) => {
    const answer = event.completedQuestionnaire[question.type]?.find(({ questionId }) => questionId === question.id);
    return answer ? [{ question, answer, eventDate: event.start }] : [];
  });
}

/** A numeric answer is the text that was typed, on a Swedish keyboard with a comma. */
const datedValues = (given: Given[]) =>
  given
    .map(({ answer, eventDate }) => ({
      answeredValue: Number.parseFloat(String(answer.answeredValue).replace(',', '.')),
      eventDate,
    }))
    .filter(({ answeredValue }) => Number.isFinite(answeredValue));

const datedRatings = (given: Given[]) => datedValues(given).filter(({ answeredValue }) => answeredValue > 0);

function ratingTotals(given: Given[]) {
  const ratings = datedRatings(given);
  if (ratings.length === 0) return null;
  const total = (stars: number) => ratings.filter(({ answeredValue }) => answeredValue === stars).length;
  return {
    awfulRatingsTotal: total(1),
    badRatingsTotal: total(2),
    satisfactoryRatingsTotal: total(3),
    goodRatingsTotal: total(4),
    excellentRatingsTotal: total(5),
  };
}

function optionCounts(given: Given[], language: Language) {
  const timesChosen = new Map<number, number>();
  const asked = new Set<Question>();
  for (const { question, answer } of given) {
    for (const { optionId } of answer.answersToOptions?.filter(({ answeredValue }) => answeredValue) ?? []) {
      timesChosen.set(optionId, (timesChosen.get(optionId) ?? 0) + 1);
      asked.add(question);
    }
  }
  return [...asked]
    .sort((one, other) => one.id - other.id)
    .map((question) => ({
      id: question.id,
      questionWording: question.wording[language],
      answers: question.options.map((option, index) => ({
        answerWording: option[language],
        numberOfAnswersGiven: timesChosen.get(optionIdOf(question, index)) ?? 0,
      })),
    }));
}

/** The largest first. An event on two surfaces counts for both. */
export const countedGroups = (events: HorseEvent[], grouping: Grouping, language: Language) =>
  groupings[grouping].groups
    .map(({ id, name }) => ({ id, name: name[language], count: eventsOfGroup(events, grouping, id).length }))
    .filter(({ count }) => count > 0)
    .sort((one, other) => other.count - one.count);

/** Of the events of one group. */
export function groupDetails(events: HorseEvent[], grouping: Grouping, language: Language) {
  const inTime = [...events].sort(byStart);
  const given = (section: Parameters<typeof answersIn>[1]) => inTime.flatMap((event) => answersIn(event, section));
  const regular = given('regularQuestions');
  const ofType = (type: string) => regular.filter(({ question }) => question.type === type);
  return {
    groups: countedGroups(events, otherThan(grouping), language),
    logicalQuestionStats: optionCounts(regular, language),
    numericQuestionStats: datedValues(ofType('WithNumericAnswer')),
    ratingQuestionStats: datedRatings(ofType('WithRatingAnswer')),
    riderRatingQuestionStats: ratingTotals(given('riderRatingQuestions')),
    horseRatingQuestionStats: ratingTotals(given('horseRatingQuestions')),
    overallRatingQuestionStats: datedRatings(given('overallRatingQuestions')),
  };
}

/** Looks no further than the first event that has something to tell. */
export const hasDetails = (events: HorseEvent[], grouping: Grouping) =>
  events.some((event) => Object.values(groupDetails([event], grouping, 'en')).some(isFilled));

const isFilled = (part: object | null) => (Array.isArray(part) ? part.length > 0 : part !== null);
