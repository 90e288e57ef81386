import { type ApiFailure, failureText } from '@/core/api/types';
import { t } from '@/core/i18n/first';

type Options<Fallback> = {
  /** What the slice shows when the server gave no text of its own; the translated "General.SERVER_ERROR" if left out. */
  fallback?: Fallback;
  /** Takes an empty or null `error` of the answer as it is, which shows no message. */
  keepEmpty?: boolean;
};

const hasErrorField = (error: ApiFailure) => {
  const data = error.response?.data;
  return typeof data === 'object' && data !== null && 'error' in data;
};

/** The text that a slice keeps of a failed request. */
export const errorText = <Fallback extends string | null = string>(
  error: ApiFailure,
  { fallback, keepEmpty = false }: Options<Fallback> = {},
): string | Fallback | null => {
  const text = failureText(error);
  if (keepEmpty && hasErrorField(error)) return text ?? null;
  return text || (fallback === undefined ? t('General.SERVER_ERROR') : fallback);
};
