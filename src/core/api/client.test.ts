import { getUnauthorizedJson, post, postForm } from './client';
import { serve } from './testServer';
import { TokenStore } from './tokens';
import { hasNoAnswer, isOutOfReach } from './types';

const answerWith = (text: string, type: string, status = 200) => {
  global.fetch = jest.fn().mockResolvedValue(new Response(text, { status, headers: { 'Content-Type': type } }));
};

it.each([
  ['an answer that broke off', '[{"id":1},{"i', 'application/json; charset=utf-8'],
  ["a network's own page", '<html>Sign in to the Wi-Fi</html>', 'text/html'],
])('takes %s for none, so that it may be asked for again', async (_, text, type) => {
  answerWith(text, type);
  await expect(getUnauthorizedJson('/horses')).rejects.toMatchObject({ code: 'ERR_NETWORK', response: undefined });
});

it.each([
  ['', 'application/json'],
  ['Welcome', 'text/plain'],
  ['Welcome', 'text/html; charset=utf-8'],
])('takes %p of the type %p as it is', async (text, type) => {
  answerWith(text, type);
  expect(await getUnauthorizedJson('/greeting')).toBe(text);
});

it.each([
  ["the server's refusal", '{"error":"Forbidden"}', 'application/json', true],
  ["a network's own page", '<html>Sign in to the Wi-Fi</html>', 'text/html', false],
])('believes %s that something is gone: %#', async (_, text, type, isGone) => {
  answerWith(text, type, 403);
  expect(isOutOfReach(await getUnauthorizedJson('/horses').catch((failure) => failure))).toBe(isGone);
});

it('ends the work of several calls when somebody else has signed in between them', async () => {
  let answer = () => {};
  const asked = serve(() => new Promise((resolve) => (answer = () => resolve({}))));
  const logActivity = async () => {
    await post('/events');
    await post('/events/attachments');
  };
  const logging = logActivity();
  TokenStore.clearTokens();
  TokenStore.setTokens({ accessToken: 'of the next', refreshToken: 'refresh of the next' });
  answer();
  await expect(logging).rejects.toThrow('E_SIGNED_OUT');
  expect(asked.map(({ path }) => path)).toEqual(['/events']);
});

describe('while nothing comes', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const letPass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

  /** Its answer begins when the test says so, and comes in parts. */
  const startSlowServer = () => {
    const { readable, writable } = new TransformStream<Uint8Array, Uint8Array>();
    const body = writable.getWriter();
    let begin = () => {};
    global.fetch = (_, init) =>
      new Promise((resolve, reject) => {
        begin = () => resolve(new Response(readable, { headers: { 'Content-Type': 'application/json' } }));
        init?.signal?.addEventListener('abort', ({ target }) => {
          const { reason } = target as AbortSignal;
          reject(reason);
          body.abort(reason).catch(() => undefined);
        });
      });
    return {
      begin: () => begin(),
      send: (part: string) => body.write(Buffer.from(part)),
      end: () => body.close(),
    };
  };

  it.each([
    ['for the beginning of an answer', false],
    ['for the rest of it', true],
  ])('waits a minute %s, and may ask again then', async (_, begins) => {
    const server = startSlowServer();
    const failed = jest.fn();
    getUnauthorizedJson('/horses').catch(failed);
    if (begins) {
      server.begin();
      void server.send('[').catch(() => undefined);
    }
    await letPass(59);
    expect(failed).not.toHaveBeenCalled();
    await letPass(1);
    expect(failed.mock.calls.map(([failure]) => hasNoAnswer(failure))).toEqual([true]);
  });

  it.each([
    ['an answer that comes slowly', () => getUnauthorizedJson('/horses'), 50],
    ['a picture that is long on its way', async () => (await postForm('/files', new FormData())).data, 300],
  ])('waits for %s', async (_, ask, secondsToAnswer) => {
    const server = startSlowServer();
    const answer = ask();
    await letPass(secondsToAnswer);
    server.begin();
    for (const part of ['[1', ',2', ']']) {
      await letPass(50);
      await server.send(part);
    }
    await server.end();
    expect(await answer).toEqual([1, 2]);
  });
});
