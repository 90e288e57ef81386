/*
 * Swedish texts for both sides of payments: riders who add a card to pay a trainer's invoice, and
 * trainers who pass Stripe's identity check in order to be paid. The trainer texts follow a
 * sequence, from business type through the KYC process to the bank details, and KYC_PASSED names
 * the bank details as the last step. Saving a card has separate texts for success, failure and the
 * case between them.
 */
import type { Payments as English } from '../en/Payments';
import type { TextsLike } from '../types';

/**
 * ADD_CARD_NOT_PREFERRED is that middle case: the card is saved but is not the default, and the
 * user is told to tap it. It must not read like ADD_CARD_ERROR_MESSAGE, which says the card could
 * not be added. The keys individual and company are also the values Stripe uses for an account's
 * business type, so only the words beside them are translated.
 */
export const Payments: TextsLike<typeof English> = {
  EMPTY:
    'Du har upptäckt en ny funktion - betalningar! Lägg till ditt kort här så betalar du enkelt och säkert tränarens faktura med ett klick.',
  STRIPE_KYC_INFO:
    'För att betalningarna ska vara säkra och följa lagen mot penningtvätt måste Stripe veta vem som tar emot pengarna. Det kallas kundkännedom, eller Know Your Customer (KYC).\n\nStripe måste identifiera:\n• dig, om du driver enskild firma\n• den som registrerar kontot, om du har ett bolag\n• alla som äger 25 % eller mer av bolaget\n• styrelsen och andra som bestämmer över bolaget\n\nHa din legitimation och ditt organisationsnummer till hands, så tar det bara några minuter.',
  DO_YOU_NEED_HELP: 'Behöver du hjälp?',
  LEAVE_CONTACT: 'Lämna telefonnummer eller e-postadress nedan så hör vi av oss så snart vi kan',
  LETS_GO_KYC: 'SÄTT IGÅNG MED KYC',
  EDIT_KYC: 'Ändra mina KYC-uppgifter',
  KNOW_YOUR_CUSTOMER: 'Kundkännedom (KYC)',
  CLEVER_DECISION: 'Smart beslut att samla allt om din verksamhet på ett ställe!',
  TRANSACT_YOUR_KYC:
    'Nu ska du gå igenom en KYC-process hos vår betalningspartner Stripe. Du behöver bara göra det en gång.',
  HELP: 'Hjälp',
  YOUR_PHONE_EMAIL_PLACEHOLDER: 'Telefonnummer eller e-post',
  FIRST_CARD_TITLE: 'Grattis – nu kan du ta emot betalningar!',
  FIRST_CARD_TEXT_01:
    'Du kan skicka fakturor för alla dina träningar under Aktiviteter, och från webbappen efter en digital lektion.',
  FIRST_CARD_TEXT_02: 'Uppmuntra dina elever att lägga till sitt betalkort och göra alla bokningar i Tovanik!',
  KYC_PASSED_TITLE: 'Bra jobbat!',
  KYC_PASSED:
    'KYC-processen är nu klar. Snart kan du ta emot betalningar tryggt och smidigt. Det sista du behöver göra är att fylla i dina bankuppgifter – sedan är du klar!',
  ADD_BANK_ACCOUNT: 'LÄGG TILL BANKKONTO',
  HELP_ALERT_TITLE: 'Din begäran om hjälp har skickats',
  SELECT_BUSINESS_TYPE: 'Välj företagsform',
  INDIVIDUAL_TYPE_DESCRIPTION: '- om du driver enskild firma',
  COMPANY_TYPE_DESCRIPTION: '- om du har ett registrerat bolag',
  ADD_CARD: 'Lägg till kort',
  ADD_CARD_ERROR: 'Fel',
  ADD_CARD_ERROR_MESSAGE: 'Vi kunde inte lägga till ditt kort',
  ADD_CARD_NOT_PREFERRED: 'Ditt kort är sparat, men vi kunde inte göra det förvalt. Tryck på kortet för att välja det.',
  CARD_NOT_CHANGED: 'Ditt förvalda kort har inte ändrats.',
  ADD_CARD_SUCCESS: 'Klart',
  ADD_CARD_SUCCESS_MESSAGE: 'Ditt betalsätt är sparat för kommande betalningar',
  BUSINESS_TYPE: {
    individual: 'Individuell',
    company: 'Företag',
  },
};
