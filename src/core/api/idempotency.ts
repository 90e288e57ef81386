/** It need only differ from the person's other keys. A browser makes UUIDs on secure pages alone. */
const newKey = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;

let keyOfRunningCall: string | undefined;

/**
 * The server carries out a write once for a key, and answers a repeat as it did the first time. Writes that the app
 * doesn't repeat have one too: the phone's network code may send them again by itself.
 */
export const idempotencyHeader = () => ({ 'Idempotency-Key': keyOfRunningCall ?? newKey() });

/** However often the result is called, the server takes it for one write. `call` must send before its first wait. */
export const repeatable = <Result>(call: () => Promise<Result>) => {
  const key = newKey();
  return () => {
    keyOfRunningCall = key;
    try {
      return call();
    } finally {
      keyOfRunningCall = undefined;
    }
  };
};
