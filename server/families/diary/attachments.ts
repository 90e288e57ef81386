import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { eventFor } from '../../database/diary/events';
import { FileAnnouncement } from '../../hosted/fileStorage';
import { refuse } from '../../http/refusal';
import { originOf, signedIn } from '../../http/request';
import type { Services } from '../../services';

const params = Type.Object({ eventId: Type.String(), attachmentId: Type.String() });

/** Files of an event. An upload goes: announce, PUT to the storage link, tell that it arrived. */
export const attachments =
  ({ database, files }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const attachmentToChange = (request: FastifyRequest<{ Params: Static<typeof params> }>) => {
      const event = eventFor(database, request.params.eventId, signedIn(request), 'updateEvents');
      const attachment = database.records.eventAttachments.find(
        ({ id, eventId }) => id === request.params.attachmentId && eventId === event.id,
      );
      if (!attachment) throw refuse(404, 'ATTACHMENT_DOES_NOT_EXIST');
      return attachment;
    };

    app.post(
      '/trainingDiary/event/:eventId/attachment',
      { schema: { params: Type.Pick(params, ['eventId']), body: FileAnnouncement } },
      async (request) => {
        const { id: eventId } = eventFor(database, request.params.eventId, signedIn(request), 'updateEvents');
        const { fileName, fileSize, contentType } = request.body;
        const { uploadPath, filePath } = files.createUploadLink(contentType);
        const id = randomUUID();
        database.records.eventAttachments.push({
          id,
          eventId,
          fileName,
          fileSize,
          contentType,
          filePath,
          uploaded: false,
        });
        return { uploadUrl: `${originOf(request)}${uploadPath}`, attachmentId: id };
      },
    );

    app.post(
      '/trainingDiary/event/:eventId/attachment/:attachmentId/uploaded',
      { schema: { params } },
      async (request) => {
        const attachment = attachmentToChange(request);
        const fileSize = await files.sizeOf(attachment.filePath);
        if (fileSize === null) throw refuse(400, 'NOTHING_UPLOADED');
        Object.assign(attachment, { fileSize, uploaded: true });
        return {};
      },
    );

    app.delete('/trainingDiary/event/:eventId/attachment/:attachmentId', { schema: { params } }, async (request) => {
      const attachment = attachmentToChange(request);
      const { records } = database;
      records.eventAttachments = records.eventAttachments.filter((stored) => stored !== attachment);
      await files.remove(attachment.filePath);
      return {};
    });
  };
