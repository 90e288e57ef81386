export type YearlySummaryRouteParams = {
  /** A link gives the year as text. */
  YearlySummary: { year?: number | string } | undefined;
};
