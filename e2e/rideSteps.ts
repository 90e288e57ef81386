import { expect, type Page } from '@playwright/test';
import type { PlayedPosition } from '../src/platform/driver/driver';
import { button, shown } from './steps';

/** From the diary, with the horse selected, until the phone is asked for positions. `first` comes at that moment. */
export const startRide = async (page: Page, first?: PlayedPosition) => {
  await page.evaluate(() => {
    window.tovanikDriver?.forgetCalls();
    window.tovanikDriver?.setPermission('preciseLocation', 'granted');
  });
  const isWatching = page.evaluate(async (position) => {
    while (!window.tovanikDriver?.calls('locationWatch').includes('started')) {
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
    if (position) window.tovanikDriver.moveTo(position);
  }, first);
  await button(page, 'New activity').click();
  await button(page, 'Start GPS tracking').click();
  await isWatching;
  await expect(shown(page, 'GPS tracker is on')).toBeVisible();
};

export const quitButton = (page: Page) => button(page, 'Quit tracking');

/** The newest ride that the hub hasn't completed, as the phone keeps it. */
export const storedRide = (page: Page): Promise<{ eventId: string; points: object[] } | undefined> =>
  page.evaluate(() => JSON.parse(localStorage.getItem('@TVK:UnfinishedRides') ?? '[]').at(-1));

export const storedRideId = async (page: Page) => (await storedRide(page))?.eventId;

/** From the ride's event. */
export const openRoute = (page: Page) => button(page, 'See map overview').click();
