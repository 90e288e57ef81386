import { randomUUID } from 'node:crypto';
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import type { TrainerMaterial } from '../database/trainers/records';
import { FileAnnouncement } from '../hosted/fileStorage';
import { refuse } from '../http/refusal';
import { originOf, signedInTrainer } from '../http/request';
import type { Services } from '../services';

const MaterialId = Type.Object({ materialId: Type.String() });

/** Public files of a trainer. An upload goes: announce, PUT to the storage link, tell that it arrived. */
export const trainerMaterials =
  ({ database, files }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const ownMaterial = (request: FastifyRequest, materialId: string): TrainerMaterial => {
      const { id } = signedInTrainer(request);
      const material = database.records.materials.find((stored) => stored.id === materialId && stored.trainerId === id);
      if (!material) throw refuse(404, 'MATERIAL_DOES_NOT_EXIST');
      return material;
    };

    app.get(
      '/users/trainer/:trainerId/materials',
      { schema: { params: Type.Object({ trainerId: Type.String() }) } },
      async (request) => ({
        materials: database.records.materials
          .filter(({ trainerId, uploaded }) => uploaded && trainerId === request.params.trainerId)
          .map(({ id, fileName, filePath, fileSize, contentType }) => ({
            id,
            fileName,
            fileUrl: `${originOf(request)}${filePath}`,
            fileSize,
            contentType,
          })),
      }),
    );

    app.post('/users/me/materials', { schema: { body: FileAnnouncement } }, async (request) => {
      const { id: trainerId } = signedInTrainer(request);
      const { uploadPath, filePath } = files.createUploadLink(request.body.contentType);
      const materialId = randomUUID();
      database.records.materials.push({ ...request.body, id: materialId, trainerId, filePath, uploaded: false });
      return { uploadUrl: `${originOf(request)}${uploadPath}`, materialId };
    });

    app.post('/users/me/materials/:materialId/uploaded', { schema: { params: MaterialId } }, async (request) => {
      const material = ownMaterial(request, request.params.materialId);
      const size = await files.sizeOf(material.filePath);
      if (size === null) throw refuse(400, 'NOTHING_UPLOADED');
      material.uploaded = true;
      material.fileSize = size;
      return {};
    });

    app.delete('/users/me/materials/:materialId', { schema: { params: MaterialId } }, async (request) => {
      const material = ownMaterial(request, request.params.materialId);
      await files.remove(material.filePath);
      const { records } = database;
      records.materials = records.materials.filter((stored) => stored !== material);
      return {};
    });
  };
