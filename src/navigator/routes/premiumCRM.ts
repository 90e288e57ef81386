import { analyticsCRMNavigationOptions, premiumCRMHomeNavigationOptions } from '@/dashboard/headers';
import type { StackTable } from '../route';
import { withHeader } from '../withHeader';
import { notBuilt } from './notBuilt';
import { shared } from './shared';

export const premiumCRM: StackTable = {
  hasTabBar: true,
  routes: [
    {
      name: 'PremiumCRMHome',
      load: () => import('@/dashboard/home/PremiumCRM'),
      options: premiumCRMHomeNavigationOptions,
      waitsForFocus: true,
    },
    shared.studentCard,
    { ...shared.calendar, hasTabBar: false },
    { ...shared.newTimeSlot, hasTabBar: false },
    { ...shared.eventDetails, hasTabBar: false },
    { ...shared.groupEventDetails, hasTabBar: false },
    { ...shared.timeSlotDetails, hasTabBar: false },
    shared.payments,
    shared.addBank,
    shared.stripeCountriesList,
    { name: 'Sessions', load: notBuilt, options: withHeader('PremiumCRM.SESSIONS') },
    { name: 'Income', load: notBuilt, options: withHeader('PremiumCRM.INCOME') },
    shared.collectiveInvoices,
    { name: 'AnalyticsCRM', load: notBuilt, options: analyticsCRMNavigationOptions },
    shared.studentSessionsList,
    { name: 'StudentSearchList', load: notBuilt, options: withHeader('PremiumCRM.MY_STUDENTS') },
    shared.chat,
    shared.activityDetails,
    shared.activityInvoice,
    shared.history,
    shared.unpaidInvoice,
    shared.receipt,
    shared.payouts,
    shared.productInvoice,
    shared.riderSearchList,
    shared.bookReversed,
    shared.selectedUserTransactions,
  ],
};
