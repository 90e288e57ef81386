import { expect, type Server, test } from './journey';
import {
  anna,
  button,
  expectTabs,
  fillIn,
  holdCall,
  openApp,
  press,
  pressInPanel,
  pressNext,
  restartApp,
  signIn,
} from './steps';

const lists = ['/competences', '/districts', '/countries'];
const ANSWER_TIME = 200;

const answerSlowly = (server: Server) =>
  Promise.all(lists.map((path) => server.disturb({ path, delayMs: ANSWER_TIME })));

test.describe('on a Swedish phone', () => {
  test.use({ locale: 'sv-SE' });

  test('the first start asks for the lists one after the other and ends signed out, in Swedish', async ({
    page,
    server,
  }) => {
    await answerSlowly(server);
    const lastList = holdCall(page, '**/countries');
    await openApp(page);
    const launchScreen = page.locator('#launch-screen');
    await expect(launchScreen).toBeVisible();
    await (await lastList).continue();
    await expect(page.getByRole('link', { name: 'Logga in här' })).toBeVisible();
    await expect(launchScreen).toBeHidden();

    const asked = await server.received();
    expect(asked.map(({ path }) => path)).toEqual(lists);
    for (const [index, { headers, receivedAt }] of asked.entries()) {
      expect(headers).toMatchObject({
        'accept-language': 'sv',
        'app-version': '4.56.0',
        'x-time-zone': 'Europe/Stockholm',
      });
      expect(headers).not.toHaveProperty('authorization');
      expect(receivedAt - (asked[index - 1]?.receivedAt ?? 0)).toBeGreaterThanOrEqual(ANSWER_TIME);
    }
  });
});

test.describe('on a Norwegian phone', () => {
  test.use({ locale: 'nb-NO' });

  test('a trainer registers in English and is paid in euros', async ({ page, server }) => {
    await openApp(page);
    await pressInPanel(page.getByRole('button', { name: 'Register with e-mail' }));
    await pressInPanel(page.getByRole('button', { name: "I'm a trainer/expert" }));
    await fillIn(page, { Name: 'Ola Nordmann', Email: 'ola@example.no', Password: 'fjord-horse' });
    await expect(page.getByRole('button', { name: 'Country' })).toHaveText('Norway');
    await page.getByRole('checkbox', { name: 'I accept' }).click();
    await pressNext(page);

    await page.getByRole('button', { name: 'Select a photo' }).click();
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Choose from library...' }).click();
    await (await chooser).setFiles(`${__dirname}/../src/components/assets/flags/norway.png`);
    await fillIn(page, { Phone: '+4791234567', City: 'Bergen' });
    await pressNext(page);

    await page.getByRole('button', { name: 'Choose one or more skills' }).click();
    await page.getByRole('button', { name: 'Dressage' }).click();
    await pressNext(page);

    await expect(page.getByRole('button', { name: 'Currency' })).toContainText('EUR');
    await fillIn(page, { '45 min digital training': '60', 'Include VAT %': '25' });
    await page.getByRole('button', { name: 'Sign up' }).click();
    await expectTabs(page);
    const [registration] = await server.received('/users', 'POST');
    expect(registration).toMatchObject({
      headers: { 'accept-language': 'en' },
      body: { country: 'Norway', currency: 'EUR', price45Min: '60' },
    });
  });
});

test('the app opens while the server fails the countries, and the search for trainers asks for them again', async ({
  page,
  server,
}) => {
  const answers = async () => (await server.received('/countries')).map(({ status }) => status);
  await signIn(page, anna);
  await server.forget();
  await server.disturb({ path: '/countries', times: 2, outcome: { status: 500 } });
  await restartApp(page);
  await expectTabs(page);
  await expect.poll(answers).toEqual([500, 500]);
  await page.getByRole('tab', { name: 'Search trainer' }).click();
  await expect.poll(answers).toEqual([500, 500, 200]);
  await press(page, 'Country');
  await expect(button(page, 'Albania')).toBeVisible();
});

test('the licences of all that the app is made of lie beside it', async ({ server }) => {
  const text = await (await fetch(`${server.address}/licences.txt`)).text();
  const packages = [...text.matchAll(/^# (\S+) \d+\.\d+\.\d+ \((.+)\)$/gm)].map(([, name, licence]) => [name, licence]);
  // From the app's code, a package's own package, a worker, a drawn picture, and one that comes without a text.
  for (const name of ['react-dom', 'memoize-one', '@tensorflow/tfjs-core', 'flag-icons', 'tiny-case'])
    expect(Object.fromEntries(packages)).toHaveProperty([name], expect.stringMatching(/^(MIT|Apache-2\.0), /));
  for (const part of ['© 2021 Vladimir Mandic', 'The Figtree Project Authors', 'TERMS AND CONDITIONS FOR USE'])
    expect(text).toContain(part);
  expect(text).not.toContain('names no licence');
});
