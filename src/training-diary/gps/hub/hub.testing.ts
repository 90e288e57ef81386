/*
 * Replaces both kinds of connection with played ones that share one log. The served connection
 * info uses a part of the request path as `hubUrl`, which is how the ride's name gets into each
 * entry. `made` keeps the options and handlers of each connection, so a test can call them itself.
 */
import { serve } from '@/core/api/testServer';
import type { Connection, ConnectionOptions } from './connection';
import * as android from './createAndroidNativeConnection';
import * as inApp from './createInAppConnection';

/** Stands in for the hubs of all rides. `said` reads "<ride> <what>"; `answer` may refuse or delay each of those. */
export const playHubs = () => {
  const hubs = {
    said: [] as string[],
    made: [] as (ConnectionOptions & { kind: string; handlers: Map<string, (told: never) => void> })[],
    answer: (_what: string): unknown => undefined,
  };
  // Index 3 of a path such as '/x/y/a' is 'a', as the leading slash yields an empty first part.
  serve(({ path }) => ({ body: { hubUrl: path.split('/')[3] } }));

  const create =
    (kind: string) =>
    (options: ConnectionOptions): Connection => {
      const handlers = new Map<string, (told: never) => void>();
      hubs.made.push({ ...options, kind, handlers });
      const say = async (what: string) => {
        // Noted after the answer, so a refused message never appears in `said`.
        await hubs.answer(`${options.hubUrl} ${what}`);
        hubs.said.push(`${options.hubUrl} ${what}`);
      };
      return {
        on: (method, handler) => handlers.set(method, handler),
        start: () => say('start'),
        stop: () => say('stop'),
        invoke: (method, argument) => {
          // Points are told by latitude: `savePoints` with latitudes 1 and 2 reads "savePoints 1
          // 2".
          const { points = [] } = argument as { points?: { latitude: number }[] };
          return say([method, ...points.map(({ latitude }) => latitude)].join(' '));
        },
      };
    };
  jest.spyOn(inApp, 'createInAppConnection').mockImplementation(create('in-app'));
  jest.spyOn(android, 'createAndroidNativeConnection').mockImplementation(create('android'));
  return hubs;
};
