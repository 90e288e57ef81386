import type { FirstTextKey } from './textKeys';
import { type TextValues, t as translate } from './translate';

export type { FirstTextKey } from './textKeys';

type Translate = {
  (key: FirstTextKey, options?: TextValues): string;
  /** For the messages of a form's schema, which may be no keys. */
  (key: string, options: TextValues & { defaultValue: string }): string;
};

/** For code that every start loads: it can name only the texts that are there before the sign-in. */
export const t: Translate = translate;
