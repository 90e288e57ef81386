import { ErrorDialog } from '@/components/dialogs/ErrorDialog';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import { type TimeSlotResult, TimeSlotService } from '../TimeSlotService';

/** The service says nothing when a write's first request fails. */
export const showUntoldFailure = async (result: TimeSlotResult) => {
  if (result.status === TimeSlotService.ResultStatus.ERROR && !result.wasShown) await promiseDialog(ErrorDialog);
};
