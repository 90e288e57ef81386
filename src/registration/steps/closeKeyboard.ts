import { sleep } from '@/core/events';
import { keyboard } from '@/platform/keyboard';

/** Done when the form has what the field left behind. */
export const closeKeyboard = async () => {
  keyboard.dismiss();
  await sleep(0);
};
