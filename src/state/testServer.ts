import { TokenStore } from '@/core/api/tokens';

export type Asked = { method: string; path: string; query: URLSearchParams; body: unknown };

type Answer = { status?: number; body?: unknown };

/** Answers every request of a test as `answer` says. Gives the requests, in their order. */
export const serve = (answer: (request: Asked) => Answer | Promise<Answer>) => {
  const asked: Asked[] = [];
  TokenStore.setTokens({ accessToken: 'access', refreshToken: 'refresh' });
  global.fetch = jest.fn().mockImplementation(async (input: string, init?: RequestInit) => {
    const { pathname, searchParams } = new URL(input);
    const body = typeof init?.body === 'string' ? JSON.parse(init.body) : init?.body;
    const request = { method: init?.method ?? 'GET', path: pathname, query: searchParams, body };
    asked.push(request);
    const { status = 200, body: answered = {} } = await answer(request);
    return { ok: status < 400, status, headers: [], text: async () => JSON.stringify(answered) };
  });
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
export const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
