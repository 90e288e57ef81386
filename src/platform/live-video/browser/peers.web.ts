import { newUuid } from '../../uuid';
import type { SubscriberEventHandlers } from '../contract';
import { withLessonBitRates } from './bitRates';
import type { Room, RoomStream } from './room.web';

type Tracks = { audio?: MediaStreamTrack; video?: MediaStreamTrack };
export type Kind = keyof Tracks;

/** An error's own fields would be lost in a report's JSON. */
export const errorEventOf = (error: unknown) =>
  error instanceof Error ? { code: error.name, message: error.message } : { message: String(error) };

/** With all the peer's addresses in it, so that one message each way is enough. */
const describe = async (peer: RTCPeerConnection) => {
  const gathered = new Promise<void>((resolve) => {
    peer.onicegatheringstatechange = () => peer.iceGatheringState === 'complete' && resolve();
  });
  await peer.setLocalDescription();
  await gathered;
  return peer.localDescription?.sdp;
};

/** Sends the tracks to everybody who asks for them, until it is closed. */
export const serveSubscribers = (room: Room, tracks: () => Tracks, onError: (error: unknown) => void) => {
  const peers = new Map<string, { peer: RTCPeerConnection; from: string }>();
  const drop = (subscriptionId: string) => {
    peers.get(subscriptionId)?.peer.close();
    peers.delete(subscriptionId);
  };
  const failed = (peer: RTCPeerConnection) => (error: unknown) => peer.signalingState !== 'closed' && onError(error);
  const fill = (peer: RTCPeerConnection) =>
    Promise.all(
      peer
        .getTransceivers()
        .map(({ sender, receiver }) => sender.replaceTrack(tracks()[receiver.track.kind as Kind] ?? null)),
    );

  const answer = async (peer: RTCPeerConnection, to: string, subscriptionId: string, sdp: string) => {
    await peer.setRemoteDescription({ type: 'offer', sdp: withLessonBitRates(sdp) });
    for (const transceiver of peer.getTransceivers()) transceiver.direction = 'sendonly';
    await fill(peer);
    room.send({ do: 'answer', to, subscriptionId, sdp: await describe(peer) });
  };

  const stopListening = room.listen((told) => {
    if (told?.event === 'unsubscribe') drop(told.subscriptionId);
    if (told?.event === 'connectionDestroyed') {
      for (const [id, { from }] of peers) if (from === told.connection.connectionId) drop(id);
    }
    if (told?.event !== 'offer') return;
    const peer = new RTCPeerConnection();
    peers.set(told.subscriptionId, { peer, from: told.from });
    answer(peer, told.from, told.subscriptionId, told.sdp).catch(failed(peer));
  });

  return {
    changeTracks: () => {
      for (const { peer } of peers.values()) fill(peer).catch(failed(peer));
    },
    close: () => {
      stopListening();
      for (const id of peers.keys()) drop(id);
    },
  };
};

export const subscribe = (
  room: Room,
  { connectionId: to }: Pick<RoomStream, 'connectionId'>,
  kinds: Kind[],
  onError: (error: unknown) => void,
) => {
  const subscriptionId = newUuid();
  const peer = new RTCPeerConnection();
  const media = new MediaStream(
    kinds.map((kind) => peer.addTransceiver(kind, { direction: 'recvonly' }).receiver.track),
  );
  const fail = (error: unknown) => peer.signalingState !== 'closed' && onError(error);

  peer.onconnectionstatechange = () => peer.connectionState === 'failed' && fail(new Error('The stream was lost.'));
  const stopListening = room.listen((told) => {
    if (told?.event !== 'answer' || told.subscriptionId !== subscriptionId) return;
    peer.setRemoteDescription({ type: 'answer', sdp: told.sdp }).catch(fail);
  });
  describe(peer).then((sdp) => room.send({ do: 'offer', to, subscriptionId, sdp }), fail);

  const tell = (report: RTCStatsReport, { audioNetworkStats, videoNetworkStats }: SubscriberEventHandlers) =>
    report.forEach(({ type, kind, bytesReceived = 0, packetsLost = 0, packetsReceived }: RTCInboundRtpStreamStats) => {
      if (type !== 'inbound-rtp' || !packetsReceived) return;
      // Packets that came twice count as less than none lost.
      const lost = Math.max(packetsLost, 0);
      if (kind === 'audio') {
        audioNetworkStats?.({
          audioStats: {
            audioBytesReceived: bytesReceived,
            audioPacketsLost: lost,
            audioPacketsReceived: packetsReceived,
          },
        });
      } else {
        videoNetworkStats?.({
          videoStats: {
            videoBytesReceived: bytesReceived,
            videoPacketsLost: lost,
            videoPacketsReceived: packetsReceived,
          },
        });
      }
    });

  return {
    media,
    measure: (handlers: SubscriberEventHandlers) => {
      peer.getStats().then((report) => peer.signalingState !== 'closed' && tell(report, handlers), fail);
    },
    close: () => {
      stopListening();
      peer.close();
      room.send({ do: 'unsubscribe', to, subscriptionId });
    },
  };
};
