import { analyticsCRMNavigationOptions, premiumCRMHomeNavigationOptions } from '@/dashboard/headers';
import type { StackTable } from '../route';
import { withHeader } from '../withHeader';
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
    {
      name: 'Sessions',
      load: () => import('@/dashboard/sessions/Sessions'),
      options: withHeader('PremiumCRM.SESSIONS'),
    },
    { name: 'Income', load: () => import('@/dashboard/income/Income'), options: withHeader('PremiumCRM.INCOME') },
    shared.collectiveInvoices,
    {
      name: 'AnalyticsCRM',
      load: () => import('@/dashboard/analytics/AnalyticsCRM'),
      options: analyticsCRMNavigationOptions,
    },
    shared.studentSessionsList,
    {
      name: 'StudentSearchList',
      load: () => import('@/dashboard/students/StudentSearchList'),
      options: withHeader('PremiumCRM.MY_STUDENTS'),
    },
    shared.chat,
    shared.activityDetails,
    { ...shared.editTraining, hasTabBar: false },
    { ...shared.audioFeedback, hasTabBar: false },
    { ...shared.video, hasTabBar: false },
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
