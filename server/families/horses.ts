import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { horsesOf, ownHorse } from '../database/horses/access';
import type { Horse } from '../database/horses/records';
import { horseView } from '../database/horses/views';
import type { Account } from '../database/people/records';
import { readerOf } from '../http/reader';
import { refuse } from '../http/refusal';
import { anonymous, languageOf, listOf, signedIn } from '../http/request';
import { breeds, colours, disciplines, trainingTypeByDiscipline } from '../reference/horses';
import { named } from '../reference/texts';
import type { Services } from '../services';

const Text = Type.Union([Type.String(), Type.Null()]);
const Id = Type.Union([Type.Integer(), Type.Null()]);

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

const emptyHorse: Omit<Horse, 'id' | 'ownerId' | 'name'> = {
  longName: null,
  breedId: null,
  birthDate: null,
  height: null,
  weight: null,
  disciplineId: null,
  colourId: null,
  gender: null,
  isFavourite: false,
  temperature: null,
  heartRate: null,
  additionalInformation: null,
  photo: null,
};

export const horses =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const ownedBy = (ownerId: string) => database.records.horses.filter((horse) => horse.ownerId === ownerId);

    const remove = (horseIds: string[], account: Account) => {
      const { records } = database;
      const gone = horseIds.map((id) => ownHorse(database, id, account));
      records.horses = records.horses.filter((horse) => !gone.includes(horse));
      records.horseEvents = records.horseEvents.filter(({ horseId }) => !horseIds.includes(horseId));
    };

    const onlyFavourite = (favourite: Horse) => {
      for (const horse of ownedBy(favourite.ownerId)) horse.isFavourite = horse === favourite;
    };

    app.get('/trainingDiary/horses/my', async (request) =>
      horsesOf(database, signedIn(request)).map((horse) => horseView(database, horse, readerOf(request))),
    );

    app.get(
      '/trainingDiary/horses/owned/:ownerId',
      { schema: { params: Type.Object({ ownerId: Type.String() }) } },
      async (request) => {
        const { ownerId } = request.params;
        const { id } = signedIn(request);
        // A trainer picks the horse of a lesson with someone they are in touch with.
        const isInTouch = database.records.documents.chats?.[`${id}_${ownerId}`] !== undefined;
        if (ownerId !== id && !isInTouch) throw refuse(403, 'NOT_YOUR_HORSES');
        return ownedBy(ownerId).map((horse) => horseView(database, horse, readerOf(request)));
      },
    );

    app.post('/trainingDiary/horses', { schema: { body: HorseFields } }, async (request, reply) => {
      const horse: Horse = {
        ...emptyHorse,
        name: '',
        ...request.body,
        id: randomUUID(),
        ownerId: signedIn(request).id,
      };
      database.records.horses.push(horse);
      if (horse.isFavourite) onlyFavourite(horse);
      // The answer is the bare id, as JSON.
      reply.type('application/json');
      return JSON.stringify(horse.id);
    });

    const HorseId = Type.Object({ horseId: Type.String() });

    app.put('/trainingDiary/horses', { schema: { querystring: HorseId, body: HorseFields } }, async (request) => {
      const horse = ownHorse(database, request.query.horseId, signedIn(request));
      Object.assign(horse, request.body, { id: horse.id, ownerId: horse.ownerId, photo: horse.photo });
      if (request.body.isFavourite) onlyFavourite(horse);
      return {};
    });

    app.delete('/trainingDiary/horses', { schema: { querystring: HorseId } }, async (request) => {
      remove([request.query.horseId], signedIn(request));
      return {};
    });

    app.delete(
      '/trainingDiary/horses/delete-multiple',
      { schema: { querystring: Type.Object({ h: Type.Union([Type.String(), Type.Array(Type.String())]) }) } },
      async (request) => {
        remove(listOf(request.query.h), signedIn(request));
        return {};
      },
    );

    app.get('/trainingDiary/horses/creation-parameters', async (request) => {
      const language = languageOf(request);
      return {
        breeds: named(breeds, language),
        disciplines: named(disciplines, language),
        colours: named(colours, language),
      };
    });

    app.get('/trainingDiary/horses/disciplines-to-training-types', anonymous, async () => trainingTypeByDiscipline);

    const Belonging = Type.Object({
      type: Type.String(),
      otherTypeComment: Type.Optional(Text),
      dontRideHorsesTypeComment: Type.Optional(Text),
    });
    app.post('/trainingDiary/horses/belonging-informations', { schema: { body: Belonging } }, async (request) => {
      database.records.horseBelongings[signedIn(request).id] = request.body;
      return {};
    });
  };
