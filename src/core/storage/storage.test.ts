import { AppStorage } from '@/core/storage';
import { keyValueStore } from '@/platform/key-value';
import { secureStore } from '@/platform/secure-store';

const REFRESH_TOKEN = '@TVK:RefreshToken';
const storedTokens = async () => [await secureStore.get(REFRESH_TOKEN), await keyValueStore.get(REFRESH_TOKEN)];

it('moves a refresh token of an earlier installation into the secure store', async () => {
  await keyValueStore.set(REFRESH_TOKEN, 'old');
  expect(await AppStorage.getRefreshToken()).toBe('old');
  expect(await storedTokens()).toEqual(['old', null]);
});

it('leaves no token in either store after a sign-out', async () => {
  await AppStorage.setRefreshToken('new');
  await keyValueStore.set(REFRESH_TOKEN, 'old');
  await AppStorage.setRefreshToken('');
  expect(await storedTokens()).toEqual([null, null]);
  expect(await AppStorage.getRefreshToken()).toBeNull();
});

it('keeps until when a prompt is put off, to the millisecond', async () => {
  expect(await AppStorage.getNotNowDate('push')).toBeNull();
  const date = new Date(1_700_000_000_123);
  await AppStorage.setNotNowDate('push', date);
  expect(await AppStorage.getNotNowDate('push')).toEqual(date);
});

it('reads an assigned property in the next step already', async () => {
  expect(await AppStorage.horseEventTypesDifferenceTooltipShownFirstTime).toBeNull();
  AppStorage.horseEventTypesDifferenceTooltipShownFirstTime = 'shown';
  expect(await AppStorage.horseEventTypesDifferenceTooltipShownFirstTime).toBe('shown');
});
