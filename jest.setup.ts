// A recycling list draws only what it measures in sight, and the test window measures nothing.
import '@shopify/flash-list/jestSetup';
import { configure } from '@testing-library/dom';
import { loadSwedish, translations } from '@/core/i18n/dictionaries';
import { english } from '@/core/i18n/texts/en';
import { connectSessionServices } from '@/state/session/sessionServices';

// A part of a screen is drawn without the code that brings its texts.
translations.en = english;
beforeAll(loadSwedish);

// Screens wait for a real server, which a busy machine holds up for more than the usual second.
configure({ asyncUtilTimeout: 30_000 });

jest.mock('@/platform/stored-files', () => ({
  storedFiles: jest.requireActual('@/platform/stored-files/inMemory.testing').createFilesInMemory(),
}));

// As a Swedish phone, wherever the tests run.
jest.mock('@/platform/device', () => {
  const { device } = jest.requireActual('@/platform/device');
  return { device: Object.assign(device, { uses24HourClock: () => true }) };
});

/** The test window draws nothing, so nothing changes its size. */
globalThis.ResizeObserver ??= class {
  observe = () => undefined;
  unobserve = () => undefined;
  disconnect = () => undefined;
};

// Tests sign in and out without the app around them.
connectSessionServices({
  loadScreens: async () => undefined,
  offerPushPrompt: async () => undefined,
  forgetInvitation: () => undefined,
  tagPushUser: () => undefined,
  forgetPushUser: () => undefined,
  startUploads: () => undefined,
  stopUploads: () => undefined,
  finishInterruptedRide: async () => undefined,
  tellOfMissingFiles: async () => undefined,
  sendUnsentMessages: async () => undefined,
});
