import type { ChecklistChanges, ChecklistItem, ChecklistRecord, PackingList } from '@/core/api';
import { t } from '@/core/i18n';

const UNSAVED_LIST_ID = 'UNSAVED_LIST_FAKE_ID';

/** What the editor holds. */
export type ChecklistDraft = {
  /** The chosen template as the server has it; none for a list that was never saved. */
  stored: ChecklistRecord | null;
  /** The very `stored` until an item changes. */
  shown: ChecklistRecord;
  /** By the id of the item. */
  ticks: Record<string, boolean>;
};

let itemCount = 0;

export const getNextItemId = () => {
  itemCount += 1;
  return `CUSTOM_ITEM_${itemCount}`;
};

const unsavedName = () => t('TrainingDiary.PACKING_LIST.UNSAVED_LIST_NAME');

const unsavedList = (items: ChecklistItem[]): ChecklistRecord => ({
  id: UNSAVED_LIST_ID,
  name: unsavedName(),
  items,
  isEditable: false,
  isDeletable: false,
  isSharedWithOtherUsers: false,
});

const tryGetStandardForCompetitions = (lists: ChecklistRecord[]) =>
  lists.find(({ userId, items }) => !userId && items.length > 0);

const ticksByPosition = (items: ChecklistItem[], checkboxes: boolean[]) =>
  Object.fromEntries(items.map(({ id }, position) => [id, checkboxes[position] ?? false]));

export const checkboxesOf = (items: ChecklistItem[], ticks: ChecklistDraft['ticks']) =>
  items.map(({ id }) => ticks[id] ?? false);

export const isUnderEditing = ({ stored, shown }: ChecklistDraft) => shown !== stored;

/** Without a template, an empty unsaved list. */
export const choose = (draft: Pick<ChecklistDraft, 'ticks'>, template?: ChecklistRecord): ChecklistDraft => ({
  stored: template ?? null,
  shown: template ?? unsavedList([]),
  ticks: draft.ticks,
});

type Opening = { list?: Partial<PackingList> | null; createNewList?: boolean };

export const firstDraft = (lists: ChecklistRecord[], { list, createNewList }: Opening): ChecklistDraft => {
  const stored = lists.find(({ id }) => id === list?.listId) ?? null;
  const customItems = list?.customTemplate?.items.map(({ name }) => ({ id: getNextItemId(), name }));
  const shown = stored ?? (customItems && unsavedList(customItems));
  if (shown) return { stored, shown, ticks: ticksByPosition(shown.items, list?.checkboxes ?? []) };
  // The ticks of a template that is gone mean nothing on another one.
  return choose({ ticks: {} }, createNewList ? undefined : tryGetStandardForCompetitions(lists));
};

export const modifyChecklistItems = (
  draft: ChecklistDraft,
  change: (items: ChecklistItem[]) => ChecklistItem[],
  canUpdateExistingList = true,
): ChecklistDraft => {
  const { shown } = draft;
  const name = shown.userId ? shown.name : unsavedName();
  const isEditable = shown.isEditable && canUpdateExistingList;
  return { ...draft, shown: { ...shown, name, isEditable, items: change(shown.items) } };
};

const holds = (items: ChecklistItem[], itemId: string) => items.some(({ id }) => id === itemId);

/** Others rely on the items of a shared template: without one of them it can only become a new template. */
export const withoutItem = (draft: ChecklistDraft, itemId: string) => {
  const isSharedItem = draft.stored?.isSharedWithOtherUsers && holds(draft.stored.items, itemId);
  return modifyChecklistItems(draft, (items) => items.filter(({ id }) => id !== itemId), !isSharedItem);
};

export const changesOf = ({ stored, shown }: ChecklistDraft, name: string): ChecklistChanges => {
  const storedItems = stored?.items ?? [];
  return {
    name,
    updatedItems: shown.items.filter((item) => storedItems.some((old) => old.id === item.id && old.name !== item.name)),
    addedItems: shown.items.filter(({ id }) => !holds(storedItems, id)),
    deletedItemsIds: storedItems.filter(({ id }) => !holds(shown.items, id)).map(({ id }) => id),
  };
};

/** The server has stored `sent` as `saved`. What the person ticked, added or chose while it was on its way stays. */
export const afterSaving = (draft: ChecklistDraft, sent: ChecklistDraft, saved: ChecklistRecord): ChecklistDraft => {
  if (draft.stored !== sent.stored) return draft;
  const ticks = { ...draft.ticks, ...ticksByPosition(saved.items, checkboxesOf(sent.shown.items, draft.ticks)) };
  const added = draft.shown.items.filter(({ id }) => !holds(sent.shown.items, id));
  const settled = choose({ ticks }, saved);
  return added.length > 0 ? modifyChecklistItems(settled, (items) => [...items, ...added]) : settled;
};
