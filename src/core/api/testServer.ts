import { TokenStore } from './tokens';

export type Asked = {
  method: string;
  /** Path and query, letter by letter as they were sent. */
  target: string;
  path: string;
  query: URLSearchParams;
  headers: Record<string, string>;
  body: unknown;
};

type Answer = { status?: number; body?: unknown };

const readBody = (body: unknown, headers: Record<string, string>) => {
  if (typeof body !== 'string') return body;
  const isForm = headers['Content-Type'] === 'application/x-www-form-urlencoded';
  return isForm ? Object.fromEntries(new URLSearchParams(body)) : JSON.parse(body);
};

/** Answers every request of a test as `answer` says. Gives the requests, in their order. */
export const serve = (answer: (request: Asked) => Answer | Promise<Answer>) => {
  const asked: Asked[] = [];
  TokenStore.setTokens({ accessToken: 'access', refreshToken: 'refresh' });
  global.fetch = jest
    .fn()
    .mockImplementation(
      async (input: string, init: { method: string; headers: Record<string, string>; body?: unknown }) => {
        const { origin, pathname, searchParams } = new URL(input);
        const { method, headers } = init;
        const request = {
          method,
          target: input.slice(origin.length),
          path: pathname,
          query: searchParams,
          headers,
          body: readBody(init.body, headers),
        };
        asked.push(request);
        const { status = 200, body: answered = {} } = await answer(request);
        return { ok: status < 400, status, headers: [], text: async () => JSON.stringify(answered) };
      },
    );
  return asked;
};

/**
 * A server that knows answers by "METHOD /path?query" and refuses everything else with 500. `hold` keeps a request
 * waiting until the test gives its answer, in whatever order it wants.
 */
export const startTestServer = () => {
  const answers = new Map<string, Promise<Answer>>();
  const requests: string[] = [];

  serve(({ method, path, query }) => {
    const request = `${method} ${[path, `${query}`].filter(Boolean).join('?')}`;
    requests.push(request);
    return answers.get(request) ?? { status: 500 };
  });

  return {
    requests,
    answer: (request: string, body: unknown, status = 200) => {
      answers.set(request, Promise.resolve({ status, body }));
    },
    hold: (request: string) => {
      let release: (answer: Answer) => void;
      answers.set(request, new Promise((resolve) => (release = resolve)));
      return (body: unknown, status = 200) => release({ status, body });
    },
  };
};

/** Lets everything that is under way in the store come to its next wait. */
export const settle = () => new Promise((resolve) => setTimeout(resolve));
