import type { Horse, HorseAllowedActions } from '@/core/api';

/** For tests: a horse whose name is also its id, with all rights but those taken away. */
export const testHorse = (
  name: string,
  more: Partial<Horse> = {},
  rights: Partial<HorseAllowedActions> = {},
): Horse => ({
  id: name,
  name,
  ownerId: 'anna',
  isFavourite: false,
  isSharedWithMe: false,
  isReadOnly: false,
  allowedActions: {
    createEvents: true,
    createBooking: true,
    updateHorse: true,
    updateEvents: true,
    deleteEvents: true,
    readEventsAttachments: true,
    privateNotes: true,
    ...rights,
  },
  ...more,
});
