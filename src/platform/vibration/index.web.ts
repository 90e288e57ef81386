import { note } from '../browser/journal';

const PHONE_DEFAULT_MS = 400;

export const vibrate = () => {
  note('vibration', PHONE_DEFAULT_MS);
  navigator.vibrate?.(PHONE_DEFAULT_MS);
};
