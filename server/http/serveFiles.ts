import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';

/** What people send is never run as a page of this origin. */
const harmless = "default-src 'none'; style-src 'unsafe-inline'; sandbox";

/** It plays the asset server too. The rest of "/assets" belongs to the built web app. */
const assetServerFolders = ['velor', 'diary', 'img', 'summary-2023'];

/** The server's own pictures, and what was uploaded. Whoever has the address may read the file. */
export async function serveFiles(app: FastifyInstance, assetsFolder: string, uploadsFolder: string): Promise<void> {
  await app.register(fastifyStatic, { root: assetsFolder, prefix: '/pictures/', maxAge: '1d' });
  for (const folder of assetServerFolders) {
    const root = `${assetsFolder}/${folder}`;
    await app.register(fastifyStatic, { root, prefix: `/assets/${folder}/`, decorateReply: false, maxAge: '1d' });
  }
  await app.register(fastifyStatic, {
    root: uploadsFolder,
    prefix: '/files/',
    decorateReply: false,
    immutable: true,
    maxAge: '365d',
    setHeaders: (response) => response.setHeader('content-security-policy', harmless),
  });
}
