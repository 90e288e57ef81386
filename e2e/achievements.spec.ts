import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { button, expectTabs, goBack, openApp, press, shown, trySignIn } from './steps';

const newRider = { role: 'Rider', email: 'moa@example.com', password: 'first-ride' } as const;

const popup = (page: Page) => page.getByRole('dialog').filter({ hasText: 'Congratulations!' });

test('a first training earns a rosette; popups come in turn until the rider goes to her achievements', async ({
  page,
  server,
}) => {
  const data = { ...newRider, type: newRider.role, name: 'Moa Ek', country: 'Sweden' };
  const { id } = await (await page.request.post(`${server.address}/users`, { data })).json();
  await server.control('PATCH', `accounts?role=Rider&email=${newRider.email}`, {
    onboarded: true,
    hasPassedOnboardingQuestionary: true,
  });
  const moa = await server.as(newRider);
  await openApp(page);
  await trySignIn(page, newRider);
  await press(page, 'OK');
  await expectTabs(page);
  const announce = (achievementHeading: string) =>
    server.control('POST', 'push', {
      tag: { key: 'rider_id', value: id },
      notification: { title: achievementHeading, body: '', additionalData: { achievementHeading } },
    });

  await expect.poll(() => announce('Early bird')).toEqual({ reached: 1 });
  await expect(popup(page).getByRole('heading')).toHaveText('Early bird');
  await expect(popup(page)).not.toContainText(/\d|NaN/);

  const horseId = (await moa('POST', '/trainingDiary/horses', { name: 'Dimma' })).json();
  const training = { horseId, start: new Date().toISOString(), duration: 30, trainingType: 4 };
  expect((await moa('POST', '/trainingDiary/event/logged', training)).statusCode).toBe(200);
  await announce('Night owl');

  await popup(page).getByRole('button', { name: 'Not now' }).click();
  await expect(popup(page).getByRole('heading')).toHaveText('First entry');
  await press(page, 'Go to achievements');
  await expect(shown(page, 'You have 1 reward out of 10')).toBeVisible();
  await expect(shown(page, 'Congratulations!')).toHaveCount(0);

  await expect(button(page, 'Keeping at it')).toBeDisabled();
  await press(page, 'First entry');
  await expect(popup(page)).toContainText('You logged your first training!');
  await goBack(page);
  await expect(popup(page)).toHaveCount(0);
  await expect(page.getByRole('heading', { name: 'My achievements' })).toBeVisible();
});
