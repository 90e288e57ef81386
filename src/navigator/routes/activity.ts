import { UserRole } from '@/core/settings';
import type { StackTable } from '../route';
import { shared } from './shared';

export const activity: StackTable = {
  hasTabBar: false,
  routes: [
    { name: 'ActivityHome', load: () => import('@/activity/Activity'), waitsForFocus: true, hasTabBar: true },
    shared.studentCard,
    { name: 'TrainingPublish', load: () => import('@/live-lesson/lesson/VideoAndAudio') },
    { name: 'PreCall', load: () => import('@/live-lesson/pre-call/PreCall') },
    { name: 'TrainingConnect', load: () => import('@/live-lesson/audio-lesson/TrainingConnect') },
    shared.calendar,
    shared.newTimeSlot,
    shared.eventDetails,
    shared.groupEventDetails,
    shared.timeSlotDetails,
    { ...shared.activityInvoice, role: UserRole.TRAINER },
    shared.chat,
    { ...shared.collectiveInvoices, role: UserRole.TRAINER },
    shared.bookReversed,
    shared.riderSearchList,
    shared.audioFeedback,
    shared.video,
    shared.streamingQuality,
    shared.editTraining,
    // The student card opens these three.
    shared.selectedUserTransactions,
    shared.studentSessionsList,
    shared.activityDetails,
    // A student's invoices open these, and have to lie behind them.
    { ...shared.unpaidInvoice, role: UserRole.TRAINER },
    { ...shared.receipt, role: UserRole.TRAINER },
    { ...shared.history, role: UserRole.TRAINER },
    { ...shared.productInvoice, role: UserRole.TRAINER },
    // An invoice leads to these when its trainer can't be paid yet, and waits behind them.
    { ...shared.payments, role: UserRole.TRAINER },
    { ...shared.addBank, role: UserRole.TRAINER },
    { ...shared.stripeCountriesList, role: UserRole.TRAINER },
    { ...shared.payouts, role: UserRole.TRAINER },
  ],
};
