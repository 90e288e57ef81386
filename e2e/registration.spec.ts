import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { register, signUp } from './registrationSteps';
import { expectGreeting, expectTabs, field, fillIn, openApp, press, pressNext, shown } from './steps';

const expectMessages = async (page: Page, ...messages: string[]) => {
  for (const message of messages) await expect(shown(page, message, { exact: true })).toBeVisible();
};

const choosePhoto = async (page: Page, picker: string, library: string) => {
  await page.getByRole('button', { name: picker }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: library }).click();
  await (await chooser).setFiles(`${__dirname}/../src/components/assets/horsePlaceholder.png`);
};

test.describe('on a phone without a known country', () => {
  test.use({ locale: 'en' });

  test('Anna registers as a rider, with a mistyped address mended on the way', async ({ page, server }) => {
    await openApp(page);
    await expectMessages(page, 'Unlocking your potential', 'ver. 4.56.0');
    await register(page, "I'm a rider");
    await signUp(page);
    await expectMessages(
      page,
      'Full name is required',
      'Email is required',
      'Password is required',
      'Country is required',
      'This field is required',
    );
    expect(await server.received('/users')).toHaveLength(0);

    await fillIn(page, { Name: ' Anna Berg ', Email: 'anna@gmial.con', Password: 'hej' });
    await page.getByRole('button', { name: 'anna@gmail.com' }).click();
    await expect(page.getByRole('textbox', { name: 'Email' })).toHaveValue('anna@gmail.com');
    await expect
      .poll(async () => (await server.received('/users/login-exists')).map(({ query }) => query))
      .toEqual(['email=anna%40gmial.con&role=Rider', 'email=anna%40gmail.com&role=Rider']);

    await page.getByRole('button', { name: 'Country' }).click();
    await shown(page, 'Norway', { exact: true }).click();
    await page.getByRole('checkbox').first().click();
    await signUp(page);
    await press(page, 'Not now');
    await expectGreeting(page, 'Anna');

    const accounts = await server.received('/users', 'POST');
    expect(accounts.map(({ body }) => body)).toEqual([
      {
        type: 'Rider',
        name: 'Anna Berg',
        email: 'anna@gmail.com',
        password: 'hej',
        country: 'Norway',
        deviceCountry: null,
        newsLetter: false,
        invitationToken: null,
      },
    ]);
    expect(accounts[0]?.headers).not.toHaveProperty('authorization');
    const [grant] = await server.received('/token');
    expect(grant?.body).toMatchObject({ username: 'Rider_anna@gmail.com', password: 'hej' });
  });
});

test('Anna signs in by hand when only that fails after her registration', async ({ page, server }) => {
  await openApp(page);
  await register(page, "I'm a rider");
  await fillIn(page, { Name: 'Anna Berg', Email: 'anna.berg@example.com', Password: 'hej' });
  await page.getByRole('checkbox').first().click();
  await server.disturb({ path: '/token', outcome: { status: 500, body: {} } });
  await signUp(page);
  await expect(shown(page, 'Your account is ready')).toBeVisible();
  await expect(field(page, 'email')).toHaveValue('anna.berg@example.com');
  await page.getByRole('button', { name: 'Sign in', exact: true }).click();
  await press(page, 'Not now');
  await expectGreeting(page, 'Anna');
});

test('Tuva registers as a trainer in four steps, with a photo that is too large', async ({ page, server }) => {
  await openApp(page);
  await register(page, "I'm a trainer/expert");
  await fillIn(page, { Name: 'Tuva Ek', Email: 'tuva@example.com', Password: 'hej' });
  await page.getByRole('checkbox').first().click();
  await pressNext(page);

  await fillIn(page, { Phone: '12' });
  await expectMessages(page, 'Photo is required');
  await pressNext(page);
  await expectMessages(page, 'Phone number must be at least 3 charaters', 'City is required');
  await fillIn(page, { Phone: '+46 (0)70-123 45 67', City: 'Uppsala' });
  await expectMessages(page, 'Phone number is not valid');
  await fillIn(page, { Phone: '+46(0)70-123 45 67' });
  await expect(shown(page, 'Phone number is not valid')).toBeHidden();
  await page.getByRole('textbox', { name: 'Phone' }).press('Enter');
  await expect(page.getByRole('textbox', { name: 'City' })).toBeFocused();
  await choosePhoto(page, 'Select a photo', 'Choose from library...');
  await expect(shown(page, 'Photo is required')).toBeHidden();
  await pressNext(page);

  await page.getByRole('textbox', { name: 'Company name' }).waitFor();
  await pressNext(page);
  await expectMessages(page, 'Skill is required');
  await page.getByRole('textbox', { name: 'Choose one or more skills' }).click();
  await page.getByRole('button', { name: 'Dressage' }).click();
  await expectMessages(page, 'Skill is required');
  await pressNext(page);

  await fillIn(page, { '45 min digital training': '99.50', 'Include VAT %': '0' });
  await signUp(page);
  await expectMessages(page, 'Invalid price');
  await fillIn(page, { '45 min digital training': '99.5' });
  await server.disturb({ path: '/users/photo', outcome: { status: 413 } });
  await signUp(page);
  await expectMessages(page, 'Picture is too large');
  expect(await server.received('/users/me')).toHaveLength(0);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expectTabs(page);

  const [account] = await server.received('/users', 'POST');
  expect(account?.body).toMatchObject({
    type: 'Trainer',
    phone: '+46(0)70-123 45 67',
    languages: [],
    competences: [expect.any(String)],
    photo: '',
    price45Min: '99.5',
    vatPercentage: '0',
    currency: 'EUR',
    offset: expect.any(Number),
    trainerTimeZone: 'Europe/Stockholm',
  });
});

test.describe('in Swedish', () => {
  test.use({ locale: 'sv-SE' });

  test('Sweden stands there already, and a registration that is left halfway leaves nothing behind', async ({
    page,
    server,
  }) => {
    const next = page.getByRole('button', { name: 'Nästa' });
    const city = page.getByRole('textbox', { name: 'Ort' });
    const openSecondStep = async () => {
      await page.getByRole('button', { name: 'Registrera' }).click();
      await page.getByRole('button', { name: 'tränare' }).click();
      await expect(page.getByRole('button', { name: 'Land' })).toHaveText('Sverige');
      await fillIn(page, { Namn: 'Tuva Ek', 'E-post': 'tuva@example.com', Lösenord: 'hej' });
      await page.getByRole('checkbox').first().click();
      await next.click();
    };
    const goBackTo = async (text: string) => {
      await page.getByRole('button', { name: 'Tillbaka' }).click();
      await shown(page, text).waitFor();
    };
    await openApp(page);
    await openSecondStep();
    await choosePhoto(page, 'Välj ett foto', 'Välj från bibliotek...');
    await fillIn(page, { Telefon: '0701234567', Ort: 'Uppsala' });
    await next.click();
    await shown(page, 'Företagsinformation').waitFor();
    await goBackTo('Ange var du finns');
    await expect(city).toHaveValue('Uppsala');
    await city.fill('Knivsta');
    await goBackTo('Jag godkänner');
    await next.click();
    await expect(city).toHaveValue('Knivsta');
    await goBackTo('Jag godkänner');
    await goBackTo('Har du redan ett konto?');

    await openSecondStep();
    await expect(city).toHaveValue('');
    await next.click();
    await expectMessages(page, 'Lägg till ett foto');

    await choosePhoto(page, 'Välj ett foto', 'Välj från bibliotek...');
    await fillIn(page, { Telefon: '0701234567', Ort: 'Uppsala' });
    await next.click();
    await page.getByRole('textbox', { name: 'Välj en eller flera kompetenser' }).click();
    await page.getByRole('button', { name: 'Dressyr' }).click();
    await next.click();
    await expect(page.getByRole('button', { name: 'Valuta' })).toContainText('SEK');
    await page.getByRole('button', { name: 'Registrera dig' }).click();
    await expectTabs(page);
    const [account] = await server.received('/users', 'POST');
    expect(account?.body).toMatchObject({ country: 'Sweden', currency: 'SEK', price45Min: '' });
  });
});
