import { expect, type Locator, type Page, type Route } from '@playwright/test';
import { riderSignIn, trainerSignIn } from '../server/database/accounts';
import type { Server } from './journey';

export const anna = riderSignIn;
export const erik = trainerSignIn;

type Credentials = { role: 'Rider' | 'Trainer'; email: string; password: string };

const english = {
  alreadyRegistered: 'Already have an account?',
  logInHere: 'Log in here',
  Rider: 'Rider',
  Trainer: 'Trainer/Expert',
  email: 'email',
  password: 'password',
  signIn: 'Sign in',
  notNow: 'Not now',
  home: 'Home',
  diary: 'My diary',
  skip: 'Skip',
};

const swedish: typeof english = {
  alreadyRegistered: 'Har du redan ett konto?',
  logInHere: 'Logga in här',
  Rider: 'Ryttare',
  Trainer: 'Tränare/expert',
  email: 'e-postadress',
  password: 'lösenord',
  signIn: 'Logga in',
  notNow: 'Inte nu',
  home: 'Hem',
  diary: 'Min dagbok',
  skip: 'Hoppa',
};

/** In the language of the phone. */
const textsOn = async (page: Page) =>
  (await page.evaluate(() => navigator.language)).startsWith('sv') ? swedish : english;

/** Not on a covered screen, nor in a dialog that is fading out: the next one may say the same. */
export const shown = (within: Page | Locator, text: string | RegExp, options?: { exact: boolean }) => {
  const found = within.getByText(text, options).filter({ visible: true });
  return found.and(found.page().locator(':not([aria-hidden=true] > [role=dialog] *)'));
};

/** In the row at the top of the diary. */
export const horse = (page: Page, name: string) => page.getByRole('checkbox', { name });

export const openApp = (page: Page) => page.goto('/?driver=1');

export const expectSignedOut = async (page: Page) => {
  await expect(shown(page, (await textsOn(page)).alreadyRegistered)).toBeVisible();
  // The landing draws itself behind it.
  await expect(page.locator('#launch-screen')).toBeHidden();
};

export const expectTabs = async (page: Page) =>
  expect(page.getByRole('tab', { name: (await textsOn(page)).home })).toBeVisible();

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

export const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

export const press = (page: Page, name: string | RegExp) => button(page, name).click();

/** By what stands in or over each field. */
export const fillIn = async (page: Page, answers: Record<string, string>) => {
  for (const [name, answer] of Object.entries(answers)) await page.getByRole('textbox', { name }).fill(answer);
};

export const pressNext = (page: Page) => page.getByRole('button', { name: 'Next' }).click();

/** The signed-out panels pause before they slide in. A press begun in that pause would end beside its control. */
export const pressInPanel = async (control: Locator) => {
  await control.evaluate(async ({ parentElement }) => {
    const isOpaque = (view: Element | null): boolean =>
      !view || (getComputedStyle(view).opacity === '1' && isOpaque(view.parentElement));
    let before = 0;
    // Under a fixed clock nothing slides.
    while (parentElement?.isConnected && !isOpaque(parentElement) && Date.now() !== before) {
      before = Date.now();
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
  });
  await control.click();
};

/** As far as the press on "Sign in"; the server may refuse. */
export const trySignIn = async (page: Page, { role, email, password }: Credentials) => {
  const texts = await textsOn(page);
  await pressInPanel(page.getByRole('link', { name: texts.logInHere }));
  await pressInPanel(page.getByRole('tab', { name: texts[role] }));
  await fillIn(page, { [texts.email]: email, [texts.password]: password });
  await pressInPanel(button(page, texts.signIn));
};

/** From the signed-out screen into the app, with the question about notifications answered. */
export const enterApp = async (page: Page, credentials: Credentials) => {
  await trySignIn(page, credentials);
  await page.getByRole('button', { name: (await textsOn(page)).notNow }).click();
};

/** A new rider's onboarding, behind its offer of an analysis. */
export const expectGreeting = async (page: Page, name: string) => {
  await press(page, 'Skip for now, try later');
  await expect(shown(page, `Hi ${name},`)).toBeVisible();
};

/** From the closed app to the tabs. */
export const signIn = async (page: Page, credentials: Credentials) => {
  await openApp(page);
  await enterApp(page, credentials);
  await expectTabs(page);
};

/** From the tabs, for the first time on this phone and with a horse: the legend explains itself then. */
export const openDiary = async (page: Page) => {
  const texts = await textsOn(page);
  await page.getByRole('tab', { name: texts.diary }).click();
  await page.getByRole('button', { name: texts.skip }).click();
};

/** From here on time passes only when the journey says so. On a busy machine the moment may be past when it is asked for. */
export const holdTime = (page: Page) =>
  expect(async () => page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000))).toPass();

export const restartApp = (page: Page) => page.reload();

/** The phone shows another app. */
export const leaveApp = (page: Page) => page.evaluate(() => window.tovanikDriver?.setAppState('background'));

export const returnToApp = (page: Page) => page.evaluate(() => window.tovanikDriver?.setAppState('active'));

export const alertsOf = (page: Page) => page.evaluate(() => window.tovanikDriver?.calls('alert'));

/** Another app or a web page leads into this one. */
export const openLink = (page: Page, url: string) => page.evaluate((link) => window.tovanikDriver?.openUrl(link), url);

/** The phone's back button. */
export const goBack = (page: Page) => page.keyboard.press('Escape');

/** By the name of its route, for screens that are known by nothing else yet. */
export const expectInFront = (page: Page, screen: string) =>
  expect
    .poll(() => page.evaluate(() => window.tovanikDriver?.calls('screenView').at(-1)))
    .toEqual({ screen_class: screen, screen_name: screen });

/** The server ends the sign-in; the app learns of it when the person comes back to it. */
export const endSignIn = async (page: Page, server: Server, { role, email }: Credentials) => {
  await server.control('POST', 'revoke-refresh-tokens', { role, email });
  await server.control('POST', 'expire-access-tokens');
  await leaveApp(page);
  await returnToApp(page);
  await expectSignedOut(page);
};

/** Only for a screen that no press and no link leads to. */
export const openScreen = (page: Page, name: string, params?: object) =>
  page.evaluate((route) => window.tovanikDriver?.openScreen(route.name, route.params), { name, params });

/** Stops the next call there on its way, and gives it once the app has made it: the journey says when it goes on. */
export const holdCall = (page: Page, address: string) =>
  new Promise<Route>((hold) => {
    let isHeld = false;
    // Not by `times`: the end of such a route lets go of all other calls that are held.
    void page.route(address, (route) => {
      if (isHeld) return route.fallback();
      isHeld = true;
      return hold(route);
    });
  });

/** What the app has sent there, oldest first. */
export const bodiesOf = async (server: Server, path: string, method: string) =>
  (await server.received(path, method)).map(({ body }) => body);
