import { Platform } from 'react-native';

/** The payment provider's own code on the phone. */
export const paymentSdk = {
  /** True when the link was the way back from a bank's page and needs nothing more. */
  handleUrl: async (url: string): Promise<boolean> => {
    if (Platform.OS !== 'ios') return false;
    const { handleURLCallback } = await import('@stripe/stripe-react-native');
    return handleURLCallback(url);
  },
};
