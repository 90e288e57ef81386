import type { Country } from '@/core/api';
import type { Undescribed } from '@/navigator/paramShapes';

export type PaymentsRouteParams = {
  Payments: { showOnboardingMessage?: boolean } | undefined;
  StripeInfo: Undescribed;
  AddBank: Undescribed;
  StripeCountriesList: { countries: Country[]; onCountryChange: (country: Country) => void };
  PayoutsScreen: Undescribed;
};
