import { loadSwedish } from '@/core/i18n/dictionaries';

beforeAll(loadSwedish);

/** The test window draws nothing, so nothing changes its size. */
globalThis.ResizeObserver ??= class {
  observe = () => undefined;
  unobserve = () => undefined;
  disconnect = () => undefined;
};
