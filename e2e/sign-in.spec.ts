import type { Page } from '@playwright/test';
import { trainerId } from '../server/database/seedIds';
import { expect, test } from './journey';
import {
  anna,
  button,
  erik,
  expectInFront,
  expectSignedOut,
  expectTabs,
  goBack,
  holdCall,
  openApp,
  pressInPanel,
  restartApp,
  shown,
  signIn,
  trySignIn,
} from './steps';

const grantsOf = (page: Page) => {
  const grants: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/token')) grants.push(request.postData() ?? '');
  });
  return grants;
};

test('Anna signs in with her password and finds herself signed in after a restart', async ({ page, server }) => {
  const grants = grantsOf(page);
  const answer = page.waitForResponse('**/token');
  await signIn(page, anna);
  expect(grants).toEqual([
    'grant_type=password&client_id=ipl.xpclwd&username=Rider_anna%40example.com&password=a%26b%3Dc',
  ]);
  // What the feed needs has no place in the order.
  const forFeed = [
    '/trask-tools/analysis/rider/stats-card',
    '/trainingDiary/event/ride/invitations',
    '/Payment/required_actions',
    '/HeaderBanner/v2',
  ];
  const asked = (await server.received()).map(({ path }) => path).filter((path) => !forFeed.includes(path));
  const [, profile, first, second] = asked.slice(asked.indexOf('/token'));
  expect(profile).toBe('/users/me');
  expect([first, second].sort()).toEqual(['/training-sessions/archive/all', '/users/firebase/tokens']);
  await expect.poll(() => server.received('/chat')).toHaveLength(1);

  const tokens = await (await answer).json();
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  for (const secret of [tokens.access_token, tokens.refresh_token, anna.password]) expect(stored).not.toContain(secret);

  await server.disturb({ path: '/token', delayMs: 300 });
  await restartApp(page);
  await expect(page.getByRole('link', { name: 'Log in here' })).toBeHidden();
  await expectTabs(page);
  expect(grants.slice(1)).toEqual([
    `grant_type=refresh_token&client_id=ipl.xpclwd&refresh_token=${encodeURIComponent(tokens.refresh_token)}`,
  ]);
});

test("a trainer's credentials don't open the app for a rider", async ({ page }) => {
  const grants = grantsOf(page);
  await openApp(page);
  await trySignIn(page, { ...erik, role: 'Rider' });
  await expect(page.getByRole('alert').getByText('User with this role and email is not found')).toBeVisible();
  expect(grants.map((grant) => new URLSearchParams(grant).get('username'))).toEqual([
    'Rider_erik@example.com',
    'Trainer_erik@example.com',
  ]);

  await restartApp(page);
  await expectSignedOut(page);
  expect(grants).toHaveLength(2);
});

test('a wrong password is refused for both roles', async ({ page }) => {
  const grants = grantsOf(page);
  await openApp(page);
  await trySignIn(page, { ...anna, password: 'forgotten' });
  await expect(page.getByRole('alert').getByText('Wrong email or password')).toBeVisible();
  expect(grants).toHaveLength(2);
});

test('a server under repair says so itself, and two presses afterwards sign in once', async ({ page, server }) => {
  await server.disturb({ path: '/token', outcome: { status: 500, body: { error_description: 'Down for repair' } } });
  await openApp(page);
  await trySignIn(page, anna);
  await expect(shown(page, 'Down for repair', { exact: true })).toBeVisible();

  await server.forget();
  await button(page, 'Sign in').evaluate((element: HTMLElement) => [element.click(), element.click()]);
  await expect(button(page, 'Not now')).toBeVisible();
  expect(await server.received('/token')).toHaveLength(1);
});

test('Greta, unknown so far, is asked for once and registers with what Apple tells of her', async ({ page }) => {
  const grants = grantsOf(page);
  await openApp(page);
  await pressInPanel(page.getByRole('button', { name: 'Continue with Apple' }));
  await pressInPanel(page.getByRole('button', { name: "I'M A RIDER" }));
  await page.getByRole('dialog', { name: 'Apple' }).getByRole('button', { name: 'Greta' }).click();
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('greta@example.org');
  expect(grants).toHaveLength(1);
});

for (const outcome of ['answer', 'failure']) {
  test(`Anna's late ${outcome} leaves Erik, who has signed in since, signed in with his own pushes`, async ({
    page,
    server,
  }) => {
    await openApp(page);
    const held = holdCall(page, '**/users/me');
    await trySignIn(page, anna);
    const annasProfile = await held;
    const response = await annasProfile.fetch();
    await goBack(page);
    await pressInPanel(page.getByRole('button', { name: 'Continue with Google' }));
    await pressInPanel(page.getByRole('button', { name: /I'M A TRAINER/ }));
    await page.getByRole('dialog', { name: 'Google' }).getByRole('button', { name: 'Erik' }).click();
    await page.getByRole('button', { name: 'Not now' }).click();
    await expectTabs(page);

    await annasProfile.fulfill(outcome === 'answer' ? { response } : { status: 500 });
    await page.getByRole('tab', { name: 'Activities' }).click();
    await expectInFront(page, 'ActivityHome');
    const tags = async () => (await server.control('GET', 'devices')).map((device: { tags: object }) => device.tags);
    await expect.poll(tags).toEqual([{ trainer_id: trainerId, email: erik.email }]);
    await expectTabs(page);
  });
}
