import { createDataSourceInvalidator } from '@/core/events';

/** Tells every list, card and screen that shows analyses that they have changed. */
export const AnalysesListDataSource = createDataSourceInvalidator();
