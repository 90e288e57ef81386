export type TransactionsRouteParams = {
  /** With `specificUserId` the history covers that rider alone. */
  History: { specificUserId?: string } | undefined;
  UnpaidInvoice: { id: string };
  Receipt: { id: string };
};
