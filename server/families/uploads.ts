import { Readable } from 'node:stream';
import multipart from '@fastify/multipart';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { horseFor } from '../database/horses/access';
import type { StoredPhoto } from '../database/pictures';
import { pictureSizeLimit, type Upload } from '../hosted/fileStorage';
import { refuse } from '../http/refusal';
import { anonymous, originOf, signedIn } from '../http/request';
import type { Services } from '../services';

/** One pale green: the placeholder of a picture that nobody has measured. */
const plainBlurhash = '00OhK.';

/** Pictures and other files, as raw or multipart bodies. */
export const uploads =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    await app.register(rawBodies(services));
    await app.register(forms(services));
  };

const rawBodies =
  ({ database, files }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.removeAllContentTypeParsers();
    app.addContentTypeParser('*', (_request, payload, done) => done(null, payload));

    const savePhoto = async (request: FastifyRequest): Promise<StoredPhoto> => ({
      path: await files.savePicture(uploadOf(request)),
      blurhash: plainBlurhash,
    });

    app.put('/users/photo', async (request, reply) => {
      const account = signedIn(request);
      account.photo = await savePhoto(request);
      return reply.code(204).send();
    });

    app.put(
      '/trainingDiary/horses/:horseId/photo',
      { schema: { params: Type.Object({ horseId: Type.String() }) } },
      async (request, reply) => {
        const horse = horseFor(database, request.params.horseId, signedIn(request), 'updateHorse');
        horse.photo = await savePhoto(request);
        return reply.code(204).send();
      },
    );

    app.put(
      '/storage/:key',
      { ...anonymous, schema: { params: Type.Object({ key: Type.String() }) } },
      async (request) => {
        await files.receive(request.params.key, uploadOf(request));
        return '';
      },
    );
  };

const forms =
  ({ files }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    await app.register(multipart, { limits: { fileSize: pictureSizeLimit, files: 1 } });

    app.post('/files', async (request) => {
      signedIn(request);
      const part = await request.file();
      if (part?.fieldname !== 'photo') throw refuse(400, 'PHOTO_IS_MISSING');
      const path = await files.savePicture({ content: part.file, contentType: part.mimetype, size: 0 });
      return { url: `${originOf(request)}${path}` };
    });
  };

function uploadOf(request: FastifyRequest): Upload {
  const { body, headers } = request;
  const content = body instanceof Readable ? body : Readable.from([]);
  return { content, contentType: headers['content-type'], size: Number(headers['content-length'] ?? 0) };
}
