import type { ActivityRecord } from '@/core/api';

/** Stands alone in a list without activities; it is drawn as the invitation to book. */
type PlaceholderRow = { id: 'placeholder'; type: 'placeholder' };
export type ActivityRow = ActivityRecord | PlaceholderRow;

export type ActivityRows = {
  activities: ActivityRow[];
  /** Rows whose removal the server hasn't confirmed, each with those that stood below it. */
  removedRows: { row: ActivityRow; idsBelow: string[] }[];
};

const placeholder: PlaceholderRow = { id: 'placeholder', type: 'placeholder' };

export const rowsOf = (firstPage: ActivityRecord[]) => (firstPage.length > 0 ? firstPage : [placeholder]);

export const takeRowOut = (rows: ActivityRows, activityId: string) => {
  const index = rows.activities.findIndex(({ id }) => id === activityId);
  const [row] = index < 0 ? [] : rows.activities.splice(index, 1);
  if (row) rows.removedRows.push({ row, idsBelow: rows.activities.slice(index).map(({ id }) => id) });
};

export const forgetRow = (rows: ActivityRows, activityId: string) => {
  rows.removedRows = rows.removedRows.filter(({ row }) => row.id !== activityId);
};

export const putRowBack = (rows: ActivityRows, activityId: string) => {
  const removed = rows.removedRows.find(({ row }) => row.id === activityId);
  if (!removed) return;
  forgetRow(rows, activityId);
  const below = rows.activities.findIndex(({ id }) => removed.idsBelow.includes(id));
  rows.activities.splice(below < 0 ? rows.activities.length : below, 0, removed.row);
};
