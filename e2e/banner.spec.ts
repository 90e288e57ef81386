import type { Page } from '@playwright/test';
import { expect, test } from './journey';
import { anna, endSignIn, expectInFront, goBack, signIn, trySignIn } from './steps';

const STATUS_BAR = 40;

const banner = { text: 'Your trainers have news', icon: 'calendar', screen: 'FavouritesList' };

const openSearch = (page: Page) => page.getByRole('tab', { name: 'Search trainer' }).click();

const topOf = async (page: Page, heading: string) =>
  (await page.getByRole('heading', { name: heading }).boundingBox())?.y ?? Number.NaN;

test('the banner leads Anna to its screen and, once closed, stays away until she signs in again', async ({
  page,
  server,
}) => {
  await server.control('PATCH', 'settings', { headerBanner: banner });
  await signIn(page, anna);
  await page.evaluate((top) => window.tovanikDriver?.setInsets({ top, bottom: 0, left: 0, right: 0 }), STATUS_BAR);
  await openSearch(page);

  const message = page.getByRole('button', { name: banner.text });
  await expect(message.locator('img')).toHaveAttribute('src', /premium/);
  await message.click();
  await expectInFront(page, 'FavouritesList');
  expect(await page.evaluate(() => window.tovanikDriver?.calls('attributionEvent'))).toContainEqual(
    expect.objectContaining({ name: 'FavouritesList banner Click' }),
  );

  const strip = await message.boundingBox();
  expect(strip?.y).toBe(STATUS_BAR);
  expect((await topOf(page, 'My favorite trainers')) - STATUS_BAR).toBeLessThan((strip?.height ?? 0) + STATUS_BAR);

  await page.getByRole('button', { name: 'Close' }).click();
  await expect(message).toBeHidden();
  expect(await topOf(page, 'My favorite trainers')).toBeGreaterThan(STATUS_BAR);
  await goBack(page);
  await openSearch(page);
  await expect(page.getByRole('heading', { name: 'Search trainer' })).toBeVisible();
  await expect(message).toBeHidden();

  await endSignIn(page, server, anna);
  await trySignIn(page, anna);
  await openSearch(page);
  await expect(message).toBeVisible();
});
