import type { FastifyPluginAsync } from 'fastify';

const look = `body{margin:0 auto;max-width:720px;padding:24px 20px;font:16px/1.6 system-ui,sans-serif;color:#242d30}
label{display:block}input{margin:4px 8px}figure{margin:16px 0}video{width:100%;border-radius:8px;background:#000}`;

const body = `<h1>Join a lesson as its trainer</h1>
<form>
<label>E-mail<input name="email" type="email" required></label>
<label>Password<input name="password" type="password" required></label>
<label>Session<input name="session" value="lesson-seeded-soon" required></label>
<button>Join</button>
</form>
<p role="status"></p>
<label hidden><input id="camera" type="checkbox" checked>Camera</label>
<main></main>`;

const script = `const find = (selector) => document.querySelector(selector);
const say = (text) => (find('[role=status]').textContent = text);
const ask = async (path, options) => {
  const answer = await fetch(path, options);
  const content = await answer.json();
  if (!answer.ok) throw new Error(content.error);
  return content;
};
const describe = async (peer) => {
  const gathered = new Promise((resolve) => {
    peer.onicegatheringstatechange = () => peer.iceGatheringState === 'complete' && resolve();
  });
  await peer.setLocalDescription();
  await gathered;
  return peer.localDescription.sdp;
};

const join = async ({ email, password, session }) => {
  const grant = { grant_type: 'password', client_id: 'ipl.xpclwd', username: 'Trainer_' + email, password };
  const { access_token } = await ask('/token', { method: 'POST', body: new URLSearchParams(grant) });
  const headers = { Authorization: 'Bearer ' + access_token };
  const { token } = await ask('/training-sessions/' + encodeURIComponent(session) + '/token', { headers });
  const own = await navigator.mediaDevices.getUserMedia({ audio: true, video: { width: 1280, height: 720 } });
  const [camera] = own.getVideoTracks();

  const socket = new WebSocket(location.origin.replace('http', 'ws') + '/hosted/live');
  const send = (message) => socket.send(JSON.stringify(message));
  // By subscription, whose id here is that of the stream received.
  const peers = new Map();
  const open = (id, other) => {
    peers.set(id, Object.assign(new RTCPeerConnection(), { other }));
    return peers.get(id);
  };
  const drop = (id) => {
    peers.get(id)?.close();
    peers.delete(id);
    document.getElementById(id)?.remove();
  };
  let ownId;

  const handlers = {
    joined: ({ connectionId }) => {
      ownId = connectionId;
      const { width, height } = camera.getSettings();
      send({ do: 'publish', name: 'trainerStream', width, height, hasVideo: true });
      find('form').hidden = true;
      find('label[hidden]').hidden = false;
      say('In the lesson');
    },
    streamCreated: async ({ stream: { streamId, connectionId, name, hasVideo } }) => {
      if (connectionId === ownId) return;
      const peer = open(streamId, connectionId);
      const kinds = hasVideo ? ['audio', 'video'] : ['audio'];
      const tracks = kinds.map((kind) => peer.addTransceiver(kind, { direction: 'recvonly' }).receiver.track);
      const figure = Object.assign(document.createElement('figure'), { id: streamId });
      figure.append(
        Object.assign(document.createElement('figcaption'), { textContent: name }),
        Object.assign(document.createElement(kinds.at(-1)), { autoplay: true, srcObject: new MediaStream(tracks) }),
      );
      find('main').append(figure);
      send({ do: 'offer', to: connectionId, subscriptionId: streamId, sdp: await describe(peer) });
    },
    answer: ({ subscriptionId, sdp }) => peers.get(subscriptionId)?.setRemoteDescription({ type: 'answer', sdp }),
    offer: async ({ from, subscriptionId, sdp }) => {
      const peer = open(subscriptionId, from);
      await peer.setRemoteDescription({ type: 'offer', sdp });
      for (const track of own.getTracks()) peer.addTrack(track);
      send({ do: 'answer', to: from, subscriptionId, sdp: await describe(peer) });
    },
    unsubscribe: ({ subscriptionId }) => drop(subscriptionId),
    streamDestroyed: ({ stream }) => drop(stream.streamId),
    connectionDestroyed: ({ connection }) => {
      for (const [id, { other }] of peers) if (other === connection.connectionId) drop(id);
    },
  };
  socket.onopen = () => send({ do: 'join', sessionId: session, token });
  socket.onmessage = ({ data }) => {
    const told = JSON.parse(data);
    handlers[told.event]?.(told);
  };
  socket.onclose = () => {
    for (const track of own.getTracks()) track.stop();
    say('Disconnected. Load the page again to come back.');
  };
  find('#camera').onchange = ({ target: { checked } }) => {
    camera.enabled = checked;
    send({ do: 'switchVideo', hasVideo: checked });
  };
};

find('form').onsubmit = (event) => {
  event.preventDefault();
  find('button').disabled = true;
  join(Object.fromEntries(new FormData(event.target))).catch((error) => {
    find('button').disabled = false;
    say(error.message);
  });
};`;

/** Stands for the trainer's own client, which is no part of the app. */
export const trainerPage: FastifyPluginAsync = async (app) => {
  app.get('/hosted/live/trainer', async (_request, reply) =>
    reply.type('text/html; charset=utf-8').send(
      `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Live lesson</title><style>${look}[hidden]{display:none}</style>${body}<script type="module">${script}</script></html>`,
    ),
  );
};
