import type { ChecklistRecord } from '@/core/api';
import {
  afterSaving,
  type ChecklistDraft,
  changesOf,
  checkboxesOf,
  choose,
  firstDraft,
  isUnderEditing,
  modifyChecklistItems,
  withoutItem,
} from './checklistDraft';

const template = (id: string, names: string, more: Partial<ChecklistRecord> = {}): ChecklistRecord => ({
  id,
  name: id,
  items: [...names].map((name) => ({ id: `${id}-${name}`, name })),
  isEditable: false,
  isDeletable: false,
  isSharedWithOtherUsers: false,
  ...more,
});

const own = template('own', 'abc', { userId: 'anna', isEditable: true });
const shared = template('shared', 'ab', { userId: 'lisa', isEditable: true, isSharedWithOtherUsers: true });
const standard = template('standard', 'xyz');
const lists = [own, shared, template('empty', ''), standard];

const open = (list: ChecklistRecord) => choose({ ticks: {} }, list);
const add = (draft: ChecklistDraft, name: string) =>
  modifyChecklistItems(draft, (items) => [...items, { id: name, name }]);
const tick = (draft: ChecklistDraft, id: string) => ({ ...draft, ticks: { ...draft.ticks, [id]: true } });
const seen = (draft: ChecklistDraft) => [
  draft.shown.name,
  checkboxesOf(draft.shown.items, draft.ticks),
  isUnderEditing(draft),
];

it.each([
  ['no list', {}, ['standard', [false, false, false], false]],
  ['a template', { list: { listId: 'own', checkboxes: [true, false] } }, ['own', [true, false, false], false]],
  [
    'a template that is gone',
    { list: { listId: 'gone', checkboxes: [true, true] } },
    ['standard', [false, false, false], false],
  ],
  [
    'a list of its own',
    { list: { customTemplate: shared, checkboxes: [false, true] } },
    ['New checklist', [false, true], true],
  ],
  ['the wish for a new list', { createNewList: true }, ['New checklist', [], true]],
])('opens with %s', (_name, opening, expected) => {
  expect(seen(firstDraft(lists, opening))).toEqual(expected);
});

it('opens on an empty new list when no standard template has items', () => {
  expect(seen(firstDraft([own, template('empty', '')], {}))).toEqual(['New checklist', [], true]);
});

it('lets a shared template be saved until one of its own items is removed', () => {
  const draft = withoutItem(add(open(shared), 'new'), 'new');
  expect(draft.shown.isEditable).toBe(true);
  expect(add(withoutItem(draft, 'shared-a'), 'other').shown.isEditable).toBe(false);
  expect(withoutItem(open(own), 'own-a').shown.isEditable).toBe(true);
});

it('tells the server what was renamed, added and removed', () => {
  const renamed = modifyChecklistItems(open(own), (items) =>
    items.map((item) => (item.name === 'c' ? { ...item, name: '' } : item)),
  );
  expect(changesOf(add(withoutItem(renamed, 'own-a'), 'd'), 'Mine')).toEqual({
    name: 'Mine',
    updatedItems: [{ id: 'own-c', name: '' }],
    addedItems: [{ id: 'd', name: 'd' }],
    deletedItemsIds: ['own-a'],
  });
});

describe('while a list is being saved', () => {
  const sent = add(tick(open(standard), 'standard-x'), 'w');
  const saved = template('Show', 'xyzw', { userId: 'anna', isEditable: true });

  it('a tick and an added item are kept', () => {
    expect(seen(afterSaving(tick(sent, 'w'), sent, saved))).toEqual(['Show', [true, false, false, true], false]);
    expect(seen(afterSaving(add(sent, 'v'), sent, saved))).toEqual(['Show', [true, false, false, false, false], true]);
  });

  it('another template that was chosen stays in front', () => {
    expect(afterSaving(choose(sent, own), sent, saved).shown).toBe(own);
  });
});
