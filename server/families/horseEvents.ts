/*
 * Stores and serves the events of the training diary, both logged and planned ones. A write goes
 * through create, which checks the horses and lets newEvent build one record for each of them.
 * Reads of a single event go through ownEvent, and lists through eventsOf, after which the route
 * narrows the list and turns it into summaries. Events carry no owner of their own: access is
 * decided by the horse, either through ownHorse or by comparing ownerId. The store is the array in
 * database.records, which deletion replaces, so it has to be read from there each time.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { obtain } from '../database/achievements/obtained';
import type { HorseEvent, QuestionAnswer } from '../database/diary/records';
import { eventSummary, isWithin, trainingTypeIcon } from '../database/diary/views';
import { ownHorse } from '../database/horses/access';
import type { Language } from '../database/people/records';
import { readerOf } from '../http/reader';
import { refuse } from '../http/refusal';
import { languageOf, listOf, originOf, signedIn } from '../http/request';
import { ridingQuestionnaire, surfaces, trainingTypes } from '../reference/horses';
import { named } from '../reference/texts';
import type { Services } from '../services';

const Answer = Type.Object({
  questionId: Type.Integer(),
  answeredValue: Type.Optional(Type.Unknown()),
  answersToOptions: Type.Optional(Type.Array(Type.Object({ optionId: Type.Integer(), answeredValue: Type.Boolean() }))),
});

/**
 * Both horse fields are optional, so a body that names no horse passes this schema and is refused
 * in create. An empty horsesIds is stopped here by minItems.
 */
const EventBody = Type.Object({
  /** The questionnaire of new riders names one horse, the diary a list. */
  horseId: Type.Optional(Type.String()),
  horsesIds: Type.Optional(Type.Array(Type.String(), { minItems: 1 })),
  start: Type.String({ format: 'date-time' }),
  duration: Type.Integer({ minimum: 0 }),
  trainingType: Type.Integer(),
  comment: Type.Optional(Type.String()),
  privateNotes: Type.Optional(Type.String()),
  surfaces: Type.Optional(Type.Array(Type.Integer())),
  packingList: Type.Optional(Type.Unknown()),
  completedQuestionnaire: Type.Optional(Type.Record(Type.String(), Type.Array(Answer))),
  timeUnspecified: Type.Optional(Type.Boolean()),
  reminderSettings: Type.Optional(Type.Unknown()),
  recurrence: Type.Optional(Type.Unknown()),
});

/**
 * A query with h once gives a string, and h=a&h=b gives an array, so the handlers pass the value
 * through listOf before using it.
 */
const Horses = { h: Type.Optional(Type.Union([Type.String(), Type.Array(Type.String())])) };
/**
 * The literal makes allMyHorses=false fail the schema; a caller who wants only the horses named in
 * h leaves it out.
 */
const AllMyHorses = { allMyHorses: Type.Optional(Type.Literal('true')) };

export const horseEvents =
  ({ database, push }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    // Gives the events of the wanted horses, earliest first. When all is true the ids in horseIds
    // are ignored and the account's own horses are taken; otherwise each id has to get past
    // ownHorse, so one refused horse fails the whole request instead of shortening the list.
    const eventsOf = (request: FastifyRequest, horseIds: string[], all: boolean): HorseEvent[] => {
      const account = signedIn(request);
      const { horses, horseEvents: events } = database.records;
      const ids = all
        ? horses.filter(({ ownerId }) => ownerId === account.id).map(({ id }) => id)
        : horseIds.map((id) => ownHorse(database, id, account).id);
      // The filter makes a new array, so sorting it leaves the stored order alone. Comparing text
      // puts the times in order because newEvent writes each start in the same UTC form.
      return events.filter(({ horseId }) => ids.includes(horseId)).sort((a, b) => a.start.localeCompare(b.start));
    };

    // Finds an event by id and returns the stored object itself, not a copy, which the delete
    // route relies on. The result of ownHorse is not used: it is called so that it can refuse an
    // account without rights to the horse.
    const ownEvent = (request: FastifyRequest, eventId: string): HorseEvent => {
      const event = database.records.horseEvents.find(({ id }) => id === eventId);
      if (!event) throw refuse(404, 'EVENT_DOES_NOT_EXIST');
      ownHorse(database, event.horseId, signedIn(request));
      return event;
    };

    // Makes one event for each horse in the body but returns the first alone, so a caller that
    // logs a ride for three horses gets one id back and finds the other two through the calendar.
    // If horsesIds is present, horseId is ignored.
    const create = (request: FastifyRequest, eventType: HorseEvent['eventType'], body: Static<typeof EventBody>) => {
      const account = signedIn(request);
      const horseIds = body.horsesIds ?? listOf(body.horseId);
      // All horses are checked before anything is stored, so a refusal for the second one does not
      // leave an event behind for the first.
      const horses = horseIds.map((id) => ownHorse(database, id, account));
      // The first is undefined only when the list of ids was empty, which makes the test below a
      // test for a missing horse.
      const [first, ...others] = horses.map(({ id }) => newEvent(id, eventType, body));
      if (!first) throw refuse(400, 'HORSE_IS_MISSING');
      database.records.horseEvents.push(first, ...others);
      return first;
    };

    app.get('/trainingDiary/event/creation-parameters', async (request) => {
      const language = languageOf(request);
      const riding = trainingTypes.filter(({ categoryId }) => categoryId === 'riding');
      // Questionnaires are keyed by the id of the training type, and only types in the riding
      // category get one. They all have the same content, so a type without a key has no questions
      // to show.
      return {
        surfaceTypes: named(surfaces, language),
        trainingTypes: named(trainingTypes, language).map((type) => ({
          ...type,
          iconUrl: trainingTypeIcon(type.icon, originOf(request)),
        })),
        questionnaires: Object.fromEntries(riding.map(({ id }) => [id, questionnaireIn(language)])),
      };
    });

    app.post('/trainingDiary/event/logged', { schema: { body: EventBody } }, async (request) => {
      // The event is created before the achievement is looked at, so a refused body earns nothing.
      // A push goes out only when obtain hands back a notice.
      const event = create(request, 'logged', request.body);
      const account = signedIn(request);
      const notice = obtain(database, account, '1_logged_event', originOf(request));
      if (notice) push.sendToUser(account, notice);
      return event;
    });

    app.post('/trainingDiary/event/planned', { schema: { body: EventBody } }, async (request) =>
      create(request, 'planned', request.body),
    );

    const EventId = Type.Object({ eventId: Type.String() });

    // The fixed fields come after the spread, so they would win over fields of the same name in
    // the stored event.
    app.get('/trainingDiary/event/v2/:eventId', { schema: { params: EventId } }, async (request) => ({
      ...ownEvent(request, request.params.eventId),
      attachments: [],
      rideStatistics: null,
      analyses: null,
    }));

    app.delete('/trainingDiary/event/:eventId', { schema: { params: EventId } }, async (request) => {
      const event = ownEvent(request, request.params.eventId);
      const { records } = database;
      // Compares by identity, which works because ownEvent returned the very object in the array.
      // The events made for other horses from the same body stay.
      records.horseEvents = records.horseEvents.filter((stored) => stored !== event);
      return {};
    });

    app.get(
      '/trainingDiary/calendar/:from/:to',
      {
        schema: {
          params: Type.Object({ from: Type.String(), to: Type.String() }),
          querystring: Type.Object({ timeZone: Type.String(), ...Horses, ...AllMyHorses }),
        },
      },
      async (request) => {
        const { from, to } = request.params;
        const { timeZone, h, allMyHorses } = request.query;
        const events = eventsOf(request, listOf(h), allMyHorses === 'true')
          .filter((event) => isWithin(event, from, to, timeZone))
          .map((event) => eventSummary(database, event, readerOf(request)));
        return { events, analyses: [] };
      },
    );

    app.get(
      '/trainingDiary/event/nearest-scheduled-reminders',
      { schema: { querystring: Type.Object({ ...Horses, ...AllMyHorses }) } },
      async (request) => {
        const now = new Date().toISOString();
        // An event without reminder settings holds null and drops out here. Start and now are both
        // UTC strings from toISOString, so comparing them as text compares the times; an event
        // that starts at this very moment is no longer included.
        const planned = eventsOf(request, listOf(request.query.h), request.query.allMyHorses === 'true').filter(
          ({ eventType, reminderSettings, start }) => eventType === 'planned' && reminderSettings && start > now,
        );
        return { scheduledReminders: planned.map((event) => eventSummary(database, event, readerOf(request))) };
      },
    );
  };

/**
 * Fills each field the body left out, so readers of a stored event meet an empty text, an empty
 * list or null, but not undefined. The start is turned into UTC: 10:00 at +02:00 is stored as
 * 08:00 with a Z. Events made from one body refer to the same surfaces, packing list and settings
 * objects, so replace these on an event instead of changing them in place.
 */
function newEvent(horseId: string, eventType: HorseEvent['eventType'], body: Static<typeof EventBody>): HorseEvent {
  return {
    id: randomUUID(),
    horseId,
    eventType,
    start: new Date(body.start).toISOString(),
    timeUnspecified: body.timeUnspecified ?? false,
    duration: body.duration,
    trainingType: body.trainingType,
    comment: body.comment ?? '',
    privateNotes: body.privateNotes ?? '',
    surfaces: body.surfaces ?? [],
    packingList: body.packingList ?? null,
    recurrence: body.recurrence ?? null,
    reminderSettings: body.reminderSettings ?? null,
    completedQuestionnaire: withCapitals(body.completedQuestionnaire ?? {}),
  };
}

/** The questionnaire of new riders begins its keys with a small letter. */
function withCapitals(answers: Record<string, QuestionAnswer[]>): Record<string, QuestionAnswer[]> {
  // The key regularQuestions becomes RegularQuestions, and a key that already has its capital
  // stays as it is. If a body holds both spellings, the later one wins.
  return Object.fromEntries(
    Object.entries(answers).map(([type, list]) => [`${type.charAt(0).toUpperCase()}${type.slice(1)}`, list]),
  );
}

/**
 * Builds new questions in one language and leaves the shared ridingQuestionnaire untouched, since
 * other requests read it in other languages. Only the regular questions have answer options, whose
 * wording has to be picked separately.
 */
function questionnaireIn(language: Language) {
  const { regularQuestions, riderRatingQuestions, horseRatingQuestions, overallRatingQuestions } = ridingQuestionnaire;
  // The type parameter keeps the other fields of each kind of question, so answerOptions is still
  // known to the compiler after the wording has been replaced.
  const worded = <Question extends { questionWording: Record<Language, string> }>(questions: Question[]) =>
    questions.map((question) => ({ ...question, questionWording: question.questionWording[language] }));
  return {
    regularQuestions: worded(regularQuestions).map((question) => ({
      ...question,
      answerOptions: question.answerOptions.map(({ optionId, answerWording }) => ({
        optionId,
        answerWording: answerWording[language],
      })),
    })),
    riderRatingQuestions: worded(riderRatingQuestions),
    horseRatingQuestions: worded(horseRatingQuestions),
    overallRatingQuestions: worded(overallRatingQuestions),
  };
}
