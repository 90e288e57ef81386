import type { FastifyPluginAsync } from 'fastify';
import { rideOf, sharedEventId } from '../../database/rides/access';
import { refuse } from '../../http/refusal';
import { anonymous, languageOf } from '../../http/request';
import type { Services } from '../../services';
import { hubPath } from './hubRoutes';

const texts = {
  en: { title: 'Follow the ride', live: 'Live', offline: 'Offline', finished: 'Tracking is finished' },
  sv: { title: 'Följ ritten', live: 'Live', offline: 'Offline', finished: 'Spårningen är avslutad' },
};

const look = `body{margin:0 auto;max-width:640px;padding:24px 20px;font:16px/1.6 system-ui,sans-serif;color:#242d30}
svg{width:100%;aspect-ratio:1;border-radius:16px;background:#f1f6f2}
path{fill:none;stroke:#00c68e;stroke-width:6;stroke-linecap:round;stroke-linejoin:round;vector-effect:non-scaling-stroke}
#rider{stroke:#21605a;stroke-width:18}`;

const script = `const { hub, route, isCompleted, words } = JSON.parse(document.querySelector('#ride').textContent);
let state = isCompleted ? 'finished' : 'offline';
const draw = () => {
  const km = route.reduce((sum, point) => sum + point.deltaDistanceKm, 0);
  document.querySelector('p').textContent = words[state] + ' · ' + km.toFixed(2) + ' km';
  if (route.length === 0) return;
  const [{ latitude, longitude }] = route;
  const east = Math.cos((latitude * Math.PI) / 180);
  const places = route.map((point) => [(point.longitude - longitude) * east * 111195, (latitude - point.latitude) * 111195]);
  const line = document.querySelector('path');
  line.setAttribute('d', 'M' + places.join('L'));
  document.querySelector('#rider').setAttribute('d', 'M' + places.at(-1) + 'h0');
  const { x, y, width, height } = line.getBBox();
  const edge = 100 + Math.max(width, height) / 10;
  document.querySelector('svg').setAttribute('viewBox', [x - edge, y - edge, width + 2 * edge, height + 2 * edge].join(' '));
};
const socket = new WebSocket(location.origin.replace('http', 'ws') + hub);
socket.onopen = () => socket.send('{"protocol":"json","version":1}\\x1e');
socket.onclose = () => setTimeout(() => location.reload(), 10000);
socket.onmessage = ({ data }) => {
  const { target, arguments: [told] = [] } = JSON.parse(data.slice(0, -1));
  if (target === 'watchPoints') route.push(...told.points);
  if (target === 'completed') state = 'finished';
  if (target === 'users' && state !== 'finished') state = told.users.some((user) => user.actorType === 'publisher') ? 'live' : 'offline';
  draw();
};`;

/** The maker's public page behind a shared link, for people without the app. */
export const followPage =
  ({ database }: Services): FastifyPluginAsync =>
  async (app) => {
    app.get<{ Params: { token: string } }>('/hosted/rides/:token', anonymous, async (request, reply) => {
      const { token } = request.params;
      const eventId = sharedEventId(database, token);
      if (!eventId) throw refuse(404, 'RIDE_DOES_NOT_EXIST');
      const { route = [], completedDate = null } = rideOf(database, eventId) ?? {};
      const language = languageOf(request);
      const words = texts[language];
      const hub = `${hubPath(eventId, 'subscriber')}?share=${token}`;
      const ride = JSON.stringify({ hub, route, isCompleted: completedDate !== null, words }).replaceAll(
        '<',
        '\\u003c',
      );
      return reply.type('text/html; charset=utf-8').send(
        `<!doctype html><html lang="${language}"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${words.title}</title><style>${look}</style><h1>${words.title}</h1><p role="status"></p><svg><path/><path id="rider"/></svg>
<script id="ride" type="application/json">${ride}</script><script type="module">${script}</script></html>`,
      );
    });
  };
