import { type Static, Type } from '@sinclair/typebox';
import { newEvent } from '../database/diary/events';
import { minute } from '../database/time';

export const ManyEvents = Type.Object({
  horseId: Type.String(),
  count: Type.Integer({ minimum: 1, maximum: 100_000 }),
  from: Type.String({ format: 'date-time' }),
  to: Type.String({ format: 'date-time' }),
});

/** A full diary, to measure with. */
export function manyEvents({ horseId, count, from, to }: Static<typeof ManyEvents>) {
  const step = (Date.parse(to) - Date.parse(from)) / count;
  return Array.from({ length: count }, (_, index) => {
    const start = Math.floor((Date.parse(from) + index * step) / minute) * minute;
    const isLogged = start <= Date.now();
    return newEvent({
      horseId,
      eventType: isLogged ? 'logged' : 'planned',
      start: new Date(start).toISOString(),
      duration: 45,
      trainingType: 1 + (index % 5),
      comment: `Training ${index + 1}`,
      surfaces: isLogged ? [1 + (index % 6)] : [],
      completedQuestionnaire: isLogged
        ? { WithOverallRatingAnswer: [{ questionId: 1000, answeredValue: 1 + (index % 4) }] }
        : {},
    });
  });
}
