import type { FastifyPluginAsync } from 'fastify';
import type { WebSocket } from 'ws';
import type { Services } from '../services';
import { DocumentError } from './documents';
import {
  type DocumentAnswer,
  type DocumentChange,
  DocumentRequest,
  type DocumentResult,
  readRequest,
} from './protocol';

export const documentChannel =
  (services: Services): FastifyPluginAsync =>
  async (app) => {
    app.get('/hosted/documents', { websocket: true }, (socket) => serve(socket, services));
  };

function serve(socket: WebSocket, { documents, signedTokens, database }: Services): void {
  let userId: string | null = null;
  const watches = new Map<number, { collection: string; read: () => DocumentResult; sent: string }>();
  const send = (message: DocumentAnswer | DocumentChange) => socket.send(JSON.stringify(message));

  const user = (): string => {
    if (!userId || !database.account(userId)) throw new DocumentError('unauthenticated', 'Sign in first.');
    return userId;
  };

  const watch = (id: number, collection: string, read: () => DocumentResult): DocumentResult => {
    const result = read();
    watches.set(id, { collection, read, sent: JSON.stringify(result) });
    return result;
  };

  const signIn = (token: string): null => {
    const content = signedTokens.read('documents', token);
    if (typeof content?.userId !== 'string') throw new DocumentError('unauthenticated', 'The token is not valid.');
    userId = content.userId;
    return null;
  };

  const signOut = (): null => {
    userId = null;
    watches.clear();
    return null;
  };

  const run = (request: DocumentRequest): DocumentResult => {
    switch (request.do) {
      case 'signIn':
        return signIn(request.token);
      case 'signOut':
        return signOut();
      case 'get':
        return documents.get(user(), request.path);
      case 'query':
        return documents.query(user(), request.query);
      case 'watch':
        return watch(request.id, request.query.path.join('/'), () => documents.query(user(), request.query));
      case 'watchDocument':
        return watch(request.id, request.path.slice(0, -1).join('/'), () => documents.get(user(), request.path));
      case 'unwatch':
        watches.delete(request.watch);
        return null;
      case 'set':
        documents.set(user(), request.path, request.data);
        return null;
      case 'update':
        documents.update(user(), request.path, request.fields);
        return null;
    }
  };

  const stopListening = documents.listen((changed) => {
    if (!userId || !database.account(userId)) return;
    for (const [id, entry] of watches) {
      if (entry.collection !== changed) continue;
      const result = entry.read();
      const text = JSON.stringify(result);
      if (text === entry.sent) continue;
      entry.sent = text;
      send({ watch: id, result });
    }
  });

  socket.on('close', stopListening);
  socket.on('message', (message) => {
    const request = readRequest(DocumentRequest, message.toString());
    if (!request) return socket.close(1008, 'Not a request of this service');
    try {
      send({ id: request.id, result: run(request) });
    } catch (error) {
      if (!(error instanceof DocumentError)) throw error;
      send({ id: request.id, error: { code: error.code, message: error.message } });
    }
  });
}
