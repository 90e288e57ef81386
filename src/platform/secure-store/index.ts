import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  type SecureStoreOptions,
  setItemAsync,
} from 'expo-secure-store';
import { inOrder } from './inOrder';

// A push or a ride may start the app while the phone is locked.
const options: SecureStoreOptions = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The keychain takes letters, digits, ".", "-" and "_" only. */
const entryName = (name: string) => encodeURIComponent(name).replace(/[^\w.-]/g, '.');

export const secureStore = inOrder({
  get: (name) => getItemAsync(entryName(name), options),
  set: (name, text) => setItemAsync(entryName(name), text, options),
  remove: (name) => deleteItemAsync(entryName(name), options),
});
