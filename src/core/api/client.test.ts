import { getUnauthorizedJson } from './client';

const answerWith = (text: string, type: string) => {
  global.fetch = jest.fn().mockResolvedValue(new Response(text, { headers: { 'Content-Type': type } }));
};

it('takes an answer that broke off for none, which may be asked for again', async () => {
  answerWith('[{"id":1},{"i', 'application/json; charset=utf-8');
  await expect(getUnauthorizedJson('/horses')).rejects.toMatchObject({ code: 'ERR_NETWORK', response: undefined });
});

it.each([
  ['', 'application/json'],
  ['Welcome', 'text/plain'],
])('takes %p of the type %p as it is', async (text, type) => {
  answerWith(text, type);
  expect(await getUnauthorizedJson('/greeting')).toBe(text);
});
