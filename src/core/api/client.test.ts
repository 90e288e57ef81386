import { getUnauthorizedJson, post } from './client';
import { serve } from './testServer';
import { TokenStore } from './tokens';
import { isOutOfReach } from './types';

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
