/**
 * The only numbers that are taken. Their last four digits tell them apart, as nothing more is kept. A "declined" card
 * is saved like the others, and refused on the bank's page.
 */
export const testCards = [
  { number: '4242424242424242', brand: 'visa', kind: 'accepted' },
  { number: '4000000000003220', brand: 'visa', kind: 'secure' },
  { number: '4000000000000002', brand: 'visa', kind: 'declined' },
  { number: '5555555555554444', brand: 'mastercard', kind: 'accepted' },
  { number: '4000002500003155', brand: 'visa', kind: 'secure' },
  { number: '4000008400001629', brand: 'visa', kind: 'declined' },
] as const;

export const kindOfCard = (last4: string) => testCards.find(({ number }) => number.endsWith(last4))?.kind ?? 'declined';
