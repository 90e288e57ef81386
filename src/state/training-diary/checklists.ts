import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import {
  type ApiResponse,
  type ChecklistAuthor,
  type ChecklistChanges,
  type ChecklistItemSuggestion,
  type ChecklistRecord,
  getAutoCompleteChecklistItems,
  getChecklists,
  type NewChecklist,
  patchChecklist,
  postCreateChecklist,
  removeChecklist,
} from '@/core/api';
import { defineRequest, defineReset } from '@/core/store';
import { trackPart } from '../trackPart';
import type { AppDispatch, AppState } from '../types';
import { initialState, type TrainingDiaryState } from './diaryState';

const SUGGESTIONS = 'autoCompleteChecklistItems';

const loadingLists = defineRequest<ApiResponse<{ checklists: ChecklistRecord[]; authors?: ChecklistAuthor[] }>>(
  'LOAD_CHECKLISTS',
  'LOAD_CHECKLISTS_SUCCESS',
  'LOAD_CHECKLISTS_FAIL',
);
const creating = defineRequest<ApiResponse<ChecklistRecord>>(
  'CREATE_CHECKLIST',
  'CREATE_CHECKLIST_SUCCESS',
  'CREATE_CHECKLIST_FAIL',
);
const updating = defineRequest<ApiResponse<ChecklistRecord>, { checklistId: string }>(
  'UPDATE_CHECKLIST',
  'UPDATE_CHECKLIST_SUCCESS',
  'UPDATE_CHECKLIST_FAIL',
);
const deleting = defineRequest<ApiResponse, { listId: string }>(
  'DELETE_CHECKLIST',
  'DELETE_CHECKLIST_SUCCESS',
  'DELETE_CHECKLIST_FAIL',
);
const loadingSuggestions = defineRequest<ApiResponse<{ autoCompleteItems: ChecklistItemSuggestion[] }>>(
  'LOAD_AUTO_COMPLETE_CHECKLIST_ITEMS',
  'LOAD_AUTO_COMPLETE_CHECKLIST_ITEMS_SUCCESS',
  'LOAD_AUTO_COMPLETE_CHECKLIST_ITEMS_FAIL',
).inPart(SUGGESTIONS);

export const loadChecklists = () => loadingLists.send(getChecklists);
/** Loads the checklists unless they are there or on their way. */
export const loadLists = () => async (dispatch: AppDispatch, getState: () => AppState) => {
  const { lists, loading } = getState().trainingDiary.checklists;
  if (!lists && !loading) await dispatch(loadChecklists());
};
export const createChecklist = (checklist: NewChecklist) => creating.send(() => postCreateChecklist(checklist));
export const updateChecklist = (checklistId: string, patch: ChecklistChanges) =>
  updating.send(() => patchChecklist(checklistId, patch), { checklistId });
export const deleteChecklist = (listId: string) => deleting.send(() => removeChecklist(listId), { listId });
export const loadAutoCompleteChecklistItems = () => loadingSuggestions.send(getAutoCompleteChecklistItems);
export const resetAutoCompleteChecklistItems = defineReset('RESET_AUTO_COMPLETE_CHECKLIST_ITEMS', SUGGESTIONS);

/** What the lists look like after a refused write is unknown: the screens offer to load them again. */
const dropLists = (state: TrainingDiaryState) => {
  state.checklists = { ...initialState.checklists, error: true };
};

export const holdChecklists = (builder: ActionReducerMapBuilder<TrainingDiaryState>) => {
  trackPart(builder, loadingLists, (state) => state.checklists, {
    succeeded: (part, { result }) => {
      part.lists = result.data.checklists;
      part.authors = Object.fromEntries((result.data.authors ?? []).map((author) => [author.id, author]));
    },
    failed: (_part, _action, diary) => dropLists(diary),
  });
  builder
    .addCase(creating.succeeded, ({ checklists }, { result }) => {
      checklists.lists = [result.data, ...(checklists.lists ?? [])];
    })
    .addCase(updating.succeeded, ({ checklists }, { checklistId, result }) => {
      const { name, items, modificationsInfo } = result.data;
      const checklist = checklists.lists?.find(({ id }) => id === checklistId);
      if (checklist) Object.assign(checklist, { name, items, modificationsInfo });
    })
    .addCase(deleting.requested, ({ checklists }, { listId }) => {
      if (checklists.lists) checklists.lists = checklists.lists.filter(({ id }) => id !== listId);
    })
    .addCase(creating.failed, dropLists)
    .addCase(updating.failed, dropLists)
    .addCase(deleting.failed, dropLists);
  trackPart(builder, loadingSuggestions, (state) => state.autoCompleteChecklistItems, {
    succeeded: (part, { result }) => {
      part.data = result.data.autoCompleteItems;
    },
    failed: (part) => {
      part.data = null;
    },
  });
  builder.addCase(resetAutoCompleteChecklistItems.type, (state) => {
    state.autoCompleteChecklistItems = initialState.autoCompleteChecklistItems;
  });
};
