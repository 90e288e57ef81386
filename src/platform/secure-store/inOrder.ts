import type { SecureStore } from './contract';

/** Encrypting takes its time, and a sign-out must not be overtaken by the write before it. */
export const inOrder = (store: SecureStore): SecureStore => {
  let last: Promise<unknown> = Promise.resolve();

  const afterTheLast = <Result>(operation: () => Promise<Result>): Promise<Result> => {
    const result = last.then(operation);
    // The caller hears of a failure; the next operation doesn't depend on it.
    last = result.catch(() => undefined);
    return result;
  };

  return {
    get: (name) => afterTheLast(() => store.get(name)),
    set: (name, text) => afterTheLast(() => store.set(name, text)),
    remove: (name) => afterTheLast(() => store.remove(name)),
  };
};
