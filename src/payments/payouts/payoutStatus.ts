import type { Payout } from '@/core/api';
import { isDueAhead } from '@/transactions/statusPictures';

/** A payout under way counts as failed once it is due; without a due date it waits. */
export const shownStatus = ({ status, dueDate }: Pick<Payout, 'status' | 'dueDate'>) => {
  if (status === 'paid' || status === 'failed') return status;
  return dueDate === undefined || isDueAhead(dueDate) ? 'waiting' : 'failed';
};
