import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import {
  anna,
  expectGreeting,
  expectSignedOut,
  expectTabs,
  fillIn,
  openApp,
  press,
  pressInPanel,
  restartApp,
  shown,
  signIn,
  trySignIn,
} from './steps';

const openPasswordPanel = (page: Page) => pressInPanel(page.getByRole('link', { name: 'Log in here' }));
const submit = (page: Page) => pressInPanel(page.getByRole('button', { name: 'Sign in', exact: true }));
const goBack = (page: Page) => pressInPanel(page.getByRole('button', { name: 'Back' }));
const chooseRider = (page: Page) => pressInPanel(page.getByRole('button', { name: "I'M A RIDER" }));

test('Anna finds her password filled in when her session has ended', async ({ page, server }) => {
  await signIn(page, anna);
  await server.control('POST', 'revoke-refresh-tokens', { role: anna.role, email: anna.email });
  await restartApp(page);
  await openPasswordPanel(page);
  await expect(page.getByRole('textbox', { name: 'email' })).toHaveValue(anna.email);
  await submit(page);
  await expectTabs(page);
});

test.describe('in Swedish', () => {
  test.use({ locale: 'sv-SE' });

  test('the wrong role is told from the wrong password, and nothing is remembered', async ({ page }) => {
    const email = page.getByRole('textbox', { name: 'e-postadress' });
    const password = page.getByRole('textbox', { name: 'lösenord' });
    const logIn = page.getByRole('button', { name: 'Logga in', exact: true });
    await openApp(page);
    await pressInPanel(page.getByRole('link', { name: 'Logga in här' }));
    await pressInPanel(logIn);
    await expect(shown(page, 'e-postadress obligatoriskt')).toBeVisible();

    await pressInPanel(page.getByRole('tab', { name: 'Tränare/expert' }));
    await email.fill(anna.email);
    await password.fill(anna.password);
    await pressInPanel(logIn);
    await expect(shown(page, 'Användare med denna roll och e-postadress hittades inte')).toBeVisible();
    await password.fill('fel');
    await pressInPanel(logIn);
    await expect(shown(page, 'Fel e-postadress eller lösenord')).toBeVisible();

    await restartApp(page);
    await pressInPanel(page.getByRole('link', { name: 'Logga in här' }));
    await expect(email).toBeFocused();
    await expect(email).toHaveValue('');
  });
});

test('the form comes back when the data does not load after an accepted password', async ({ page, server }) => {
  await server.disturb({ path: '/users/me', outcome: { status: 500, body: {} } });
  await openApp(page);
  await trySignIn(page, anna);
  await expect(shown(page, 'An unexpected error occurred.')).toBeVisible();
  await submit(page);
  await expectTabs(page);
});

test('a forgotten password is replaced by mail', async ({ page, server }) => {
  await openApp(page);
  await openPasswordPanel(page);
  await pressInPanel(page.getByRole('link', { name: 'Forgot password?' }));
  const send = page.getByRole('button', { name: 'Send' });
  const notFound = shown(page, 'User with this role and email is not found');
  await pressInPanel(send);
  await expect(shown(page, 'Email is required')).toBeVisible();

  await fillIn(page, { Email: ` ${anna.email} ` });
  await pressInPanel(page.getByRole('switch'));
  await pressInPanel(send);
  await expect(notFound).toBeVisible();
  await pressInPanel(page.getByRole('switch'));
  await pressInPanel(send);
  await expect(shown(page, 'Please check your mailbox for a new password')).toBeVisible();
  await expect(notFound).toBeHidden();
  await expect(send).toBeDisabled();

  const [mail] = await server.control('GET', 'mails');
  await goBack(page);
  await fillIn(page, { email: anna.email, password: mail.text.split(' ').at(-1) });
  await submit(page);
  await expectTabs(page);
});

for (const [os, tokenField, providers] of [
  ['ios', 'id_token', ['Google', 'Apple', 'Facebook']],
  ['android', 'access_token', ['Google', 'Facebook']],
] as const) {
  test(`Facebook signs Anna in with an ${tokenField} on ${os}`, async ({ page, server }) => {
    await page.goto(`/?os=${os}`);
    const buttons = page.getByRole('button', { name: 'Continue with' });
    await expect(buttons).toHaveText(providers.map((provider) => `Continue with ${provider}`));
    await pressInPanel(page.getByRole('button', { name: 'Continue with Facebook' }));
    await chooseRider(page);
    await page.getByRole('dialog', { name: 'Facebook' }).getByRole('button', { name: 'Anna' }).click();
    await expectTabs(page);
    const [grant] = await server.received('/token', 'POST');
    expect(Object.keys(Object(grant?.body))).toEqual(['grant_type', 'client_id', 'user_id', tokenField, 'role']);
  });
}

test('the question for the role leads back to where it came from', async ({ page, server }) => {
  await openApp(page);
  await openPasswordPanel(page);
  const google = page.getByRole('button', { name: 'Sign in, Google' });
  await pressInPanel(google);
  await goBack(page);
  await pressInPanel(google);
  await expect(page.getByRole('button', { name: "I'M A RIDER" })).toBeVisible();
  await page.keyboard.press('Escape');
  await expectSignedOut(page);

  await pressInPanel(page.getByRole('button', { name: 'Continue with Google' }));
  await chooseRider(page);
  await page.getByRole('dialog', { name: 'Google' }).getByRole('button', { name: 'Cancel' }).click();
  await expect(shown(page, 'Cancelled')).toBeVisible();
  await expectSignedOut(page);
  expect(await server.received('/token')).toEqual([]);
});

test('Greta registers through Google once, and is known from then on', async ({ page, server }) => {
  const continueWithGoogle = async () => {
    await pressInPanel(page.getByRole('button', { name: 'Continue with Google' }));
    await chooseRider(page);
    await page.getByRole('dialog', { name: 'Google' }).getByRole('button', { name: 'Greta' }).click();
  };
  await openApp(page);
  await continueWithGoogle();
  await expect(page.getByRole('textbox', { name: 'Name' })).toHaveValue('Greta Lind');
  await expect(page.getByRole('textbox', { name: 'Email' })).not.toBeEditable();
  await expect(page.getByRole('textbox', { name: 'Password' })).toBeHidden();
  await page.getByRole('checkbox').first().click();
  await page.getByRole('button', { name: 'Sign Up' }).click();
  await expect.poll(() => server.received('/users', 'POST')).toHaveLength(1);
  const [registration] = await server.received('/users', 'POST');
  const { password, signInMethod } = Object(registration?.body);
  expect(signInMethod).toBe('Google');
  expect(password).toMatch(/^[\da-f-]{36}$/);
  await expect.poll(async () => Object((await server.received('/token')).at(-1)?.body).password).toBe(password);
  await press(page, 'Not now');
  await expectGreeting(page, 'Greta');

  await server.control('POST', 'revoke-refresh-tokens', { role: 'Rider', email: 'greta@example.org' });
  await restartApp(page);
  await continueWithGoogle();
  await expectGreeting(page, 'Greta');
  expect(await server.received('/users', 'POST')).toHaveLength(1);
});

test('an invitation asks for the role at once and goes along to the registration', async ({ page, server }) => {
  await page.goto('/?link=tovanik://register?token=invitation-of-erik');
  await pressInPanel(page.getByRole('button', { name: "I'M A TRAINER/EXPERT" }));
  await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('moa@example.com');
  const [prefill] = await server.received('/users/invitation-prefill');
  expect(prefill?.query).toBe('token=invitation-of-erik');
});

test('who logs out is not led into the invitation with which the app was started', async ({ page }) => {
  await signIn(page, anna);
  await page.goto('/?driver=1&link=tovanik://register?token=invitation-of-erik');
  await expectTabs(page);
  await press(page, /^Profile?$/);
  await press(page, 'Log out');
  await expectSignedOut(page);
  await expect(page.getByRole('button', { name: "I'M A RIDER" })).toBeHidden();
});

test('the landing stands still for someone who asks for reduced motion, and its clip is not fetched', async ({
  page,
}) => {
  const clips: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('.mp4')) clips.push(request.url());
  });
  await page.emulateMedia({ reducedMotion: 'reduce' });
  const still = page.waitForResponse(/landing.*\.jpg/);
  await openApp(page);
  await (await still).finished();
  await openPasswordPanel(page);
  await expect(page.getByRole('textbox', { name: 'email' })).toBeVisible();
  await expect(page.locator('video')).toHaveCount(0);
  expect(clips).toEqual([]);

  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await expect(page.locator('video')).toHaveCount(1);
});
