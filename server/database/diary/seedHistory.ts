import { gaits, optionIdOf, type Question, questionnaires } from '../../reference/questionnaires';
import { addDays, localTimeOf, momentOf, weekdayOf } from '../localTime';
import { horseIds, rideEventId } from '../seedIds';
import { minute } from '../time';
import { newEvent } from './events';
import type { HorseEvent, QuestionAnswer } from './records';

export const homeZone = 'Europe/Stockholm';
const daysBack = 150;
const rideDaysAgo = 3;

const training = (trainingType: number, duration: number, surfaces: number[][], comments: string[]) => ({
  trainingType,
  duration,
  surfaces,
  comments,
});
type Training = ReturnType<typeof training>;

const dressage = training(
  1,
  45,
  [[2], [2], [1]],
  [
    'Transitions and circles',
    'Shoulder-in on both reins',
    'Counter canter is getting steadier',
    'Long and low',
    'Rode through the whole test',
  ],
);
const hack = training(
  4,
  75,
  [[5, 4], [5], [3, 4], [4, 6]],
  ['Round the lake', 'Hill work on the gravel road', 'A canter over the fields', 'Met a tractor, no drama'],
);
const jumping = training(
  2,
  60,
  [[1], [2], [3]],
  ['Gridwork', 'A small course', 'Related distances', 'First time over the water tray'],
);
const poles = training(5, 40, [[2], [1]], ['Trot poles on a circle', 'Raised poles', 'Counting strides']);
const lungeing = training(10, 30, [[1]], ['Relaxed on both reins', 'Fresh after a day off', '']);
const groundwork = training(11, 30, [[1], [3]], ['Loading practice', 'Backing up and yielding']);

/** From Monday to Sunday, and the hour at which the horse is ridden on a weekday. */
const weeks: Record<keyof typeof horseIds, { days: (Training | null)[]; hour: number }> = {
  saga: { days: [lungeing, dressage, null, dressage, null, hack, poles], hour: 17 },
  bella: { days: [null, null, jumping, null, groundwork, jumping, hack], hour: 18 },
  max: { days: [dressage, null, hack, null, jumping, null, null], hour: 15 },
};

/** Looks like chance and is the same in every seed: from 0 up to 1. */
const chance = (...seeds: number[]) => Math.abs(Math.sin(seeds.reduce((sum, seed) => sum * 31 + seed, 7)) * 1e4) % 1;

const oneOf = <Choice>(choices: readonly Choice[], luck: number) => choices[Math.floor(luck * choices.length)];

/** `form`, from 0 to 1, is how well the day went. */
function answerTo(question: Question, form: number, luck: number): Omit<QuestionAnswer, 'questionId'> | null {
  if (question.type === 'WithOverallRatingAnswer') return { answeredValue: oneOf([1, 2, 2, 2, 3, 3, 3, 3, 4], form) };
  if (question.type === 'WithRatingAnswer') return { answeredValue: Math.round(2 + form * 2 + luck) };
  if (question.type === 'WithNumericAnswer') return { answeredValue: String(70 + 10 * Math.round(form * 3)) };
  if (question.options.length === 0) return null;
  const optionId = optionIdOf(question, Math.floor(luck * question.options.length));
  return { answersToOptions: [{ optionId, answeredValue: true }] };
}

function answersAbout(trainingType: number, form: number) {
  const answers: HorseEvent['completedQuestionnaire'] = {};
  for (const question of Object.values(questionnaires[trainingType] ?? {}).flat()) {
    const answer = answerTo(question, form, chance(form, question.id));
    if (answer) answers[question.type] = [...(answers[question.type] ?? []), { questionId: question.id, ...answer }];
  }
  return answers;
}

const everyOptionOf = (question: Question) => ({
  questionId: question.id,
  answersToOptions: question.options.map((_, index) => ({
    optionId: optionIdOf(question, index),
    answeredValue: true,
  })),
});

function trainingsOf(horse: keyof typeof horseIds, today: string): HorseEvent[] {
  const { days, hour } = weeks[horse];
  return Array.from({ length: daysBack + 1 }, (_, daysAgo) => {
    const day = addDays(today, -daysAgo);
    const luck = (subject: number) => chance(hour, daysAgo, subject);
    const usual = days[weekdayOf(day)];
    const isSkipped = daysAgo > 7 && luck(1) < 0.12;
    if (!usual || isSkipped || (horse === 'saga' && daysAgo === rideDaysAgo)) return [];
    // They get better as the months pass.
    const form = 0.65 * luck(2) + 0.34 * (1 - daysAgo / daysBack);
    const minutes = (weekdayOf(day) < 5 ? hour * 60 : (hour - 12) * 120) + (luck(3) < 0.5 ? 0 : 30);
    return newEvent({
      id: `seeded-${horse}-${daysAgo}`,
      horseId: horseIds[horse],
      eventType: 'logged',
      start: momentOf({ day, minutes }, homeZone),
      duration: usual.duration + (oneOf([0, 0, 15], luck(4)) ?? 0),
      trainingType: usual.trainingType,
      comment: oneOf(usual.comments, luck(5)) ?? '',
      privateNotes: form < 0.25 ? 'I was tired and too strong with my hands.' : '',
      surfaces: oneOf(usual.surfaces, luck(6)) ?? [],
      completedQuestionnaire: luck(7) < 0.1 ? {} : answersAbout(usual.trainingType, form),
      weather: usual === hack ? oneOf(['sun', 'cloud', 'rain'] as const, chance(daysAgo)) : undefined,
    });
  }).flat();
}

/** What the three horses have done in the last five months, up to this minute. */
export function seedHistory(now: number): HorseEvent[] {
  const today = localTimeOf(now, homeZone).day;
  const once = (
    horseId: string,
    daysAgo: number,
    trainingType: number,
    comment: string,
    more: Partial<HorseEvent> = {},
  ) =>
    newEvent({
      horseId,
      eventType: 'logged',
      start: momentOf({ day: addDays(today, -daysAgo), minutes: 8 * 60 }, homeZone),
      duration: 45,
      trainingType,
      comment,
      ...more,
    });
  const { saga, bella, max } = horseIds;
  return [
    ...trainingsOf('saga', today),
    ...trainingsOf('bella', today),
    ...trainingsOf('max', today),
    once(saga, rideDaysAgo, 4, 'A long ride in the woods', {
      id: rideEventId,
      start: momentOf({ day: addDays(today, -rideDaysAgo), minutes: 13 * 60 }, homeZone),
      surfaces: [5, 4],
      completedQuestionnaire: { ...answersAbout(4, 0.8), [gaits.type]: [everyOptionOf(gaits)] },
      weather: 'sun',
    }),
    ...[33, 82, 131].map((daysAgo) => once(saga, daysAgo, 34, 'New shoes all round')),
    ...[40, 96].map((daysAgo) => once(bella, daysAgo, 34, 'Trim')),
    once(saga, 110, 42, 'Yearly check, a few sharp edges'),
    once(bella, 61, 36, 'A small cut on the left hind'),
    once(max, 25, 35, 'Influenza and tetanus'),
    once(bella, 19, 6, 'Clear round in the 90 cm!', {
      duration: 120,
      surfaces: [2],
      completedQuestionnaire: answersAbout(6, 0.95),
    }),
  ].filter(({ start, duration }) => Date.parse(start) + duration * minute <= now);
}
