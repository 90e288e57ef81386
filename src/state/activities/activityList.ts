import { type ActivityListFilters, type ActivityRecord, type ApiResponse, removeActivity } from '@/core/api';
import type { RequestFamily } from '@/core/store';
import type { AppDispatch } from '../types';
import { activityServices } from './activityServices';

const PAGE_SIZE = 5;

/** Stands alone in a list without activities; it is drawn as the invitation to book. */
export type PlaceholderRow = { id: 'placeholder'; type: 'placeholder' };
export type ActivityRow = ActivityRecord | PlaceholderRow;

/** A row whose removal the server hasn't confirmed, with the rows that stood below it. */
type RemovedRow = { row: ActivityRow; idsBelow: string[] };

/** The list that an activity screen shows for the tab that is selected. */
export type ActivityList = {
  activities: ActivityRow[];
  removedRows: RemovedRow[];
  loading: boolean;
  error: string | null;
  loadingMore: boolean;
  /** The last page was full, so another may follow. */
  more: boolean;
  tabIndex: number;
};

export const emptyList: ActivityList = {
  activities: [],
  removedRows: [],
  loading: false,
  error: null,
  loadingMore: false,
  more: false,
  tabIndex: 0,
};

type Page = ApiResponse<ActivityRecord[]>;
type PageCall = (filters?: ActivityListFilters, skip?: number, count?: number) => Promise<Page>;
export type PageRequest = RequestFamily<Page, object>;
export type Removal = RequestFamily<ApiResponse, { activityId: string }>;

/** All pages of one list share a part key: a page of the tab or the filters before comes to nothing. */
export const pageLoader =
  (request: PageRequest, partKey: string) =>
  (call: PageCall): ((...page: Parameters<PageCall>) => ReturnType<PageRequest['send']>) =>
  (...page) =>
    request.send(() => call(...page), {}, { partKey });

export const remover = (removal: Removal) => (activity: ActivityRecord) => (dispatch: AppDispatch) => {
  const removed = dispatch(removal.send(() => removeActivity(activity.type, activity.id), { activityId: activity.id }));
  removed.catch(activityServices.tellRemovalFailed);
  return removed;
};

type PageArrived = ReturnType<PageRequest['succeeded']>;
type RemovalStep = { activityId: string };

const placeholder: PlaceholderRow = { id: 'placeholder', type: 'placeholder' };

export const showFirstPage = (list: ActivityList, { result: { data: page } }: PageArrived) => {
  // The tab has changed since, and its own first page is about to be asked for.
  if (!list.loading) return;
  list.loading = false;
  list.activities = page.length > 0 ? page : [placeholder];
  list.more = page.length === PAGE_SIZE;
};

export const startNextPage = (list: ActivityList) => {
  list.loadingMore = true;
};

export const appendPage = (list: ActivityList, { result: { data: page } }: PageArrived) => {
  if (!list.loadingMore) return;
  list.loadingMore = false;
  list.activities.push(...page);
  list.more = page.length === PAGE_SIZE;
};

export const endNextPage = (list: ActivityList) => {
  list.loadingMore = false;
};

export const takeRowOut = (list: ActivityList, { activityId }: RemovalStep) => {
  const index = list.activities.findIndex(({ id }) => id === activityId);
  const [row] = index < 0 ? [] : list.activities.splice(index, 1);
  if (row) list.removedRows.push({ row, idsBelow: list.activities.slice(index).map(({ id }) => id) });
};

export const forgetRow = (list: ActivityList, { activityId }: RemovalStep) => {
  list.removedRows = list.removedRows.filter(({ row }) => row.id !== activityId);
};

export const putRowBack = (list: ActivityList, step: RemovalStep) => {
  const removed = list.removedRows.find(({ row }) => row.id === step.activityId);
  if (!removed) return;
  forgetRow(list, step);
  const below = list.activities.findIndex(({ id }) => removed.idsBelow.includes(id));
  list.activities.splice(below < 0 ? list.activities.length : below, 0, removed.row);
};
