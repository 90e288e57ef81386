import { hostedAddress } from '../browser/hostedAddress';
import type { PaymentSdkError } from './contract';
import { words } from './words.web';

/** Fails with a sentence for the person. */
export const askProvider = async <Answer>(path: string, body: object): Promise<Answer> => {
  const response = await fetch(hostedAddress(`payments/${path}`), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'Accept-Language': navigator.language },
    body: JSON.stringify(body),
  }).catch((cause: unknown) => {
    throw new Error(words.noConnection, { cause });
  });
  if (response.ok) return response.json();
  throw new Error(response.status === 402 ? (await response.json()).error : words.failed);
};

export const sdkError = (code: string, message: string): PaymentSdkError => ({
  code,
  message,
  localizedMessage: message,
});

export const errorOf = (failure: unknown) =>
  sdkError('Failed', failure instanceof Error ? failure.message : words.failed);
