import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  type SecureStoreOptions,
  setItemAsync,
} from 'expo-secure-store';
import { Platform } from 'react-native';
import { keyValueStore } from '../key-value';
import { newUuid } from '../uuid';
import { inOrder } from './inOrder';

const INSTALLATION = '@TVK:Installation';

let installation: string | undefined;

const nameInstallation = async () => {
  const made = newUuid();
  await keyValueStore.set(INSTALLATION, made);
  installation = made;
  return made;
};

const findInstallation = async () => {
  installation ??= (await keyValueStore.get(INSTALLATION)) ?? undefined;
  return installation ?? nameInstallation();
};

const options = async (): Promise<SecureStoreOptions> => ({
  // A push or a ride may start the app while the phone is locked.
  keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  // An iPhone's keychain outlives the app: whoever installs it again would be signed in as the last person.
  keychainService: await findInstallation(),
});

/** The keychain takes letters, digits, ".", "-" and "_" only. */
const entryName = (name: string) => encodeURIComponent(name).replace(/[^\w.-]/g, '.');

const read = async (name: string) => getItemAsync(entryName(name), await options());
const write = async (name: string, text: string) => setItemAsync(entryName(name), text, await options());

/** Some Android phones refuse now and then what they do a moment later. */
const tryTwice = <Answer>(attempt: () => Promise<Answer>) => attempt().catch(attempt);

export const secureStore = inOrder({
  get: (name) => tryTwice(() => read(name)),
  set: (name, text) =>
    tryTwice(() => write(name, text)).catch(async (error) => {
      if (Platform.OS !== 'android') throw error;
      // An update of the phone may have spoilt the key for good. Under another name it makes a new one, and all other
      // entries are lost.
      await nameInstallation();
      await write(name, text);
    }),
  remove: async (name) => deleteItemAsync(entryName(name), await options()),
});
