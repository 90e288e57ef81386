import type { AppStore } from './types';

let saved: AppStore | undefined;

export const saveStore = (store: AppStore) => {
  saved = store;
};

/** The store, for code outside the screens. */
export const getStore = (): AppStore => {
  if (!saved) throw new Error('The store is not created yet.');
  return saved;
};
