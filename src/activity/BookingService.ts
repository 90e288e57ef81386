import type { ActivityRecord, BulkOperation } from '@/core/api';
import { WriteKeys } from '@/core/api/idempotency';
import { logUnhandled } from '@/core/log';
import { expireCalendar } from '@/state/calendar';
import { getStore } from '@/state/getStore';
import { runOperation } from './operations/runOperation';

const Operation = { ACCEPT: 'accept', DECLINE: 'decline', CANCEL: 'cancel' } as const;

const listeners: (() => void)[] = [];

const notifyListeners = () => {
  // A calendar may be open in another tab.
  getStore().dispatch(expireCalendar());
  for (const listener of [...listeners]) {
    try {
      listener();
    } catch (error) {
      logUnhandled('BookingService')(error);
    }
  }
};

const idsAtWork = new Set<string>();
/** A card whose answer got lost stays, and its buttons are pressed again. */
const keysOfCards = new WeakMap<ActivityRecord, WriteKeys>();

const start = (operation: BulkOperation) => async (activity: ActivityRecord) => {
  // A second press would put the same question behind the first one's dialogs.
  if (idsAtWork.has(activity.id)) return false;
  idsAtWork.add(activity.id);
  const keys = keysOfCards.get(activity) ?? new WriteKeys();
  keysOfCards.set(activity, keys);
  try {
    return await keys.during(() => runOperation(operation, activity, notifyListeners));
  } finally {
    idsAtWork.delete(activity.id);
  }
};

/**
 * The one place where a booking is answered or withdrawn. Each operation has its own dialogs and tells of its own
 * failures; it gives true when all that the person asked for was done.
 */
export const BookingService = {
  Operation,
  acceptActivity: start(Operation.ACCEPT),
  declineActivity: start(Operation.DECLINE),
  cancelActivity: start(Operation.CANCEL),

  /**
   * Hears of every booking that an operation has changed, or has found changed, after the last dialog. Gives the
   * function that removes it.
   */
  addOperationCompleteListener: (listener: () => void) => {
    listeners.push(listener);
    return () => {
      const index = listeners.indexOf(listener);
      if (index >= 0) listeners.splice(index, 1);
    };
  },
};
