import { UserRole } from '@/core/settings';
import type { StackTable } from '../route';
import { withHeader } from '../withHeader';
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
    {
      name: 'AudioFeedback',
      load: () => import('@/activity/spoken-feedback/AudioFeedback'),
      options: withHeader('AudioFeedback.YOUR_FEEDBACK'),
    },
    shared.video,
    shared.streamingQuality,
    shared.editTraining,
    // The student card opens these three.
    shared.selectedUserTransactions,
    shared.studentSessionsList,
    shared.activityDetails,
  ],
};
