/*
 * Serves one phone per WebSocket and turns its messages into calls on `push`. `register` has to
 * come first, as it sets the device id that later requests and the closing use. Only `register` is
 * answered.
 */
import type { FastifyPluginAsync } from 'fastify';
import type { WebSocket } from 'ws';
import type { Services } from '../services';
import { type PushMessage, PushRequest, readRequest } from './protocol';

export const pushChannel =
  (services: Services): FastifyPluginAsync =>
  async (app) => {
    app.get('/hosted/push', { websocket: true }, (socket) => serve(socket, services));
  };

function serve(socket: WebSocket, { push }: Services): void {
  let deviceId = '';
  // Made once per socket, so that `disconnect` can tell this connection from a newer one of the
  // same phone.
  const send = (message: PushMessage) => socket.send(JSON.stringify(message));

  const run = (request: PushRequest): void => {
    if (request.do === 'register') {
      deviceId = request.deviceId;
      const { optedIn, tags } = push.connect(deviceId, send);
      send({ registered: { optedIn, tags } });
      return;
    }
    push.change(deviceId, (device) => {
      if (request.do === 'optIn') device.optedIn = true;
      if (request.do === 'optOut') device.optedIn = false;
      // New tags join the old ones, and a key that is already there gets the new value.
      if (request.do === 'addTags') Object.assign(device.tags, request.tags);
      if (request.do === 'removeTags') for (const key of request.keys) delete device.tags[key];
    });
  };

  socket.on('close', () => push.disconnect(deviceId, send));
  socket.on('message', (message) => {
    const request = readRequest(PushRequest, message.toString());
    if (request) run(request);
    else socket.close(1008, 'Not a request of this service');
  });
}
