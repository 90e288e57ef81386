import type { BankAccount, Country } from '@/core/api';

export type PaymentsRouteParams = {
  Payments: { showOnboardingMessage?: boolean } | undefined;
  StripeInfo: undefined;
  /** `existingLength`: how many bank accounts the trainer had when the form was opened. */
  AddBank: { existingBankAccount?: BankAccount; existingLength?: number } | undefined;
  StripeCountriesList: { countries: Country[]; onCountryChange: (country: Country) => void };
  PayoutsScreen: undefined;
};
