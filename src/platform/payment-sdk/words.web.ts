import { isSwedish } from '../browser/words';

const english = {
  testMark: 'TEST MODE · No real card is taken and no money moves',
  addCard: 'Add a card',
  number: 'Card number',
  expiry: 'Expiry (MM/YY)',
  cvc: 'CVC',
  testCards: 'Or fill in a test card',
  accepted: 'Accepted',
  secure: 'Needs 3-D Secure',
  declined: 'Declined',
  save: 'Save card',
  bank: 'Test bank · 3-D Secure',
  question: (payee: string, last4: string) => `Pay to ${payee} with the card ending in ${last4}?`,
  approve: 'Approve',
  cancelled: 'The payment was cancelled.',
  failed: 'Something went wrong. Please try again.',
  noConnection: 'No connection. Please try again.',
};

const swedish: typeof english = {
  testMark: 'TESTLÄGE · Inga riktiga kort tas emot och inga pengar dras',
  addCard: 'Lägg till ett kort',
  number: 'Kortnummer',
  expiry: 'Giltigt till (MM/ÅÅ)',
  cvc: 'CVC',
  testCards: 'Eller fyll i ett testkort',
  accepted: 'Godkänns',
  secure: 'Kräver 3-D Secure',
  declined: 'Nekas',
  save: 'Spara kort',
  bank: 'Testbanken · 3-D Secure',
  question: (payee, last4) => `Betala till ${payee} med kortet som slutar på ${last4}?`,
  approve: 'Godkänn',
  cancelled: 'Betalningen avbröts.',
  failed: 'Något gick fel. Försök igen.',
  noConnection: 'Ingen anslutning. Försök igen.',
};

/** What the provider's and the bank's own screens would say. */
export const words = isSwedish ? swedish : english;
