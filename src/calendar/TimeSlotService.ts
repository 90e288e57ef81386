import { ErrorDialog } from '@/components/dialogs/ErrorDialog';
import { HttpStatus } from '@/components/dialogs/httpStatus';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import type { CalendarTimeSlot, ConflictResolutionMode, TimeSlotRequest, TimeSlotUpdate } from '@/core/api';
import { isApiFailure } from '@/core/api/types';
import type { DayKey } from '@/core/format';
import { t } from '@/core/i18n';
import { createLogger } from '@/core/log';
import { invalidateActivities } from '@/state/activities';
import { deleteTimeSlot as removeTimeSlot, saveTimeSlot, updateTimeSlotHandler } from '@/state/calendar';
import { getStore } from '@/state/getStore';
import { Collision } from './time-slot/dialogs/Collision';
import { Overlap } from './time-slot/dialogs/Overlap';
import { askSingleOrSeries } from './time-slot/dialogs/SingleOrSeriesDialog';

const logger = createLogger('TimeSlotService');

const ResultStatus = {
  CANCEL: 'CANCEL',
  ERROR: 'ERROR',
  SUCCESS_WITHOUT_CONFLICTS: 'SUCCESS_WITHOUT_CONFLICTS',
  SUCCESS_WITH_CONFLICTS: 'SUCCESS_WITH_CONFLICTS',
} as const;

export type TimeSlotSuccess = {
  isSuccess: true;
  status: 'SUCCESS_WITHOUT_CONFLICTS' | 'SUCCESS_WITH_CONFLICTS';
  /** The slot that now holds what was written. */
  timeSlotId: string;
};

export type TimeSlotResult =
  TimeSlotSuccess | { isSuccess: false; status: 'CANCEL' } | { isSuccess: false; status: 'ERROR'; wasShown: boolean };

const CANCELLED: TimeSlotResult = { isSuccess: false, status: ResultStatus.CANCEL };

const conflictsOf = (error: unknown): CalendarTimeSlot[] | undefined => {
  const response = isApiFailure(error) ? error.response : undefined;
  return response?.status === HttpStatus.CONFLICT && Array.isArray(response.data) ? response.data : undefined;
};

const isTimeSlot = ({ id, timeSlotId }: CalendarTimeSlot) => id === timeSlotId;

type Write = {
  /** Resolves with the id of the slot. */
  send(mode: ConflictResolutionMode): Promise<string>;
  isSeries: boolean;
  /** Whether another time slot can be in its way. */
  takesTime: boolean;
  log: {
    failed(error: unknown): void;
    conflict?(data: CalendarTimeSlot[]): void;
    dismissed: string;
    resolving?: Partial<Record<ConflictResolutionMode, string>>;
    resolvingFailed(error: unknown): void;
  };
};

/** Writes at once where nothing is in the way; else the trainer chooses, and the same write is sent again. */
const validateAndWrite = async (write: Write): Promise<TimeSlotResult> => {
  try {
    const timeSlotId = await write.send('conflict_validation');
    return { isSuccess: true, status: ResultStatus.SUCCESS_WITHOUT_CONFLICTS, timeSlotId };
  } catch (error) {
    const conflicts = conflictsOf(error);
    if (conflicts) return resolveConflicts(write, conflicts);
    write.log.failed(error);
    return { isSuccess: false, status: ResultStatus.ERROR, wasShown: false };
  }
};

const resolveConflicts = async (
  { send, isSeries, takesTime, log }: Write,
  conflicts: CalendarTimeSlot[],
): Promise<TimeSlotResult> => {
  log.conflict?.(conflicts);
  if (takesTime && conflicts.some(isTimeSlot)) {
    logger.trace('Conflict with time slot');
    await promiseDialog(Collision);
    return CANCELLED;
  }
  const choice = await promiseDialog(Overlap, {
    conflictingActivities: conflicts,
    showUpdateOnlyEmptySlotsButton: isSeries,
  });
  // A dialog that was taken away, as at a sign-out, gives no answer: that cancels nobody's booking.
  if (!choice || choice === Overlap.Result.CANCEL) {
    logger.trace(log.dismissed);
    return CANCELLED;
  }
  const mode =
    choice === Overlap.Result.UPDATE_ONLY_FREE_SLOTS ? 'update_only_empty_slots' : 'cancel_conflict_bookings';
  const step = log.resolving?.[mode];
  if (step) logger.trace(step);
  try {
    const timeSlotId = await send(mode);
    // The activity lists still hold the cancelled bookings.
    if (mode === 'cancel_conflict_bookings') getStore().dispatch(invalidateActivities());
    return { isSuccess: true, status: ResultStatus.SUCCESS_WITH_CONFLICTS, timeSlotId };
  } catch (error) {
    log.resolvingFailed(error);
    await promiseDialog(ErrorDialog);
    return { isSuccess: false, status: ResultStatus.ERROR, wasShown: true };
  }
};

const savingLog = (requestData: object) => ({
  conflict: (data: CalendarTimeSlot[]) => logger.trace('Time slot saving conflict', { requestData, data }),
  resolvingFailed: (e: unknown) => logger.error('Unexpected error when resolving conflicts', { e }),
});

const createTimeSlot = (requestData: TimeSlotRequest) => {
  logger.trace('Saving time slot begin');
  return validateAndWrite({
    send: (mode) => getStore().dispatch(saveTimeSlot(requestData, mode)),
    isSeries: false,
    takesTime: true,
    log: {
      ...savingLog(requestData),
      failed: (error) => logger.error('Unexpected error when creating time slot', { error, requestData }),
      dismissed: 'Create conflict dismiss',
      resolving: { cancel_conflict_bookings: 'Cancel activities & create time slot' },
    },
  });
};

const editTimeSlot = ({ isSingle, ...requestData }: TimeSlotUpdate & { isSingle: boolean }) =>
  validateAndWrite({
    send: (mode) => getStore().dispatch(updateTimeSlotHandler(requestData, isSingle, mode)),
    isSeries: !isSingle,
    takesTime: true,
    log: {
      ...savingLog(requestData),
      failed: (error) => logger.error('Unexpected error when saving time slot', { error, requestData }),
      dismissed: 'Edit conflict dismiss',
      resolving: {
        update_only_empty_slots: 'Upading only free slots',
        cancel_conflict_bookings: 'Cancel activities & update time slot',
      },
    },
  });

/** `enabled` tells that the slot belongs to a series. */
type Deletion = { id: string; enabled: boolean; trainerId: string; date: DayKey };

const deleteTimeSlot = async ({ id, enabled, trainerId, date }: Deletion) => {
  const isSingle = enabled ? await askSingleOrSeries(t('Calendar.DELETE')) : true;
  if (isSingle === undefined) return CANCELLED;
  const requestData = { id, timeslot: { trainerId, date } };
  logger.trace('Delete time slot begin', { requestData, isSingle });
  return validateAndWrite({
    send: async (mode) => {
      await getStore().dispatch(removeTimeSlot(requestData, isSingle, mode));
      return id;
    },
    isSeries: !isSingle,
    takesTime: false,
    log: {
      failed: (error) => logger.error('Unexpected error when deleting time slot', { error, id }),
      dismissed: 'Delete conflict dismiss',
      resolvingFailed: (error) =>
        logger.error('Unexpected error when deleting time slot with conflicts', { error, id }),
    },
  });
};

export const TimeSlotService = { createTimeSlot, editTimeSlot, deleteTimeSlot, ResultStatus };
