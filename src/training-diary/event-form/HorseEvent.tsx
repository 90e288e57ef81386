import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { space, text } from '@/components/design';
import { FocusAwareStatusBar, handleStickyScroll, StickyStatusBarBackground } from '@/components/header';
import { FreeTextInput } from '@/components/inputs';
import { Field, useFormPart, useValue } from '@/components/inputs/form';
import type { EventAnalysis, HorseEventRecord, HorseEventWriteBody } from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { useAppDispatch } from '@/state/hooks';
import { loadLists } from '@/state/training-diary';
import { FilesPickerInput } from '../attachments/FilesPickerInput';
import { RecurrencePickerInput } from '../RecurrencePickerInput';
import { type EventDefaults, isOtherTrainingType } from './eventValues';
import { fieldLook } from './fieldLook';
import { HorseEventAnalyses } from './fields/HorseEventAnalyses';
import { PackingListSection } from './fields/PackingListSection';
import { SurfaceTypeSelect } from './fields/SurfaceTypeSelect';
import { HorseHeader } from './HorseHeader';
import { OverallRatingQuestionnaire } from './questionnaire/OverallRatingQuestionnaire';
import { Questionnaire } from './questionnaire/Questionnaire';
import { ReminderSection, RideSection, SaveButton, SavingError, TimeSection, TypeSection } from './sections';
import { trackEventForm } from './trackEventForm';
import { type EventForm, useEventForm } from './useEventForm';
import { useEventSaving } from './useEventSaving';
import { useKindCheck } from './useKindCheck';
import { type CreationParams, withHorseEventCreationParams } from './withHorseEventCreationParams';

type Props = {
  /** The host may change it while the form is open. */
  isLoggedEvent: boolean;
  horsesIds?: string[];
  /** The event that is edited. */
  event?: HorseEventRecord;
  defaultValues?: EventDefaults;
  headerTitleText: string;
  headerSubtitleText?: string;
  headerPhotoUrl?: string | null;
  isReadOnly?: boolean;
  hideAttachments?: boolean;
  hidePrivateNotes?: boolean;
  /** Any list, even an empty one, makes it an analysis event. */
  analyses?: EventAnalysis[] | null;
  /**
   * The host leaves the screen before it resolves, with false when the person took the save back. A rejection shows at
   * the top of the form.
   */
  onSave?(body: HorseEventWriteBody): Promise<boolean>;
  onDelete?(): unknown;
  /** A logged event was moved ahead, or a planned one into the past. True when the host has switched the kind. */
  askForEventTypeSwitch(): boolean | Promise<boolean>;
  style?: StyleProp<ViewStyle>;
};

/** The one form of a diary event, logged or planned, new or stored. */
export const HorseEvent = withHorseEventCreationParams<Props>(function HorseEventForm(props) {
  const { isLoggedEvent, isReadOnly = false, horsesIds, questionnaires, onSave, onDelete } = props;
  const form = useEventForm({ ...props, isReadOnly });
  const { scrollView, scrollToTop, scrollOffsetY, onScroll } = useFormScroll();
  const checkKind = useKindCheck(form, {
    isLoggedEvent,
    isAnalysisEvent: Boolean(props.analyses),
    askForEventTypeSwitch: props.askForEventTypeSwitch,
  });
  const { save, remove, savingError } = useEventSaving(form, {
    horsesIds,
    questionnaires,
    checkKind,
    onSave,
    onDelete,
    onInvalid: scrollToTop,
  });
  useFaultsInSight(form, savingError, scrollToTop);

  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(loadLists()).catch(logUnhandled('HorseEvent'));
  }, [dispatch]);

  const navigation = useNavigation();
  const close = () => {
    trackEventForm(isLoggedEvent, 'add_event_close_click');
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    // Hidden during a deletion, the form shows again as its screen closes. Without a lasting view its content would move
    // then, and Android ends the app.
    <View collapsable={false} style={[styles.screen, props.style]}>
      <FocusAwareStatusBar barStyle="light-content" />
      <StickyStatusBarBackground scrollOffsetY={scrollOffsetY} style={styles.statusBar} />
      <KeyboardScrollView
        ref={scrollView}
        onScroll={onScroll}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
      >
        <HorseHeader
          title={props.headerTitleText}
          subtitle={props.headerSubtitleText}
          horsePhoto={props.headerPhotoUrl}
          onBackPress={close}
          onDeletePress={onDelete && remove}
        />
        <View style={styles.sections}>
          <Sections {...props} form={form} isReadOnly={isReadOnly} savingError={savingError} />
          <SaveButton form={form} isLoggedEvent={isLoggedEvent} isReadOnly={isReadOnly} onPress={save} />
        </View>
      </KeyboardScrollView>
    </View>
  );
});

type SectionsProps = Props & CreationParams & { form: EventForm; isReadOnly: boolean; savingError?: TextKey };

const Sections = ({ form, isReadOnly, savingError, ...props }: SectionsProps) => {
  const { isLoggedEvent, event, horsesIds, analyses, trainingTypes } = props;
  const trainingType = useValue(form, 'trainingType');
  const isRiding = !isOtherTrainingType(trainingTypes, trainingType);
  const questionnaire = isLoggedEvent && trainingType !== null ? props.questionnaires[trainingType] : undefined;

  return (
    <>
      <View style={fieldLook.card}>
        {savingError && <SavingError error={savingError} />}
        {isReadOnly && <Text style={text.label}>{t('TrainingDiary.READ_ONLY_EVENT')}</Text>}
        <TypeSection form={form} isLoggedEvent={isLoggedEvent} trainingTypes={trainingTypes} />
        <TimeSection form={form} isLoggedEvent={isLoggedEvent} isDateLocked={Boolean(analyses?.length)} />
        {!isLoggedEvent && (
          <Field form={form} name="recurrence">
            {({ value, onChange }) => <RecurrencePickerInput recurrence={value} onRecurrenceChange={onChange} />}
          </Field>
        )}
        {isRiding && event && (
          <RideSection form={form} isLoggedEvent={isLoggedEvent} isReadOnly={isReadOnly} event={event} />
        )}
      </View>
      {!isLoggedEvent && <ReminderSection form={form} />}
      <Field form={form} name="completedQuestionnaire">
        {({ value, onChange }) => (
          <Questionnaire questions={questionnaire} answers={value} onAnswersChange={onChange} horsesIds={horsesIds} />
        )}
      </Field>
      {isLoggedEvent && isRiding && (
        <Field form={form} name="surfaces">
          {({ value, onChange }) => (
            <SurfaceTypeSelect value={value} onValueChange={onChange} surfaceTypes={props.surfaces} isLoggedEvent />
          )}
        </Field>
      )}
      <Field form={form} name="packingList">
        {({ value, onChange }) => (
          <PackingListSection
            packingList={value}
            onValueChange={onChange}
            onClear={() => onChange(null)}
            isLoggedEvent={isLoggedEvent}
          />
        )}
      </Field>
      {analyses && analyses.length > 0 && <HorseEventAnalyses analyses={analyses} />}
      {!props.hideAttachments && !analyses && (
        <Field form={form} name="attachments">
          {({ value, onChange }) => (
            <FilesPickerInput
              form={form}
              attachments={value}
              onAttachmentsChange={onChange}
              isEditMode={!isReadOnly}
              isLoggedEvent={isLoggedEvent}
            />
          )}
        </Field>
      )}
      <Field form={form} name="comment">
        {({ value, onChange }) => (
          <FreeTextInput
            label={t('TrainingDiary.COMMENT')}
            placeholder={t(`TrainingDiary.${isLoggedEvent ? 'LOGGED' : 'PLANNED'}_COMMENT_PLACEHOLDER`)}
            value={value}
            onValueChange={onChange}
            onFocus={() => trackEventForm(isLoggedEvent, 'add_event_comment_click')}
          />
        )}
      </Field>
      {!props.hidePrivateNotes && (
        <Field form={form} name="privateNotes">
          {({ value, onChange }) => (
            <FreeTextInput
              label={t('TrainingDiary.PRIVATE_NOTES')}
              placeholder={t('TrainingDiary.PRIVATE_NOTES_DESCRIPTION')}
              value={value}
              onValueChange={onChange}
              onFocus={() => trackEventForm(isLoggedEvent, 'add_event_private_comment_click')}
            />
          )}
        </Field>
      )}
      <Field form={form} name="completedQuestionnaire">
        {({ value, onChange }) => (
          <OverallRatingQuestionnaire
            questions={questionnaire?.overallRatingQuestions}
            answers={value}
            onAnswersChange={onChange}
          />
        )}
      </Field>
    </>
  );
};

const useFormScroll = () => {
  const scrollView = useRef<ScrollView>(null);
  const [scrollOffsetY] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() => handleStickyScroll(scrollOffsetY));
  const scrollToTop = useCallback(() => scrollView.current?.scrollTo({ y: 0, animated: true }), []);
  return { scrollView, scrollToTop, scrollOffsetY, onScroll };
};

/** Goes to the top, where what is wrong shows, when there comes to be something. */
const useFaultsInSight = (form: EventForm, savingError: TextKey | undefined, scrollToTop: () => void) => {
  // A missing type is none before the person has been at that field or tried to save.
  const isInSight = (field: string) => field !== 'trainingType' || form.isTouched(field);
  const hasFaults = useFormPart(form, () => form.wrongFields().some(isInSight));
  useEffect(() => {
    if (hasFaults) scrollToTop();
  }, [hasFaults, scrollToTop]);
  useEffect(() => {
    if (savingError) scrollToTop();
  }, [savingError, scrollToTop]);
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  statusBar: { backgroundColor: colors.deepGreen },
  sections: { gap: 20, paddingHorizontal: space.large, paddingBottom: 48 },
});
