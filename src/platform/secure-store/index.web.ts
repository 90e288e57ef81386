import type { SecureStore } from './contract';
import { keepKey, readKey, readText, removeText, writeText } from './database';
import { inOrder } from './inOrder';

const ALGORITHM = 'AES-GCM';

/** No script can read the key itself, not even ours: the browser only lends its use. */
const obtainKey = async () =>
  (await readKey()) ??
  keepKey(await crypto.subtle.generateKey({ name: ALGORITHM, length: 256 }, false, ['encrypt', 'decrypt']));

const encryptedStore: SecureStore = {
  get: async (name) => {
    const text = await readText(name);
    if (!text) return null;
    const bytes = await crypto.subtle.decrypt({ name: ALGORITHM, iv: text.iv }, await obtainKey(), text.bytes);
    return new TextDecoder().decode(bytes);
  },
  set: async (name, text) => {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const plain = new TextEncoder().encode(text);
    await writeText(name, {
      iv,
      bytes: await crypto.subtle.encrypt({ name: ALGORITHM, iv }, await obtainKey(), plain),
    });
  },
  remove: removeText,
};

const createMemoryStore = (): SecureStore => {
  const texts = new Map<string, string>();
  return {
    get: async (name) => texts.get(name) ?? null,
    set: async (name, text) => {
      texts.set(name, text);
    },
    remove: async (name) => {
      texts.delete(name);
    },
  };
};

// Browsers encrypt only for pages that came over a safe connection; elsewhere a credential lasts as long as the page.
export const secureStore = inOrder(crypto.subtle ? encryptedStore : createMemoryStore());
