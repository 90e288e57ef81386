import { askToTryAgain } from '@/core/notify';

/** Only a browser fetches code while it runs; there the connection may be gone. */
const isConnectionLost = (error: unknown) => error instanceof Error && error.name === 'AsyncRequireError';

export const loadUntilItComes = async <Loaded>(load: () => Promise<Loaded>): Promise<Loaded> => {
  try {
    return await load();
  } catch (error) {
    if (!isConnectionLost(error)) throw error;
    await askToTryAgain();
    return loadUntilItComes(load);
  }
};
