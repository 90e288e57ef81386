import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { friendSignIn } from '../server/database/accounts';
import { trainerId } from '../server/database/seedIds';
import { expect, type Server, test } from './journey';
import { expectNotice, openProfile, updatesOf } from './profileSteps';
import {
  anna,
  button,
  erik,
  expectInFront,
  expectSignedOut,
  field,
  fillIn,
  goBack,
  press,
  shown,
  trySignIn,
} from './steps';

type Chosen = { name: string; mimeType: string; buffer: Buffer };

const picture: Chosen = {
  name: 'me.png',
  mimeType: 'image/png',
  buffer: readFileSync(`${__dirname}/../src/profile/assets/notAvailableForNewStudents.png`),
};
const pdf = (name: string): Chosen => ({ name, mimeType: 'application/pdf', buffer: Buffer.from(`%PDF ${name}`) });

const choose = async (page: Page, picker: string, source: string, ...files: Chosen[]) => {
  await press(page, picker);
  const chooser = page.waitForEvent('filechooser');
  await press(page, source);
  await (await chooser).setFiles(files);
  await expect(button(page, source)).toBeHidden();
};

const message = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text });

const edit = async (page: Page) => {
  await press(page, 'Edit profile');
  await expect(button(page, 'Save')).toBeVisible();
};

/** Gives what was sent. */
const save = async (page: Page, server: Server) => {
  await server.forget();
  await press(page, 'Save');
  await expect(button(page, 'Edit profile')).toBeVisible();
  const updates = await updatesOf(server);
  expect(updates).toHaveLength(1);
  return updates[0];
};

test.describe('a rider', () => {
  test.beforeEach(async ({ page }) => {
    await openProfile(page, anna);
    await edit(page);
  });

  test('sends only what has changed, and keeps the birthday from one save to the next', async ({ page, server }) => {
    await fillIn(page, { Phone: '12', Address: 'Stallvägen 1', 'Zip code': '753 10' });
    await press(page, 'Save');
    await expect(message(page, 'Phone number must be at least 3 charaters')).toBeVisible();
    expect(await updatesOf(server)).toEqual([]);

    await field(page, 'Phone').fill('');
    await press(page, /^Birthday/);
    await page.locator('input[type=date]').fill('1990-03-05');
    await press(page, 'OK');
    await press(page, /Uppsala$/);
    await page.getByRole('textbox', { name: 'Search' }).pressSequentially('stock');
    await press(page, 'Stockholm');
    const dateOfBirth = '1990-03-05T10:00:00.000Z';
    const typed = { phone: '', address: 'Stallvägen 1', zipCode: '753 10' };
    expect(await save(page, server)).toEqual({ ...typed, district: 'Stockholm', dateOfBirth });

    await edit(page);
    expect(await save(page, server)).toEqual({});
    expect(await server.received('/users/photo')).toEqual([]);
    await expect(shown(page, '05 March 1990')).toBeVisible();
  });

  test('saves no field until the new pictures are stored', async ({ page, server }) => {
    const newPicture = 'img[src*="/files/"]';
    await choose(page, 'Select a photo', 'Choose from library...', picture);
    await choose(page, 'Select a cover photo', 'Choose from library...', picture);
    await field(page, 'City').fill('Sala');
    for (const [path, status, notice] of [
      ['/users/photo', 413, 'Picture is too large'],
      ['/users/photo', 200, 'Server error'],
      ['/files', 500, 'Server error'],
    ] as const) {
      await server.disturb({ path, outcome: { status } });
      await press(page, 'Save');
      await expectNotice(page, notice);
    }
    expect(await updatesOf(server)).toEqual([]);

    await server.disturb({ path: '/users/me', method: 'PUT', outcome: { status: 500 } });
    await press(page, 'Save');
    await expectNotice(page, 'An unexpected error occurred.');

    const stored = expect.stringContaining('/files/');
    expect(await save(page, server)).toEqual({ city: 'Sala', headerPhoto: stored });
    await expect(button(page, 'Profile picture').locator(newPicture).first()).toBeVisible();

    await press(page, 'Profile picture');
    await expect(page.getByRole('dialog').locator(newPicture).first()).toBeVisible();
    await goBack(page);
    await expect(page.getByRole('dialog')).toBeHidden();
    await expectInFront(page, 'RiderProfile');
  });

  test('finds the editor closed after a slow save, when back from another tab', async ({ page, server }) => {
    await field(page, 'City').fill('Sala');
    await server.disturb({ path: '/users/me', method: 'PUT', delayMs: 2000 });
    const saved = page.waitForResponse((answer) => answer.request().method() === 'PUT');
    await press(page, 'Save');
    await page.getByRole('tab', { name: 'Search trainer' }).click();
    await saved;
    await page.getByRole('tab', { name: 'Home' }).click();
    await expectInFront(page, 'RiderProfile');
    await expect(shown(page, 'Sala', { exact: true })).toBeVisible();
  });

  test("can't take another rider's address, but a trainer's", async ({ page, server }) => {
    await field(page, 'E-mail').fill(friendSignIn.email);
    await press(page, 'Save');
    await expect(message(page, 'The email address is already in use')).toBeVisible();

    await server.disturb({ path: '/users/login-exists', times: 1000, outcome: { status: 500 } });
    await field(page, 'E-mail').fill(erik.email);
    await press(page, 'Save');
    await expectNotice(page, 'Server error');
    expect(await updatesOf(server)).toEqual([]);

    await server.control('DELETE', 'failures');
    expect(await save(page, server)).toEqual({ email: erik.email });
  });
});

test('a trainer whose files did not load can try again, and then edit', async ({ page, server }) => {
  await server.disturb({ path: `/users/trainer/${trainerId}/materials`, times: 1000, outcome: { status: 500 } });
  await openProfile(page, erik);
  await press(page, 'Edit profile');
  const failure = message(page, 'Server error');
  await expect(failure).toBeVisible();
  await server.control('DELETE', 'failures');
  await failure.getByRole('button', { name: 'Try again' }).click();
  await expect(field(page, 'Full name')).toHaveValue('Erik Lundgren');
});

test.describe('a trainer', () => {
  test.beforeEach(async ({ page }) => {
    await openProfile(page, erik);
    await edit(page);
  });

  test('finds the skills to choose from above the place of a keyboard', async ({ page }) => {
    await field(page, 'Choose one or more skills').click();
    await expect.poll(async () => (await button(page, 'Dressage').boundingBox())?.y).toBeLessThan(300);
  });

  test('saves prices, skills and place as the server wants them', async ({ page, server }) => {
    await field(page, 'Include VAT').fill('12.50');
    await press(page, 'Save');
    await expect(message(page, 'Invalid VAT')).toBeInViewport();
    await fillIn(page, { 'Include VAT': '12.5', '45 min digital training': '', 'Full name': '  Eva Berg ' });

    await press(page, 'ADD');
    await expect(message(page, 'Required field')).toHaveCount(2);
    await field(page, 'Length & training type').fill('Clinic');
    await field(page, 'Price').fill('0');
    await press(page, 'ADD');
    await expect(page.getByRole('alert')).toHaveText(['Invalid price']);
    await field(page, 'Price').fill('300');
    await press(page, 'ADD');
    await press(page, 'Delete Course day');

    await press(page, 'Country, Sweden');
    await page.getByRole('textbox', { name: 'Search' }).fill('Nor');
    await press(page, 'Norway');
    await expect(button(page, 'Country, Norway')).toBeVisible();
    await expect(button(page, /Stockholm$/)).toHaveCount(0);
    await page.getByRole('switch', { name: "Don't allow new students" }).click();

    expect(await save(page, server)).toEqual({
      name: 'Eva Berg',
      country: 'Norway',
      currentStudentsOnly: true,
      price45Min: 0,
      vatPercentage: '12.5',
      prices: [{ title: 'Clinic', price: 300 }],
    });

    await edit(page);
    await expect(field(page, '45 min digital training')).toHaveValue('');
    await expect(field(page, 'Include VAT')).toHaveValue('12.5');
    await server.forget();
    for (const skill of ['Dressage', 'Show jumping', 'Young horses']) await press(page, `Delete ${skill}`);
    await press(page, 'Save');
    await expect(message(page, 'Skill is required')).toBeInViewport();
    expect(await updatesOf(server)).toEqual([]);
  });

  test('publishes each file once, and hears of one that stays', async ({ page, server }) => {
    const pick = (...names: string[]) =>
      choose(page, 'Select files from your device', 'Choose from documents...', ...names.map(pdf));
    const shownFiles = page.getByRole('button', { name: /^[a-d]\.pdf, / });
    const fileCalls = async () =>
      (await server.received())
        .filter(({ path }) => /^\/(users\/me\/materials|storage)/.test(path))
        .map(({ method, path, body }) => (path.endsWith('/uploaded') ? 'uploaded' : (Object(body).fileName ?? method)));

    await pick('a.pdf', 'b.pdf', 'c.pdf', 'd.pdf');
    await press(page, 'Delete d.pdf');
    await server.disturb({ path: '/storage/*', nth: 2, outcome: { status: 201 } });
    await press(page, 'Save');
    await expectNotice(page, 'Upload of files failed, please try again');
    expect(await fileCalls()).toEqual(['a.pdf', 'PUT', 'uploaded', 'b.pdf', 'PUT', 'DELETE']);
    expect(await updatesOf(server)).toEqual([]);
    await expect(shownFiles).toHaveCount(3);

    await server.forget();
    await server.disturb({ path: '/users/me', method: 'PUT', outcome: { status: 500 } });
    await press(page, 'Save');
    await expectNotice(page, 'An unexpected error occurred.');
    expect(await fileCalls()).toEqual(['b.pdf', 'PUT', 'uploaded', 'c.pdf', 'PUT', 'uploaded']);

    // Uploaded by a save that failed later on, it is known by the server's id all the same.
    await press(page, 'Delete c.pdf');
    await save(page, server);
    expect(await fileCalls()).toEqual(['DELETE']);
    await expect(shownFiles).toHaveText([/a\.pdf/, /b\.pdf/]);

    await edit(page);
    await press(page, 'Delete a.pdf');
    await server.disturb({ path: '/users/me/materials/*', method: 'DELETE', outcome: { status: 500 } });
    await press(page, 'Save');
    await expectNotice(page, 'A file could not be removed and is still public');
    await expectInFront(page, 'TrainerProfile');
    await expect(shownFiles).toHaveText([/a\.pdf/, /b\.pdf/]);

    await press(page, 'Settings');
    await press(page, 'Log out');
    await expectSignedOut(page);
    await trySignIn(page, anna);
    await page.getByRole('tab', { name: 'Search trainer' }).click();
    await page.getByRole('textbox').fill('Erik');
    await page.keyboard.press('Enter');
    await press(page, 'Erik Lundgren');
    await expect(shownFiles).toHaveText([/a\.pdf/, /b\.pdf/]);
  });
});
