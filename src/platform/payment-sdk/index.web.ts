/** The payment provider's own code on the phone. */
export const paymentSdk = {
  /** In a browser a bank's page comes back inside the provider's own frame, never by a link. */
  handleUrl: async (_url: string): Promise<boolean> => false,
};
