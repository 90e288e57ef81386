import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { type Archive, runningArchiveOf } from '../database/archives/records';
import { refuse } from '../http/refusal';
import { originOf, signedIn, signedInRider } from '../http/request';
import type { Services } from '../services';
import { ownBooking } from './bookings/access';

const params = Type.Object({ id: Type.String() });
const NewArchive = Type.Object({ name: Type.String() });

const archiveView = ({ id, name, createdAt, duration, clip }: Archive, origin: string) => ({
  id,
  name,
  createdAt,
  duration,
  thumbnail: `${origin}/pictures/posters/${clip}.svg`,
  url: `${origin}/pictures/clips/${clip}.mp4`,
});

export const recordedLessons =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const ownArchive = (request: FastifyRequest, id: string) => {
      const rider = signedInRider(request);
      const archive = database.records.archives.find((one) => one.id === id && one.riderId === rider.id);
      if (!archive) throw refuse(404, 'ARCHIVE_NOT_FOUND');
      return archive;
    };

    app.get('/training-sessions/archive/all', async (request) => {
      const { id } = signedIn(request);
      const stopped = database.records.archives.filter(({ riderId, duration }) => riderId === id && duration !== null);
      return { sessions: stopped.map((archive) => archiveView(archive, originOf(request))) };
    });

    // A session has one recording at a time: a second start is given the one that runs.
    app.post('/training-sessions/:id/archive', { schema: { params, body: NewArchive } }, async (request) => {
      const lesson = ownBooking(database, signedInRider(request), { id: request.params.id.replace(/^lesson-/, '') });
      if (lesson.type !== 'training' || lesson.status !== 'accepted') throw refuse(409, 'NOT_A_LIVE_LESSON');
      const sessionId = `lesson-${lesson.id}`;
      const running = runningArchiveOf(database, sessionId);
      if (running) return { id: running.id };
      const id = randomUUID();
      database.records.archives.push({
        id,
        sessionId,
        riderId: lesson.riderId,
        name: request.body.name,
        createdAt: new Date().toISOString(),
        duration: null,
        clip: 'trot',
      });
      return { id };
    });

    app.post('/training-sessions/archive/:id/stop', { schema: { params } }, async (request) => {
      const archive = ownArchive(request, request.params.id);
      archive.duration ??= Math.max(1, Math.round((Date.now() - Date.parse(archive.createdAt)) / 1000));
      return { id: archive.id };
    });

    app.post('/training-sessions/archive/:id/delete', { schema: { params } }, async (request) => {
      const archive = ownArchive(request, request.params.id);
      if (archive.duration === null) throw refuse(409, 'ARCHIVE_IS_RUNNING');
      database.records.archives = database.records.archives.filter((other) => other !== archive);
      return { id: archive.id };
    });
  };
