import { get, patch, post, remove } from '../client';
import { path } from '../query';
import type {
  ChecklistAuthor,
  ChecklistChanges,
  ChecklistItemSuggestion,
  ChecklistRecord,
  NewChecklist,
} from '../records';

export const getChecklists = () =>
  get<{ checklists: ChecklistRecord[]; authors: ChecklistAuthor[] }>('/trainingDiary/event/packingList/all');

export const getAutoCompleteChecklistItems = () =>
  get<{ autoCompleteItems: ChecklistItemSuggestion[] }>('/trainingDiary/event/packingList/autoComplete');

export const postCreateChecklist = (checklist: NewChecklist) =>
  post<ChecklistRecord>('/trainingDiary/event/packingList', checklist);

export const patchChecklist = (checklistId: string, changes: ChecklistChanges) =>
  patch<ChecklistRecord>(path`/trainingDiary/event/packingList/v2/${checklistId}`, changes);

export const removeChecklist = (checklistId: string) => remove(path`/trainingDiary/event/packingList/${checklistId}`);
