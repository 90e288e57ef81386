import { createSerialExecutor } from '../serial-executor';
import type { SecureStore } from './contract';

/** Encrypting takes its time, and a sign-out must not be overtaken by the write before it. */
export const inOrder = (store: SecureStore): SecureStore => {
  const inTurn = createSerialExecutor();
  return {
    get: (name) => inTurn(() => store.get(name)),
    set: (name, text) => inTurn(() => store.set(name, text)),
    remove: (name) => inTurn(() => store.remove(name)),
  };
};
