import { trainingTypes } from '../../reference/horses';
import { eventAnalysis } from '../analyses/views';
import type { Database } from '../database';
import { allowedActions, type HorseRight } from '../horses/access';
import { rideStatistics } from '../rides/views';
import type { Reader } from '../views';
import type { HorseEvent } from './records';

const competition = 6;
const aiAnalytics = 52;
const bestRating = 4;

export const trainingTypeIcon = (icon: string, origin: string) => `${origin}/pictures/icons/${icon}.svg`;

/** As the app writes a start: it sends as changed whatever reads otherwise. */
const withoutMilliseconds = (start: string) => `${start.slice(0, 19)}Z`;

/** Mean of the overall ratings, 1 to 4; null for an event that nobody rated. */
function averageRating({ completedQuestionnaire }: HorseEvent): number | null {
  const ratings = (completedQuestionnaire.WithOverallRatingAnswer ?? [])
    .map(({ answeredValue }) => Number(answeredValue))
    .filter((rating) => rating > 0);
  return ratings.length === 0 ? null : Math.round(ratings.reduce((sum, rating) => sum + rating, 0) / ratings.length);
}

const horseOf = (database: Database, { horseId }: HorseEvent) =>
  database.records.horses.find(({ id }) => id === horseId);

function may(database: Database, event: HorseEvent, { account }: Reader, right: HorseRight): boolean {
  const horse = horseOf(database, event);
  return horse !== undefined && allowedActions(database, horse, account)[right];
}

function attachmentsOf(database: Database, event: HorseEvent, reader: Reader) {
  const all = database.records.eventAttachments.filter(({ eventId, uploaded }) => uploaded && eventId === event.id);
  return all.length > 0 && may(database, event, reader, 'readEventsAttachments') ? all : [];
}

/** An event as the calendar lists it. */
export function eventSummary(database: Database, event: HorseEvent, reader: Reader) {
  const trainingType = trainingTypes.find(({ id }) => id === event.trainingType);
  const rating = averageRating(event);
  return {
    id: event.id,
    horseId: event.horseId,
    horseName: horseOf(database, event)?.name || horseOf(database, event)?.longName || '',
    eventType: event.eventType,
    start: withoutMilliseconds(event.start),
    timeUnspecified: event.timeUnspecified,
    duration: event.duration,
    comment: event.comment,
    trainingType: event.trainingType,
    trainingTypeName: trainingType?.name[reader.language] ?? '',
    trainingTypeIconUrl: trainingTypeIcon(trainingType?.icon ?? 'other', reader.origin),
    isAnalytics: event.trainingType === aiAnalytics,
    analysesCount: 0,
    isSpecialActivity: rating === bestRating || event.trainingType === competition,
    isRatedActivity: rating !== null,
    averageRating: rating,
    hasAttachments: attachmentsOf(database, event, reader).length > 0,
    weatherIconUrl: event.weather ? `${reader.origin}/pictures/weather/${event.weather}.json` : '',
  };
}

/** The whole event, without what the reader has no right to. */
export function eventRecord(database: Database, event: HorseEvent, reader: Reader) {
  const { seriesId: _seriesId, weather: _weather, ...fields } = event;
  const analyses = database.records.rideAnalyses.filter(({ eventId }) => eventId === event.id);
  return {
    ...fields,
    start: withoutMilliseconds(event.start),
    privateNotes: may(database, event, reader, 'privateNotes') ? event.privateNotes : '',
    attachments: attachmentsOf(database, event, reader).map(({ id, fileName, filePath, fileSize, contentType }) => ({
      id,
      fileName,
      fileUrl: `${reader.origin}${filePath}`,
      fileSize,
      contentType,
    })),
    rideStatistics: rideStatistics(database, event.id),
    // Never an empty list: the app takes an event with a list for one that gathers analyses.
    analyses: analyses.length > 0 ? analyses.map((analysis) => eventAnalysis(analysis, reader)) : null,
  };
}
