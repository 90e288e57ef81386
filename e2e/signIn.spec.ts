import type { Page } from '@playwright/test';
import { expect, test } from './journey';

const openPasswordPanel = async (page: Page) => {
  await page.goto('/');
  await page.getByText('Log in here').click();
  await expect(page.getByText('Forgot password?')).toBeVisible();
};

const signIn = async (page: Page, email: string, password: string) => {
  await page.getByLabel('email', { exact: true }).fill(email);
  await page.getByLabel('password', { exact: true }).fill(password);
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
};

const tabs = (page: Page) => page.getByRole('tab', { name: 'Home' });

test('a rider signs in, and finds the credentials filled in after the session has ended', async ({ page, server }) => {
  await openPasswordPanel(page);
  await signIn(page, 'anna@example.com', 'a&b=c');
  await expect(page.getByText('Signing you in...')).toBeVisible();
  await expect(tabs(page)).toBeVisible();

  await server.control('POST', 'revoke-refresh-tokens', { role: 'Rider', email: 'anna@example.com' });
  await openPasswordPanel(page);
  await expect(page.getByLabel('email', { exact: true })).toHaveValue('anna@example.com');
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  await expect(tabs(page)).toBeVisible();
});

for (const [locale, texts] of Object.entries({
  'en-GB': {
    logIn: 'Log in here',
    fields: ['email', 'password'],
    trainer: 'TRAINER/EXPERT',
    submit: 'Sign in',
    wrongRole: 'User with this role and email is not found',
    wrongPassword: 'Wrong email or password',
  },
  'sv-SE': {
    logIn: 'Logga in här',
    fields: ['e-postadress', 'lösenord'],
    trainer: 'TRÄNARE/EXPERT',
    submit: 'Logga in',
    wrongRole: 'Användare med denna roll och e-postadress hittades inte',
    wrongPassword: 'Fel e-postadress eller lösenord',
  },
})) {
  test.describe(locale, () => {
    test.use({ locale });

    test('the wrong role is told from the wrong password', async ({ page, server }) => {
      const [email = '', password = ''] = texts.fields;
      await page.goto('/');
      await page.getByText(texts.logIn).click();
      await page.getByText(texts.trainer).click();
      await page.getByLabel(email, { exact: true }).fill('anna@example.com');
      await page.getByLabel(password, { exact: true }).fill('a&b=c');
      await page.getByRole('button', { name: texts.submit, exact: true }).click();
      await expect(page.getByText(texts.wrongRole)).toBeVisible();
      const grants = await server.received('/token', 'POST');
      expect(grants.map(({ body }) => Object(body).username)).toEqual([
        'Trainer_anna@example.com',
        'Rider_anna@example.com',
      ]);

      await page.getByLabel(password, { exact: true }).fill('wrong');
      await page.getByRole('button', { name: texts.submit, exact: true }).click();
      await expect(page.getByText(texts.wrongPassword)).toBeVisible();

      await page.reload();
      await page.getByText(texts.logIn).click();
      await expect(page.getByLabel(email, { exact: true })).toBeFocused();
      await expect(page.getByLabel(email, { exact: true })).toHaveValue('');
    });
  });
}

test('an accepted sign-in whose data does not load gives the form back', async ({ page, server }) => {
  await server.control('POST', 'failures', { path: '/users/me', times: 1, outcome: { status: 500, body: {} } });
  await openPasswordPanel(page);
  await signIn(page, 'anna@example.com', 'a&b=c');
  await expect(page.getByText('An unexpected error occurred.')).toBeVisible();
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  await expect(tabs(page)).toBeVisible();
});

test('a forgotten password is replaced by mail', async ({ page, server }) => {
  await openPasswordPanel(page);
  await page.getByText('Forgot password?').click();
  const send = page.getByRole('button', { name: 'Send' });
  await send.click();
  await expect(page.getByText('Email is required')).toBeVisible();

  await page.getByLabel('Email').fill('anna@example.com');
  await page.getByRole('switch').click();
  await send.click();
  await expect(page.getByText('User with this role and email is not found')).toBeVisible();

  await page.getByRole('switch').click();
  await send.click();
  await expect(page.getByText('Please check your mailbox for a new password')).toBeVisible();
  await expect(page.getByText('User with this role and email is not found')).toBeHidden();
  await expect(send).toBeDisabled();

  const [mail] = await server.control('GET', 'mails');
  const password = mail.text.split(' ').at(-1);
  await page.getByRole('button', { name: 'Go back' }).click();
  await signIn(page, 'anna@example.com', password);
  await expect(tabs(page)).toBeVisible();
});

const chooseIdentity = (page: Page, name: string) => page.getByRole('button', { name }).click();

for (const [os, tokenField] of [
  ['ios', 'id_token'],
  ['android', 'access_token'],
] as const) {
  test(`Facebook signs a known rider in with an ${tokenField} on ${os}`, async ({ page, server }) => {
    await page.goto(`/?os=${os}`);
    await page.getByText('Continue with Facebook').click();
    await page.getByText("I'M A RIDER").click();
    await chooseIdentity(page, 'Anna Svensson');
    await expect(tabs(page)).toBeVisible();
    const [grant] = await server.received('/token', 'POST');
    expect(Object.keys(Object(grant?.body))).toEqual(['grant_type', 'client_id', 'user_id', tokenField, 'role']);
  });
}

test('the role question leads back where it came from, and a cancelled sign-in says so', async ({ page, server }) => {
  await openPasswordPanel(page);
  const google = page.getByRole('button', { name: 'Sign in, Google' });
  await google.click();
  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByText('Forgot password?')).toBeVisible();

  await google.click();
  await expect(page.getByText("I'M A RIDER")).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Continue with Google')).toBeVisible();

  await page.getByText('Continue with Google').click();
  await page.getByText("I'M A RIDER").click();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByText('Cancelled')).toBeVisible();
  await expect(page.getByText('Continue with Google')).toBeVisible();
  expect(await server.received('/token', 'POST')).toEqual([]);
});
