import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { answerAndClose } from '@/components/answerAndClose';
import { Btn, BtnSecondary } from '@/components/buttons';
import { space, TOUCH_SIZE } from '@/components/design';
import { ActionSheetLikeScrollView, KeyboardAvoidingBottomView } from '@/components/layout';
import { LoadingScreen } from '@/components/screen-states';
import type { ChecklistRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import type { ScreenProps } from '@/navigator/routeParams';
import { keyboard } from '@/platform/keyboard';
import { appWindow } from '@/platform/window';
import { useAppSelector } from '@/state/hooks';
import { getAutoCompleteChecklistItems } from '@/state/training-diary';
import { ChecklistItems } from './ChecklistItems';
import { checkboxesOf, firstDraft, isUnderEditing } from './checklistDraft';
import { NewItemField } from './NewItemField';
import { NotesInput } from './NotesInput';
import { TemplateBar } from './TemplateBar';
import { useItemChanges } from './useItemChanges';
import { useTemplateChanges } from './useTemplateChanges';
import { withPreloadedChecklistAuthorsWithTemplates } from './withPreloadedChecklistAuthorsWithTemplates';

const BELOW_BUTTONS = 32;

type Props = ScreenProps<'Checklist'> & { lists: ChecklistRecord[] };

function Checklist({ navigation, route: { params = {} }, lists }: Props) {
  const [draft, setDraft] = useState(() => firstDraft(lists, params));
  const firstNotes = params.list?.notes ?? '';
  const notes = useRef(firstNotes);
  const itemChanges = useItemChanges(setDraft);
  const { isBusy, ...template } = useTemplateChanges(draft, setDraft);
  const isLoadingSuggestions = useAppSelector((state) => getAutoCompleteChecklistItems(state).loading);
  const { stored, shown, ticks } = draft;
  const isMarking = !params.isChecklistEditingMode;

  const scrollView = useRef<ScrollView>(null);
  const pageTop = useRef<View>(null);
  const newItem = useRef<View>(null);
  /** Its field stands right above the keyboard, and what opens below it would lie behind that. */
  const raiseNewItem = async () => {
    if (keyboard.height() === 0) return;
    const [top, item] = await Promise.all([appWindow.measureInWindow(pageTop), appWindow.measureInWindow(newItem)]);
    scrollView.current?.scrollTo({ y: item.y - top.y });
  };

  const openPicker = () => {
    trackDiaryEvent('d_horse_checklist_select_click');
    navigation.navigate('ChecklistPicker', {
      selectedChecklistId: shown.id,
      onSelectChecklist: template.handleSelectChecklist,
    });
  };

  const handleSubmit = () =>
    answerAndClose(navigation, () => {
      params.onDone?.({
        listId: shown.id,
        customTemplate: null,
        checkboxes: checkboxesOf(shown.items, ticks),
        notes: notes.current,
      });
      trackDiaryEvent('d_horse_checklist_save_click');
    });

  const saveAsNew = {
    text: t('TrainingDiary.PACKING_LIST.SAVE_AS_NEW_LIST'),
    disabled: isBusy,
    onPress: template.handleCreateChecklist,
    style: styles.button,
  };

  return (
    <View style={styles.screen}>
      <ActionSheetLikeScrollView
        ref={scrollView}
        keyboardShouldPersistTaps="handled"
        barHeight={TOUCH_SIZE + 2 * space.medium}
        renderTopArea={() => (
          <View ref={pageTop}>
            <TemplateBar
              list={shown}
              isBusy={isBusy}
              onChoose={openPicker}
              onEdit={shown.isEditable ? template.handleUpdateChecklist : template.handleCreateChecklist}
              onDelete={template.handleDeleteTemplate}
            />
          </View>
        )}
      >
        <ChecklistItems
          items={shown.items}
          ticks={isMarking ? ticks : undefined}
          isBusy={isBusy}
          changes={itemChanges}
        />
        <View ref={newItem}>
          <NewItemField
            onAdd={itemChanges.handleAddNewItem}
            onSuggest={() => raiseNewItem().catch(logUnhandled('Checklist'))}
          />
        </View>
        {isMarking && (
          <NotesInput
            initialValue={firstNotes}
            onValueChange={(typed) => {
              notes.current = typed;
            }}
          />
        )}
      </ActionSheetLikeScrollView>

      <KeyboardAvoidingBottomView hiddenHeight={space.medium} style={styles.buttons}>
        {!isUnderEditing(draft) ? (
          <Btn text={t('General.DONE')} disabled={isBusy} onPress={handleSubmit} />
        ) : stored?.userId ? (
          <>
            <BtnSecondary {...saveAsNew} />
            <Btn
              text={t('General.SAVE')}
              disabled={isBusy || !shown.isEditable}
              onPress={template.handleUpdateChecklist}
              style={styles.button}
            />
          </>
        ) : (
          <Btn {...saveAsNew} />
        )}
      </KeyboardAvoidingBottomView>

      {(isBusy || isLoadingSuggestions) && <LoadingScreen containerStyle={[StyleSheet.absoluteFill, styles.loader]} />}
    </View>
  );
}

export default withPreloadedChecklistAuthorsWithTemplates<ScreenProps<'Checklist'>>(Checklist);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  buttons: {
    flexDirection: 'row',
    gap: space.medium,
    paddingHorizontal: 20,
    paddingTop: space.medium,
    paddingBottom: BELOW_BUTTONS,
    backgroundColor: colors.white,
  },
  button: { flex: 1, width: 'auto' },
  loader: { backgroundColor: 'transparent', pointerEvents: 'none' },
});
