import { expect, type Page } from '@playwright/test';
import { riderSignIn, trainerSignIn } from '../server/database/accounts';

export const anna = riderSignIn;
export const erik = trainerSignIn;

type Credentials = { role: 'Rider' | 'Trainer'; email: string; password: string };

const roleNames = { Rider: 'Rider', Trainer: 'Trainer/Expert' };

export const openApp = (page: Page) => page.goto('/?driver=1');

export const expectSignedOut = (page: Page) => expect(page.getByText('Already have an account?')).toBeVisible();

export const expectTabs = (page: Page) => expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();

/** By what stands in or over each field. */
export const fillIn = async (page: Page, answers: Record<string, string>) => {
  for (const [name, answer] of Object.entries(answers)) await page.getByRole('textbox', { name }).fill(answer);
};

export const pressNext = (page: Page) => page.getByRole('button', { name: 'Next' }).click();

/** As far as the press on "Sign in"; the server may refuse. */
export const trySignIn = async (page: Page, { role, email, password }: Credentials) => {
  await page.getByRole('link', { name: 'Log in here' }).click();
  await page.getByRole('tab', { name: roleNames[role] }).click();
  await fillIn(page, { email, password });
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
};

/** From the closed app to the tabs, with the question about notifications answered. */
export const signIn = async (page: Page, credentials: Credentials) => {
  await openApp(page);
  await trySignIn(page, credentials);
  await page.getByRole('button', { name: 'Not now' }).click();
  await expectTabs(page);
};

export const restartApp = (page: Page) => page.reload();

/** The phone shows another app. */
export const leaveApp = (page: Page) => page.evaluate(() => window.tovanikDriver?.setAppState('background'));

export const returnToApp = (page: Page) => page.evaluate(() => window.tovanikDriver?.setAppState('active'));

export const alertsOf = (page: Page) => page.evaluate(() => window.tovanikDriver?.calls('alert'));
