import { AppStorage } from '@/core/storage';

/** Prompts that stay away for a while once they have been shown on this phone. */
export const NotNowModal = {
  PERMISSION_PN_GENERAL: 'PERMISSION_PN_GENERAL',
  PERMISSION_PN_ANALYTICS: 'PERMISSION_PN_ANALYTICS',
  PERMISSION_PN_DIARY_REMINDER: 'PERMISSION_PN_DIARY_REMINDER',
  PERMISSION_PN_BOOKING: 'PERMISSION_PN_BOOKING',
  PERMISSION_PN_PROPOSAL: 'PERMISSION_PN_PROPOSAL',
  PERMISSION_CALENDAR_BOOKING: 'PERMISSION_CALENDAR_BOOKING',
} as const;
export type NotNowModal = keyof typeof NotNowModal;

const HOUR = 3_600_000;

export const NotNowModalScheduler = {
  shouldShowModal: async (key: NotNowModal) => {
    const date = await AppStorage.getNotNowDate(key);
    return !date || Date.now() >= date.getTime();
  },
  delayModal: (key: NotNowModal, hours: number) => AppStorage.setNotNowDate(key, new Date(Date.now() + hours * HOUR)),
};
