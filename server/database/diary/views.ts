import { trainingTypes } from '../../reference/horses';
import type { Database } from '../database';
import type { Reader } from '../views';
import type { HorseEvent } from './records';

export const trainingTypeIcon = (icon: string, origin: string) => `${origin}/pictures/icons/${icon}.svg`;

/** Mean of the overall ratings, 1 to 4; null for an event that nobody rated. */
function averageRating({ completedQuestionnaire }: HorseEvent): number | null {
  const ratings = (completedQuestionnaire.WithOverallRatingAnswer ?? [])
    .map(({ answeredValue }) => Number(answeredValue))
    .filter((rating) => rating > 0);
  return ratings.length === 0 ? null : Math.round(ratings.reduce((sum, rating) => sum + rating, 0) / ratings.length);
}

/** An event as the calendar lists it. */
export function eventSummary(database: Database, event: HorseEvent, { language, origin }: Reader) {
  const trainingType = trainingTypes.find(({ id }) => id === event.trainingType);
  const rating = averageRating(event);
  return {
    id: event.id,
    horseId: event.horseId,
    horseName: database.records.horses.find(({ id }) => id === event.horseId)?.name ?? '',
    eventType: event.eventType,
    start: event.start,
    timeUnspecified: event.timeUnspecified,
    duration: event.duration,
    comment: event.comment,
    trainingType: event.trainingType,
    trainingTypeName: trainingType?.name[language] ?? '',
    trainingTypeIconUrl: trainingTypeIcon(trainingType?.icon ?? 'other', origin),
    isAnalytics: false,
    analysesCount: 0,
    isSpecialActivity: false,
    isRatedActivity: rating !== null,
    averageRating: rating,
    hasAttachments: false,
    weatherIconUrl: '',
  };
}

/** Whether an event lies in a period given by days ("YYYY-MM-DD") in a time zone, or by moments. */
export function isWithin({ start }: HorseEvent, from: string, to: string, timeZone: string): boolean {
  if (from.includes('T')) return Date.parse(start) >= Date.parse(from) && Date.parse(start) <= Date.parse(to);
  const day = new Intl.DateTimeFormat('sv-SE', { timeZone }).format(new Date(start));
  return day >= from && day <= to;
}
