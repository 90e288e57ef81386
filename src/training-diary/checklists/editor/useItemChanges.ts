import { type Dispatch, type SetStateAction, useMemo } from 'react';
import { promiseDialog } from '@/components/dialogs';
import type { ChecklistItem } from '@/core/api';
import { t } from '@/core/i18n';
import { createLogger, errorMessage } from '@/core/log';
import { trackDiaryEvent } from '@/core/usageEvents';
import { type ChecklistDraft, getNextItemId, modifyChecklistItems, withoutItem } from './checklistDraft';
import { NameChecklistModal } from './dialogs';

const logger = createLogger('Checklist');

/** What can be done to one item. The operations stay the same, so that a tick redraws one row. */
export const useItemChanges = (setDraft: Dispatch<SetStateAction<ChecklistDraft>>) =>
  useMemo(
    () => ({
      handleAddNewItem: (name: string) => {
        trackDiaryEvent('d_horse_checklist_add_button_click');
        const item = { id: getNextItemId(), name };
        setDraft((draft) => modifyChecklistItems(draft, (items) => [...items, item]));
      },

      handleRenameItem: async (renamedItem: ChecklistItem) => {
        try {
          const answer = await promiseDialog(NameChecklistModal, {
            title: t('TrainingDiary.PACKING_LIST.EDIT_LIST_ITEM'),
            message: t('TrainingDiary.PACKING_LIST.ENTER_LIST_ITEM_NAME'),
            initialValue: renamedItem.name,
            multiline: true,
          });
          if (answer?.type !== 'EDIT') return;
          const rename = (item: ChecklistItem) => (item.id === renamedItem.id ? { ...item, name: answer.value } : item);
          setDraft((draft) => modifyChecklistItems(draft, (items) => items.map(rename)));
        } catch (error) {
          logger.error("Couldn't rename checklist item", { renamedItem, message: errorMessage(error) });
        }
      },

      handleRemoveItem: ({ id }: ChecklistItem) => setDraft((draft) => withoutItem(draft, id)),

      handleTick: ({ id }: ChecklistItem, isTicked: boolean) =>
        setDraft((draft) => ({ ...draft, ticks: { ...draft.ticks, [id]: isTicked } })),
    }),
    [setDraft],
  );

export type ItemChanges = ReturnType<typeof useItemChanges>;
