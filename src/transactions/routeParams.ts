import type { Undescribed } from '@/navigator/paramShapes';

export type TransactionsRouteParams = {
  History: Undescribed;
  UnpaidInvoice: Undescribed;
  Receipt: Undescribed;
};
