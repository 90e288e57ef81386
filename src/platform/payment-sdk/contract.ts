/** `code` is "Canceled", "Failed" or a rarer one. No secret stands in it, so it may be logged. */
export type PaymentSdkError = { code: string; message: string; localizedMessage?: string };

export type PaymentIntentStatus =
  | 'Succeeded'
  | 'RequiresPaymentMethod'
  | 'RequiresConfirmation'
  | 'RequiresAction'
  | 'RequiresCapture'
  | 'Processing'
  | 'Canceled'
  | 'Unknown';

/** The `code` of the last error is the bank's reason, such as "card_declined". */
export type PaymentIntent = { id: string; status: PaymentIntentStatus; lastPaymentError?: PaymentSdkError };

export type PaymentIntentOutcome =
  { paymentIntent: PaymentIntent; error?: undefined } | { paymentIntent?: undefined; error: PaymentSdkError };

export type PaymentSheetReport = { error?: PaymentSdkError };

export type PaymentSheetSetup = {
  customerId: string;
  customerEphemeralKeySecret: string;
  setupIntentClientSecret: string;
  merchantDisplayName: string;
};

/** The payment provider's own code. What goes wrong with a card is reported, not thrown. */
export type PaymentSdk = {
  initialize(options: { publishableKey: string; urlScheme: string; merchantIdentifier: string }): Promise<void>;
  initPaymentSheet(setup: PaymentSheetSetup): Promise<PaymentSheetReport>;
  /** The card is saved when no error is reported. */
  presentPaymentSheet(): Promise<PaymentSheetReport>;
  /** Shows the bank's 3-D Secure page. */
  handleNextAction(clientSecret: string): Promise<PaymentIntentOutcome>;
  retrievePaymentIntent(clientSecret: string): Promise<PaymentIntentOutcome>;
};
