/*
 * Starts real servers on a data folder and checks what outlives a restart, what becomes of a
 * damaged file and what must not stand in it as plain text. Each test has a new temporary folder,
 * which is removed afterwards.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { TestServer } from '../testServer';

let dataFolder: string;
beforeEach(() => {
  dataFolder = mkdtempSync(join(tmpdir(), 'tovanik-test-'));
});
afterEach(() => rmSync(dataFolder, { recursive: true }));

/**
 * Closes its server again, so that a test can start one after another on the same folder.
 */
const nameAfterStart = async (options = {}) => {
  const server = await TestServer.start({ dataFolder, ...options });
  const profile = (await (await server.rider())('GET', '/users/me')).json();
  await server.app.close();
  return profile.name;
};

test('what was entered is there after a restart, until the data is reset', async () => {
  const first = await TestServer.start({ dataFolder });
  const { refresh_token } = await first.signIn();
  await (await first.rider())('PUT', '/users/me', { name: 'Anna Berg' });
  await first.app.close();

  const second = await TestServer.start({ dataFolder });
  // The token came from the first server, so sessions have to outlast the restart too.
  expect((await second.token({ grant_type: 'refresh_token', refresh_token })).statusCode).toBe(200);
  await second.app.close();
  expect(await nameAfterStart()).toBe('Anna Berg');
  expect(await nameAfterStart({ startFresh: true })).toBe('Anna Svensson');
});

// The first content is broken JSON. The other two can be parsed but fail the check for a record
// with a list of accounts.
test.each(['{"accounts": [', '"text"', '{"accounts": {}}'])('a damaged file is kept aside: %s', async (content) => {
  writeFileSync(join(dataFolder, 'database.json'), content);
  const report = jest.fn();
  expect(await nameAfterStart({ report })).toBe('Anna Svensson');

  const aside = readdirSync(dataFolder).find((name) => name.includes('damaged')) ?? '';
  expect(readFileSync(join(dataFolder, aside), 'utf8')).toBe(content);
  expect(report.mock.calls).toEqual([[expect.stringContaining(aside)]]);
});

test('passwords and refresh tokens are not readable in the file', async () => {
  const server = await TestServer.start({ dataFolder });
  const { refresh_token } = await server.signIn();
  await server.app.close();
  const saved = readFileSync(join(dataFolder, 'database.json'), 'utf8');
  // Finding the email shows that the accounts were really saved; without it, the two checks below
  // would pass on an empty file.
  expect(saved).toContain('anna@example.com');
  expect(saved).not.toContain('a&b=c');
  expect(saved).not.toContain(refresh_token);
});
