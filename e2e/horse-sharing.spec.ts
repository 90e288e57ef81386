import type { Page } from '@playwright/test';
import { friendSignIn } from '../server/database/accounts';
import { friendId, horseIds } from '../server/database/seedIds';
import { searchToInvite } from './diarySteps';
import { expect, test } from './journey';
import { anna, button, expectInFront, horse, openDiary, restartApp, shown, signIn } from './steps';

const SHARE = `/trainingDiary/horses/${horseIds.saga}/share`;
const refusal = { times: 1, outcome: { status: 500, body: {} } };

const person = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) });

const openSharing = async (page: Page) => {
  await signIn(page, anna);
  await openDiary(page);
  await button(page, 'Share horse').click();
};

test('Anna lets Lisa write in the diary of Saga, and takes it back', async ({ page, server, browser }) => {
  test.slow();
  await openSharing(page);
  await searchToInvite(page, 'Anna');
  await person(page, 'Anna').click();
  await expect(shown(page, "You're the only person who has access to the horse.")).toBeVisible();
  await searchToInvite(page, 'Lisa');
  await person(page, 'Lisa Holm').click();
  await shown(page, 'Read access').click();
  await page.getByRole('radio', { name: 'Write access' }).click();
  await searchToInvite(page, 'lisa@', 'E-mail');
  await person(page, 'Lisa Holm').click();

  await server.disturb({ method: 'PUT', path: SHARE, ...refusal });
  await button(page, 'Save').click();
  await button(page, 'OK').click();
  await button(page, 'Save').click();
  await expectInFront(page, 'TrainingDiaryHome');
  expect((await server.received(SHARE, 'PUT')).at(-1)?.body).toEqual({
    participants: [{ userId: friendId, accessLevel: 'readWrite' }],
  });

  const phoneOfLisa = await browser.newContext();
  const lisa = await phoneOfLisa.newPage();
  await signIn(lisa, friendSignIn);
  await openDiary(lisa);
  await button(lisa, 'Manage horses').click();
  await shown(lisa, /^Shared by Anna/).click();
  await expect(lisa.getByRole('textbox', { name: 'Weight' })).not.toBeEditable();
  await expect(lisa.getByRole('button', { name: /^(Clear|Save|DELETE)/ })).toHaveCount(0);
  await lisa.getByRole('tab', { name: 'Daily feed' }).click();
  await expect(person(lisa, 'Breakfast')).toBeVisible();
  await expect(person(lisa, '(Lunch|Add new|Share)')).toHaveCount(0);
  await person(lisa, 'Night').click();
  await expect(lisa.getByRole('textbox')).toHaveCount(3);
  await button(lisa, 'Back').click();
  await button(lisa, 'Back').click();
  await horse(lisa, 'Saga').click();
  await expect(button(lisa, 'Share horse')).toBeDisabled();
  await expect(button(lisa, 'New activity')).toBeEnabled();

  for (const way of ['Back', 'Save']) {
    await button(page, 'Share horse').click();
    await button(page, 'DELETE, Lisa Holm').click();
    await button(page, way).click();
    await expectInFront(page, 'TrainingDiaryHome');
  }
  await restartApp(lisa);
  await lisa.getByRole('tab', { name: 'My diary' }).click();
  await expect(horse(lisa, 'Max')).toBeChecked();
  await expect(horse(lisa, 'Saga')).toBeHidden();
  await phoneOfLisa.close();
});

test('Somebody without an account is invited at once, and a link is made at the chosen level', async ({
  page,
  server,
}) => {
  await server.disturb({ method: 'GET', path: SHARE, ...refusal });
  await openSharing(page);
  await button(page, 'Try again').click();
  await button(page, 'Invite Tovanik user').click();
  await expectInFront(page, 'ShareHorseSearchUsers');
  // The second press comes before the screen has gone, and must not close the list behind it.
  await button(page, 'Back').evaluate((back: HTMLElement) => [back.click(), back.click()]);
  await searchToInvite(page, '+46 73 000 11 22', 'Phone');
  await expect(shown(page, 'No matching users found.')).toBeVisible();
  await button(page, 'Send invitation').click();

  await page.getByRole('radio', { name: 'Email' }).click();
  await expect(page.getByRole('textbox')).toHaveValue('+46 73 000 11 22');
  await page.getByRole('textbox').fill(friendSignIn.email);
  await button(page, 'Send invitation').click();
  await expect(shown(page, 'Users with this email address are already registered')).toBeVisible();
  await page.getByRole('radio', { name: 'Phone' }).click();
  await page.getByRole('textbox').fill('+46 73 000 11 22');
  await page.getByRole('textbox').press('Enter');
  await expect(button(page, '+46730001122 Invitation has been sent Read access')).toBeVisible();
  expect((await server.received(`${SHARE}/invite`)).at(-1)?.body).toEqual({
    email: null,
    phone: '+46 73 000 11 22',
    accessLevel: 'readOnly',
  });

  await server.disturb({ path: `${SHARE}/link`, ...refusal });
  for (const isRefused of [true, false]) {
    await button(page, 'Share with team').click();
    await page.getByRole('radio', { name: 'Full access' }).click();
    if (isRefused) await button(page, 'OK').click();
  }
  await expect
    .poll(() => page.evaluate(() => window.tovanikDriver?.calls('shared')))
    .toMatchObject([
      {
        title: 'Share with team',
        message: expect.stringMatching(/^Get access to my Trask Diary in Tovanik:\ntovanik:\/\/diary\?token=\S+$/),
      },
    ]);
  expect((await server.received(`${SHARE}/link`)).at(-1)?.body).toEqual({ accessLevel: 'fullAccess' });
});
