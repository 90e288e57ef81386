export type YearlySummaryRouteParams = {
  YearlySummary: { year?: number } | undefined;
};
