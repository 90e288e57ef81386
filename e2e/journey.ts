import { test as base, expect } from '@playwright/test';
import { createServer } from '../server/createServer';
import type { PlannedFailure } from '../server/testControls/failures';
import type { ReceivedRequest } from '../server/testControls/requestLog';
import { TestServer } from '../server/testServer';

const startServer = async () => {
  const server = await createServer({
    dataFolder: null,
    startFresh: true,
    withTestControls: true,
    webAppFolder: process.env.E2E_APP ?? `${__dirname}/../dist/web`,
    report: () => undefined,
  });
  const address = await server.listen({ host: '127.0.0.1', port: 0 });

  const control = async (method: string, path: string, body?: object) => {
    const answer = await fetch(`${address}/test-controls/${path}`, {
      method,
      headers: body && { 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${method} ${path}: ${answer.status} ${await answer.text()}`);
    const text = await answer.text();
    return text ? JSON.parse(text) : undefined;
  };

  return {
    address,
    /** A test control of `server/README.md`. */
    control,
    /** The next answers of a path go wrong or come late. */
    disturb: (failure: PlannedFailure) => control('POST', 'failures', failure),
    /** What the app has asked since the start or since `forget`, oldest first. */
    received: (path = '', method = ''): Promise<ReceivedRequest[]> =>
      control('GET', `requests?${new URLSearchParams({ path, method })}`),
    /** Calls the API as somebody on another phone. */
    as: (signIn: Parameters<TestServer['as']>[0]) => new TestServer(server).as(signIn),
    forget: () => control('DELETE', 'requests'),
    stop: () => server.close(),
  };
};

export type Server = Awaited<ReturnType<typeof startServer>>;

/** Each journey has a server of its own, fresh from the seed, that also serves the built app. */
export const test = base.extend<{ server: Server }>({
  // biome-ignore lint/correctness/noEmptyPattern: the test runner reads the fixtures from this pattern.
  server: async ({}, use) => {
    const server = await startServer();
    await use(server);
    await server.stop();
  },
  baseURL: ({ server }, use) => use(server.address),
  /** Under a set clock a date's constructor is another than `Date`, and the app would take any two for the same. */
  context: async ({ context }, use) => {
    await context.addInitScript(() => Object.defineProperty(Date.prototype, 'constructor', { get: () => Date }));
    await use(context);
  },
  /** Fails a journey in which the app threw something that nobody caught. */
  page: async ({ page }, use) => {
    const uncaught: Error[] = [];
    page.on('pageerror', (error) => uncaught.push(error));
    await use(page);
    expect(uncaught).toEqual([]);
  },
});

export { expect };
