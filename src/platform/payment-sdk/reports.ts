import type { PaymentIntentOutcome, PaymentIntentStatus, PaymentSdkError, PaymentSheetReport } from './contract';

/** As the package hands them over: a native failure lacks fields that its types promise. */
type RawError = { code?: string | null; message?: string | null; localizedMessage?: string | null };
type RawIntent = { id: string; status: PaymentIntentStatus; lastPaymentError?: RawError | null };

/** The provider quotes a secret that it refuses. */
const withoutSecrets = (text: string) => text.replace(/\b(\w+_secret_|ek_)\w+/g, '[secret]');

const plainError = ({ code, message, localizedMessage }: RawError): PaymentSdkError => ({
  code: code ?? '',
  message: withoutSecrets(message ?? ''),
  localizedMessage: withoutSecrets(localizedMessage || message || ''),
});

export const sheetReport = ({ error, didCancel }: { error?: RawError; didCancel?: boolean }): PaymentSheetReport => {
  if (error) return { error: plainError(error) };
  return didCancel ? { error: plainError({ code: 'Canceled' }) } : {};
};

/** Leaves out the client secret, which the package's intent carries. */
export const intentOutcome = (outcome: { paymentIntent?: RawIntent; error?: RawError }): PaymentIntentOutcome => {
  if (outcome.error || !outcome.paymentIntent) return { error: plainError(outcome.error ?? { code: 'Unknown' }) };
  const { id, status, lastPaymentError } = outcome.paymentIntent;
  return { paymentIntent: { id, status, ...(lastPaymentError && { lastPaymentError: plainError(lastPaymentError) }) } };
};
