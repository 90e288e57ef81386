import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { riderSignIn } from '../database/accounts';
import { TestServer } from '../testServer';

let server: TestServer;
beforeEach(async () => {
  server = await TestServer.start();
});
afterEach(() => server.app.close());

const control = (method: 'GET' | 'POST' | 'PATCH' | 'DELETE', path: string, payload?: object) =>
  server.app.inject({ method, url: `/test-controls/${path}`, payload });

test('the next calls of a path fail as planned, then answer again', async () => {
  const rider = await server.rider();
  await control('POST', 'failures', { path: '/chat', times: 2, outcome: { status: 500 } });
  const statuses = [];
  for (let call = 0; call < 3; call += 1) statuses.push((await rider('GET', '/chat')).statusCode);
  expect(statuses).toEqual([500, 500, 200]);
});

test('a connection can be cut, an answer late or missing', async () => {
  const origin = await server.app.listen({ host: '127.0.0.1', port: 0 });
  const fetchLists = () => fetch(`${origin}/competences`, { signal: AbortSignal.timeout(300) });

  await control('POST', 'failures', { path: '/competences', outcome: 'drop' });
  await expect(fetchLists()).rejects.toThrow('fetch failed');
  await control('POST', 'failures', { path: '/comp*', outcome: 'hang' });
  await expect(fetchLists()).rejects.toThrow('timeout');
  await control('POST', 'failures', { path: '/competences', delayMs: 100 });
  const start = Date.now();
  expect((await fetchLists()).status).toBe(200);
  expect(Date.now() - start).toBeGreaterThan(90);
});

test('received requests are listed with headers, body and answer', async () => {
  const headers = { 'x-client-platform': 'Ios' };
  await server.app.inject({ url: '/competences', headers });
  await server.signIn();
  const list = (await control('GET', 'requests')).json();
  expect(list).toMatchObject([
    { method: 'GET', path: '/competences', headers, status: 200 },
    { method: 'POST', path: '/token', body: { username: 'Rider_anna@example.com', password: 'a&b=c' }, status: 200 },
  ]);
  await control('DELETE', 'requests');
  expect((await control('GET', 'requests?path=/token')).json()).toEqual([]);
});

test('tokens can be made to end', async () => {
  const { refresh_token } = await server.signIn();
  const rider = await server.rider();
  await control('POST', 'expire-access-tokens');
  expect((await rider('GET', '/users/me')).statusCode).toBe(401);
  await control('PATCH', 'settings', { accessTokenLifetimeSeconds: 0 });
  expect((await (await server.rider())('GET', '/users/me')).statusCode).toBe(401);
  await control('POST', 'revoke-refresh-tokens', { role: riderSignIn.role, email: riderSignIn.email });
  expect((await server.token({ grant_type: 'refresh_token', refresh_token })).statusCode).toBe(400);
});

test('flags of an account are set, and the seed comes back', async () => {
  const account = 'accounts?role=Rider&email=anna%40example.com';
  await control('PATCH', account, { hasPassedOnboardingQuestionary: false });
  const flag = async () => (await (await server.rider())('GET', '/users/me')).json().hasPassedOnboardingQuestionary;
  expect(await flag()).toBe(false);
  await control('POST', 'reset');
  expect(await flag()).toBe(true);
});

test('a server for people has no switches', async () => {
  const plain = await TestServer.start({ withTestControls: false });
  expect((await plain.app.inject({ method: 'POST', url: '/test-controls/reset' })).statusCode).toBe(404);
  await plain.app.close();
});

test('the web app comes from the same address, packed, and its page under every other', async () => {
  const webAppFolder = mkdtempSync(join(tmpdir(), 'tovanik-web-'));
  mkdirSync(join(webAppFolder, '_expo'));
  const script = '_expo/index-0123456789abcdef0123456789abcdef.js';
  writeFileSync(join(webAppFolder, 'index.html'), '<p>Tovanik');
  writeFileSync(join(webAppFolder, script), 'plain');
  writeFileSync(join(webAppFolder, `${script}.gz`), 'packed');
  const { app } = await TestServer.start({ webAppFolder });

  const page = await app.inject({ url: '/any/page?link=x', headers: { accept: 'text/html' } });
  expect([page.body, page.headers['cache-control']]).toEqual(['<p>Tovanik', 'no-cache']);
  const packed = await app.inject({ url: `/${script}`, headers: { 'accept-encoding': 'gzip' } });
  expect(packed.headers).toMatchObject({
    'content-encoding': 'gzip',
    'cache-control': expect.stringContaining('immutable'),
  });
  expect((await app.inject({ url: '/unknown-call', headers: { accept: 'application/json' } })).statusCode).toBe(404);
  await app.close();
  rmSync(webAppFolder, { recursive: true });
});
