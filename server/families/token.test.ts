import { partnerSignIn, riderSignIn, trainerSignIn } from '../database/accounts';
import { TestServer } from '../testServer';

let server: TestServer;
beforeEach(async () => {
  server = await TestServer.start();
});
afterEach(() => server.app.close());

const me = (token: string) => server.app.inject({ url: '/users/me', headers: { authorization: `Bearer ${token}` } });

const identityToken = async (provider: string, userId: string): Promise<string> => {
  const answer = await server.app.inject({
    method: 'POST',
    url: `/hosted/identities/${provider}/sign-in`,
    payload: { userId },
  });
  return answer.json().token;
};

test('a password with signs of its own reaches its account, per role', async () => {
  const { access_token: token } = await server.signIn(riderSignIn);
  expect((await me(token)).json()).toMatchObject({ type: 'Rider', email: 'anna@example.com' });

  const username = `Rider_${trainerSignIn.email}`;
  const refused = await server.token({ grant_type: 'password', username, password: trainerSignIn.password });
  expect(refused.statusCode).toBe(400);
  expect(refused.json()).toMatchObject({ error: 'invalid_grant', error_description: expect.any(String) });
});

test.each<Record<string, string>>([
  { grant_type: 'password', username: 'Rider_anna@example.com', password: 'wrong' },
  { grant_type: 'password', username: 'Rider_maja@example.com', password: '' },
  { grant_type: 'refresh_token', refresh_token: 'made-up' },
  { grant_type: 'autologin', id_token: 'undefined' },
  { grant_type: 'google', id_token: 'made-up', role: 'Rider' },
  { grant_type: 'google', id_token: 'e30.made-up', role: 'Rider' },
])('$grant_type with a wrong secret is refused', async (fields) => {
  const answer = await server.token(fields);
  expect([answer.statusCode, answer.json().error]).toEqual([400, 'invalid_grant']);
});

test('a refresh token outlasts a lost answer, and ends when the next one is used', async () => {
  const first = await server.signIn();
  const renew = (refreshToken: string) => server.token({ grant_type: 'refresh_token', refresh_token: refreshToken });
  const lost = (await renew(first.refresh_token)).json();
  const second = (await renew(first.refresh_token)).json();
  expect((await renew(lost.refresh_token)).statusCode).toBe(400);
  const third = await renew(second.refresh_token);
  expect((await renew(first.refresh_token)).statusCode).toBe(400);
  expect((await me(third.json().access_token)).statusCode).toBe(200);
});

test('a token of one provider is worth nothing at another, nor for another person', async () => {
  const token = await identityToken('google', 'person-anna');
  const grants: Record<string, string>[] = [
    { grant_type: 'google', id_token: token, role: 'Rider' },
    { grant_type: 'apple', code: token, role: 'Rider' },
    { grant_type: 'facebook', id_token: await identityToken('facebook', 'person-anna'), user_id: 'x', role: 'Rider' },
  ];
  const statuses = await Promise.all(grants.map(async (grant) => (await server.token(grant)).statusCode));
  expect(statuses).toEqual([200, 400, 400]);
});

test('an unknown person registers after the social sign-in, and is known at the next one', async () => {
  const grant = { grant_type: 'google', id_token: await identityToken('google', 'person-greta'), role: 'Rider' };
  expect((await server.token(grant)).json().error_description).toContain('User does not exist');

  const registration = { type: 'Rider', name: 'Greta', email: 'greta@example.org', password: 'x', country: 'Sweden' };
  await server.app.inject({ method: 'POST', url: '/users', payload: { ...registration, signInMethod: 'Google' } });
  expect((await server.token(grant)).statusCode).toBe(200);
});

test("the partner's token signs its rider in, who may see the analysis that the link opens", async () => {
  const answer = await server.token({ grant_type: 'autologin', id_token: partnerSignIn.idToken });
  const headers = { authorization: `Bearer ${answer.json().access_token}` };
  expect((await me(answer.json().access_token)).json().email).toBe(riderSignIn.email);
  const url = `/trask-tools/analysis/rider/${partnerSignIn.analysisId}`;
  expect((await server.app.inject({ url, headers })).json().analysisResults).toMatchObject({ trackingMode: 'rider' });
  expect((await (await server.trainer())('GET', url)).statusCode).toBe(403);
});

test('a mailed password replaces the old one only when it is used', async () => {
  const { email, role, password } = riderSignIn;
  await server.app.inject({ method: 'POST', url: '/forgot-password', payload: { email, role } });
  const session = await server.signIn();
  const [mail] = (await server.app.inject('/test-controls/mails')).json();
  const mailed = mail.text.split(' ').at(-1);

  await server.signIn({ role, email, password: mailed });
  await expect(server.signIn({ role, email, password })).rejects.toThrow('refused');
  expect((await me(session.access_token)).statusCode).toBe(401);
});
