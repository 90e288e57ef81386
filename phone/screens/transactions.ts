import { store } from '@/state/store';
import { invoiceIds } from '../../server/database/seedIds';
import { nothing, type Openings } from './opening';

export const transactions: Openings = {
  UnpaidInvoice: { params: { id: invoiceIds.open }, shows: 'Thank you for a good lesson!' },
  Receipt: { params: { id: invoiceIds.products }, shows: 'Dressage whip' },
  History: { shows: 'For previous month' },
  PayoutsScreen: { shows: /Payout date/ },
  AddBank: {
    params: {
      existingBankAccount: { id: 'ba', country: 'SE', currency: 'sek', last4: '1180', default_for_currency: false },
    },
    shows: 'Sweden',
  },
  StripeCountriesList: {
    params: async () => ({ countries: store.getState().shared.countries ?? [], onCountryChange: nothing }),
    shows: 'Denmark',
  },
  StripeInfo: { shows: 'Edit my KYC information' },
};
