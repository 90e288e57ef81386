import { AppStorage } from '@/core/storage';
import { transfer } from '@/platform/transfer';
import { get, getUnauthorized } from '../client';
import { updateProfilePhoto } from '../endpoints/pictures';
import { type Asked, serve, settle } from '../testServer';
import { failureStatus } from '../types';
import { AccessTokenManager, TokenStore } from '.';

const bearer = ({ headers }: Asked) => headers.Authorization?.replace('Bearer ', '');
const isGrant = ({ path }: Asked) => path === '/token';
const statusOf = (call: Promise<{ status: number }>) =>
  call.then(
    ({ status }) => status,
    (error: unknown) => failureStatus(error),
  );

const onInvalidGrant = jest.fn();

/** Accepts the bearer "new" alone; `grant` answers the renewals. */
const serveRenewals = async (grant: () => object | Promise<object>) => {
  const asked = serve(async (request) =>
    isGrant(request) ? grant() : { status: bearer(request) === 'new' ? 200 : 401, body: { path: request.path } },
  );
  TokenStore.clearTokens();
  await AccessTokenManager.initialize({ onInvalidGrant });
  TokenStore.setTokens({ accessToken: 'old', refreshToken: 'refresh-1' });
  return asked;
};

const newPair = { body: { access_token: 'new', refresh_token: 'refresh-2' } };

beforeEach(() => onInvalidGrant.mockClear());

it('renews once for all requests that were refused together, and sends each once more', async () => {
  const asked = await serveRenewals(() => newPair);
  const statuses = await Promise.all(['/a', '/b', '/c'].map((path) => statusOf(get(path))));
  expect(statuses).toEqual([200, 200, 200]);
  expect(asked.filter(isGrant).map(({ body }) => body)).toEqual([
    { grant_type: 'refresh_token', client_id: 'ipl.xpclwd', refresh_token: 'refresh-1' },
  ]);
  expect(asked.filter((request) => !isGrant(request)).map(bearer)).toEqual(['old', 'old', 'old', 'new', 'new', 'new']);
  expect(TokenStore.getTokens()).toEqual({ accessToken: 'new', refreshToken: 'refresh-2' });
});

it('gives up after the second refusal', async () => {
  const asked = await serveRenewals(() => ({ body: { access_token: 'also refused', refresh_token: 'refresh-2' } }));
  expect(await statusOf(get('/a'))).toBe(401);
  expect(asked.filter(isGrant)).toHaveLength(1);
});

it.each([
  { renewed: 'new', status: 204 },
  { renewed: 'also refused', status: 401 },
])('sends a refused photo once more, with the token "$renewed"', async ({ renewed, status }) => {
  await serveRenewals(() => ({ body: { access_token: renewed, refresh_token: 'refresh-2' } }));
  const upload = jest.spyOn(transfer, 'upload');
  upload.mockResolvedValueOnce({ status: 401, text: '' }).mockResolvedValueOnce({ status, text: '' });
  expect(await statusOf(updateProfilePhoto({ uri: 'file:///a.png', fileName: 'a', type: 'image/png' }))).toBe(status);
  expect(upload.mock.calls.map(([{ headers }]) => headers.Authorization)).toEqual(['Bearer old', `Bearer ${renewed}`]);
  upload.mockRestore();
});

it('does not renew for an anonymous request', async () => {
  const asked = await serveRenewals(() => newPair);
  expect(await statusOf(getUnauthorized('/a'))).toBe(401);
  expect(asked.filter(isGrant)).toHaveLength(0);
});

it('ends the sign-in once when the server refuses the refresh token', async () => {
  await serveRenewals(() => ({ status: 400, body: { error: 'invalid_grant' } }));
  expect(await Promise.all([statusOf(get('/a')), statusOf(get('/b'))])).toEqual([401, 401]);
  expect(onInvalidGrant).toHaveBeenCalledTimes(1);
});

describe('after another window of the browser', () => {
  const storeElsewhere = async (refreshToken: string | null, signIn: number) => {
    await settle();
    await AppStorage.setRefreshToken(refreshToken);
    await AppStorage.setSignIn(signIn);
  };

  it('has renewed the token, the next renewal goes on with that one', async () => {
    const asked = await serveRenewals(() => newPair);
    await storeElsewhere('renewed', TokenStore.getSignIn());
    expect(await statusOf(get('/a'))).toBe(200);
    expect(asked.filter(isGrant).map(({ body }) => Object(body).refresh_token)).toEqual(['renewed']);
    expect(await AppStorage.getRefreshToken()).toBe('refresh-2');
  });

  it.each([
    ['signed out', null],
    ['signed somebody else in', 'of the next'],
  ])('has %s, neither a renewal nor a sign-out here changes what is stored', async (_, stored) => {
    const asked = await serveRenewals(() => newPair);
    await storeElsewhere(stored, TokenStore.getSignIn() + 1);
    expect(await statusOf(get('/a'))).toBe(200);
    expect(asked.filter(isGrant).map(({ body }) => Object(body).refresh_token)).toEqual(['refresh-1']);
    expect(await AppStorage.getRefreshToken()).toBe(stored);
    TokenStore.clearTokens();
    await settle();
    expect(await AppStorage.getRefreshToken()).toBe(stored);
  });
});

describe('while a renewal is under way', () => {
  const startRenewal = async (answer: object) => {
    let release = () => {};
    const held = new Promise<object>((resolve) => {
      release = () => resolve(answer);
    });
    const asked = await serveRenewals(() => held);
    const refused = statusOf(get('/mine'));
    await settle();
    return { asked, refused, release };
  };

  it.each([
    ['accepted', newPair],
    ['refused', { status: 400, body: { error: 'invalid_grant' } }],
  ])('a sign-out and the next sign-in stay as they are when it is %s', async (_, answer) => {
    const { asked, refused, release } = await startRenewal(answer);
    TokenStore.clearTokens();
    TokenStore.setTokens({ accessToken: 'of the next', refreshToken: 'refresh of the next' });
    release();
    expect(await refused).toBe(401);
    expect(TokenStore.getTokens()).toEqual({ accessToken: 'of the next', refreshToken: 'refresh of the next' });
    expect(onInvalidGrant).not.toHaveBeenCalled();
    expect(asked.filter(({ path }) => path === '/mine')).toHaveLength(1);
  });
});

it('never sends a refused request again as the next person', async () => {
  const refusal: { release?: () => void } = {};
  const asked = serve(async (request) => {
    if (isGrant(request)) return newPair;
    await new Promise<void>((resolve) => {
      refusal.release = resolve;
    });
    return { status: 401 };
  });
  const late = statusOf(get('/mine'));
  await settle();
  TokenStore.clearTokens();
  TokenStore.setTokens({ accessToken: 'of the next', refreshToken: 'refresh of the next' });
  refusal.release?.();
  expect(await late).toBe(401);
  expect(asked).toHaveLength(1);
});

it("renews the next person's pair by itself while the former person's renewal hangs", async () => {
  const grants = [new Promise<object>(() => undefined), newPair];
  await serveRenewals(() => grants.shift() ?? {});
  void statusOf(get('/anna'));
  await settle();
  TokenStore.setTokens({ accessToken: 'old', refreshToken: 'refresh-of-erik' });
  expect(await statusOf(get('/erik'))).toBe(200);
});
