import { Platform } from 'react-native';

/** Offers a link to the payment provider's code. True when it was the way back from a bank's page and needs nothing more. */
export const takePaymentReturn = async (url: string): Promise<boolean> => {
  if (Platform.OS !== 'ios') return false;
  const { handleURLCallback } = await import('@stripe/stripe-react-native');
  return handleURLCallback(url);
};
