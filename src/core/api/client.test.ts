import { getUnauthorizedJson } from './client';

const answerWith = (text: string, type: string) => {
  global.fetch = jest.fn().mockResolvedValue(new Response(text, { headers: { 'Content-Type': type } }));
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
