import type { AddBank as English } from '../en/AddBank';
import type { TextsLike } from '../types';

export const AddBank: TextsLike<typeof English> = {
  EMPTY_COUNTRY: 'Välj land',
  EMPTY_CURRENCY: 'Välj valuta',
  EMPTY_BANK_ACCOUNT: 'Ange bankkonto',
  BANK_DETAILS: 'Bankuppgifter',
  COUNTRY: 'Land',
  CURRENCY: 'Valuta',
  BANK_ACCOUNT: 'Bankkonto',
  ACCOUNT_NUMBER: 'IBAN',
  GO_TO_STRIPE: 'GÅ TILL STRIPE',
  ADDITIONAL_INFO_TEXT: 'Skapa ditt Stripe-konto för att kunna ta emot betalningar via Tovanik.',
  EXTERNAL_LINK: 'Extern länk',
  EXTERNAL_LINK_TEXT: 'Länken leder till en extern webbplats. Vill du gå vidare till Stripe?',
  PROCEED: 'GÅ VIDARE',
  EXTERNAL_LINK_EXPIRED:
    'Den externa länken har tyvärr gått ut. Du kommer tillbaka till Stripe genom att trycka på kugghjulet under Betalningar.',
  ACCOUNTS: 'KONTON',
  REMOVE_BANK: 'TA BORT BANKKONTO',
  REMOVE_BANK_NOTICE: 'Bankkontot kommer att tas bort, är du säker?',
  PREFERRED: 'Spara som förvalt för valutan',
  CANNOT_EDIT_PREFERRED_ACCOUNT: 'Du kan inte ändra eller ta bort ett bankkonto som är förvalt för en valuta',
  ADD_ACCOUNT: 'Lägg till konto',
  ACCOUNT_REGISTRATION_NOT_COMPLETE:
    'Du är inte klar med registreringen av ditt utbetalningskonto! \nGå till Betalningar för att slutföra den.',
  GO_TO_PAYMENTS: 'Gå till Betalningar',
  IBAN_EXPLANATION:
    'IBAN är ditt bankkontonummer i internationellt format. Det börjar med två bokstäver för landet, till exempel SE för Sverige. Du hittar det i din internetbank eller på ditt kontoutdrag.',
};
