/*
 * Serves the routes that list, add, change and remove horses, and the reference lists for creating
 * one. Listed horses go from the records through horseView, which gets the reader as well. Adding
 * and changing both end in change, and both delete routes end in remove, so the rules on
 * favourites and ownership sit in those two closures. They write straight to database.records,
 * where remove puts new arrays in place of the old ones, so read an array afresh instead of
 * keeping it between requests.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import { removeEvents } from '../database/diary/events';
import { horseFor, horsesOf, shareOf } from '../database/horses/access';
import { emptyHorse } from '../database/horses/emptyHorse';
import type { Horse } from '../database/horses/records';
import { horseView } from '../database/horses/views';
import { hasTurnedTo } from '../database/people/hasTurnedTo';
import type { Account, Language } from '../database/people/records';
import { readerOf } from '../http/reader';
import { anonymous, languageOf, listOf, signedIn } from '../http/request';
import { breeds, colours, disciplines, trainingTypeByDiscipline } from '../reference/horses';
import { named } from '../reference/texts';
import type { Services } from '../services';

const Text = Type.Union([Type.String(), Type.Null()]);
const Id = Type.Union([Type.Integer(), Type.Null()]);

/**
 * Every field may be left out, which leaves it as it was, while null clears those that allow it.
 * As no further keys are accepted, a body cannot reach id or ownerId through the Object.assign in
 * change.
 */
const HorseFields = Type.Partial(
  Type.Object({
    name: Type.String({ minLength: 1 }),
    longName: Text,
    breedId: Id,
    birthDate: Text,
    height: Text,
    weight: Text,
    disciplineId: Id,
    colourId: Id,
    gender: Id,
    isFavourite: Type.Boolean(),
    temperature: Text,
    heartRate: Text,
    additionalInformation: Text,
  }),
  { additionalProperties: false },
);

/**
 * Comparing in the reader's language matters: Swedish puts ö after z, English sorts it with o.
 */
const sortedByName = <Item extends { name: Record<Language, string> }>(items: Item[], language: Language) =>
  named(items, language).sort((one, other) => one.name.localeCompare(other.name, language));

export const horses =
  ({ database, files }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const ownedBy = (ownerId: string) => database.records.horses.filter((horse) => horse.ownerId === ownerId);

    /** All or nothing. The owner removes the horse, anybody else only their own access. */
    const remove = (horseIds: string[], account: Account) => {
      const { records } = database;
      // All lookups run before the first write, so one that throws leaves the records untouched.
      const found = horseIds.map((id) => horseFor(database, id, account));
      // Say the account removes h1, its own, and h2, shared with it. Then gone is [h1]: the horse,
      // its feeds, its events and everybody's shares of it go. Of h2 only this account's share
      // goes. An id given twice changes nothing.
      const gone = found.filter(({ ownerId }) => ownerId === account.id).map(({ id }) => id);
      const stays = ({ horseId }: { horseId: string }) => !gone.includes(horseId);
      records.horses = records.horses.filter(({ id }) => !gone.includes(id));
      records.dailyFeeds = records.dailyFeeds.filter(stays);
      // Links and invitations stay, to tell whoever follows one that the horse is gone.
      records.horseShares = records.horseShares
        .filter(stays)
        .filter(({ horseId, userId }) => userId !== account.id || !horseIds.includes(horseId));
      // Returned so that the routes can await it before they answer.
      return removeEvents(
        { database, files },
        records.horseEvents.filter((event) => !stays(event)),
      );
    };

    /** A person has one favourite at most, among their own horses and those shared with them. */
    const change = (horse: Horse, { isFavourite, ...fields }: Static<typeof HorseFields>, account: Account) => {
      // Left-out fields are absent from the object, so they overwrite nothing. The birth date is
      // worked out apart: left out, it keeps the horse's value, and an empty text becomes null.
      Object.assign(horse, fields, { birthDate: (fields.birthDate === undefined ? horse : fields).birthDate || null });
      if (isFavourite === undefined) return;
      // Setting a favourite visits all the account's horses to clear the earlier one; unsetting
      // touches this horse alone.
      for (const other of isFavourite ? horsesOf(database, account) : [horse]) {
        // The mark sits on the account's share if there is one, otherwise on the horse, so people
        // who share a horse don't change each other's favourite. Choosing h2 among h1, h2 and h3
        // writes false, true, false.
        (shareOf(database, other, account) ?? other).isFavourite = isFavourite && other === horse;
      }
    };

    app.get('/trainingDiary/horses/my', async (request) =>
      horsesOf(database, signedIn(request)).map((horse) => horseView(database, horse, readerOf(request))),
    );

    app.get(
      '/trainingDiary/horses/owned/:ownerId',
      { schema: { params: Type.Object({ ownerId: Type.String() }) } },
      async (request) => {
        const { ownerId } = request.params;
        // Somebody without that link gets an empty list, not an error.
        const { id } = signedIn(request);
        // The app asks for the horses of everybody to whom a trainer has sent an analysis, and that can be a stranger.
        if (ownerId !== id && !hasTurnedTo(database, id, ownerId)) return [];
        return ownedBy(ownerId).map((horse) => horseView(database, horse, readerOf(request)));
      },
    );

    app.post('/trainingDiary/horses', { schema: { body: HorseFields } }, async (request, reply) => {
      const account = signedIn(request);
      const horse: Horse = { ...emptyHorse, name: '', id: randomUUID(), ownerId: account.id };
      // The horse joins the records before change runs, because change finds the horses to mark
      // through horsesOf.
      database.records.horses.push(horse);
      change(horse, request.body, account);
      // The answer is the bare id, as JSON.
      reply.type('application/json');
      // The quotes of the JSON string are added here, since the id is sent as a text that is
      // already serialised.
      return JSON.stringify(horse.id);
    });

    const HorseId = Type.Object({ horseId: Type.String() });

    app.put('/trainingDiary/horses', { schema: { querystring: HorseId, body: HorseFields } }, async (request) => {
      const account = signedIn(request);
      change(horseFor(database, request.query.horseId, account, 'updateHorse'), request.body, account);
      return {};
    });

    app.delete('/trainingDiary/horses', { schema: { querystring: HorseId } }, async (request) => {
      await remove([request.query.horseId], signedIn(request));
      return {};
    });

    app.delete(
      '/trainingDiary/horses/delete-multiple',
      { schema: { querystring: Type.Object({ h: Type.Union([Type.String(), Type.Array(Type.String())]) }) } },
      async (request) => {
        // One h in the query arrives as a string, several as an array; remove needs a list.
        await remove(listOf(request.query.h), signedIn(request));
        return {};
      },
    );

    app.get('/trainingDiary/horses/creation-parameters', async (request) => {
      const language = languageOf(request);
      return {
        breeds: sortedByName(breeds, language),
        disciplines: sortedByName(disciplines, language),
        colours: sortedByName(colours, language),
      };
    });

    app.get('/trainingDiary/horses/disciplines-to-training-types', anonymous, async () => trainingTypeByDiscipline);

    const Belonging = Type.Object({
      type: Type.String(),
      otherTypeComment: Type.Optional(Text),
      dontRideHorsesTypeComment: Type.Optional(Text),
    });
    app.post('/trainingDiary/horses/belonging-informations', { schema: { body: Belonging } }, async (request) => {
      // Kept per account, so a second answer replaces the first.
      database.records.horseBelongings[signedIn(request).id] = request.body;
      return {};
    });
  };
