import { createDataSourceInvalidator } from '@/core/events';

/** Tells the progress lists and screens that the analyses behind them have changed. */
export const AnalyticsProgressDataSource = createDataSourceInvalidator();
