/** In a browser a bank's page closes over the app, and never comes back by a link. */
export const takePaymentReturn = async (_url: string): Promise<boolean> => false;
