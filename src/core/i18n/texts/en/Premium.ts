export const Premium = {
  PREMIUM: 'Premium',
};
