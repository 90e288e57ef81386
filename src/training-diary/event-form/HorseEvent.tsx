import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { space, text } from '@/components/design';
import { FocusAwareStatusBar, handleStickyScroll, StickyStatusBarBackground } from '@/components/header';
import { FreeTextInput } from '@/components/inputs';
import type { EventAnalysis, HorseEventRecord, HorseEventWriteBody } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { useAppDispatch } from '@/state/hooks';
import { loadLists } from '@/state/training-diary';
import { FilesPickerInput } from '../attachments/FilesPickerInput';
import { RecurrencePickerInput } from '../RecurrencePickerInput';
import { type EventForm, Field, useEventForm, useFieldValue, useFormPart, useHasErrors } from './eventForm';
import { type EventDefaults, isOtherTrainingType, startingValues } from './eventValues';
import { fieldLook } from './fieldLook';
import { HorseEventAnalyses } from './fields/HorseEventAnalyses';
import { PackingListSection } from './fields/PackingListSection';
import { SurfaceTypeSelect } from './fields/SurfaceTypeSelect';
import { HorseHeader } from './HorseHeader';
import { OverallRatingQuestionnaire } from './questionnaire/OverallRatingQuestionnaire';
import { Questionnaire } from './questionnaire/Questionnaire';
import { ReminderSection, RideSection, SaveButton, SavingError, TimeSection, TypeSection } from './sections';
import { trackEventForm } from './trackEventForm';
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
  /** The host leaves the screen before it resolves; a rejection shows at the top of the form. */
  onSave?(body: HorseEventWriteBody): Promise<unknown>;
  onDelete?(): unknown;
  /** A logged event was moved ahead, or a planned one into the past. True when the host has switched the kind. */
  askForEventTypeSwitch(): boolean | Promise<boolean>;
  style?: StyleProp<ViewStyle>;
};

/** The one form of a diary event, logged or planned, new or stored. */
export const HorseEvent = withHorseEventCreationParams<Props>(function HorseEventForm(props) {
  const { isLoggedEvent, isReadOnly = false, event, horsesIds, questionnaires, onSave, onDelete } = props;
  const form = useEventForm(() => startingValues(event, props.defaultValues), {
    isLoggedEvent,
    isReadOnly,
    storedDuration: event?.duration,
  });
  const { scrollView, scrollToTop, scrollOffsetY, onScroll } = useFormScroll(form);
  const checkKind = useKindCheck(form, {
    isAnalysisEvent: Boolean(props.analyses),
    askForEventTypeSwitch: props.askForEventTypeSwitch,
  });
  const { save, remove } = useEventSaving(form, {
    horsesIds,
    questionnaires,
    checkKind,
    onSave,
    onDelete,
    onInvalid: scrollToTop,
  });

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
          <Sections {...props} form={form} />
          <SaveButton form={form} onPress={save} />
        </View>
      </KeyboardScrollView>
    </View>
  );
});

const Sections = ({ form, ...props }: Props & CreationParams & { form: EventForm }) => {
  const { isLoggedEvent, event, horsesIds, analyses, trainingTypes } = props;
  const trainingType = useFieldValue(form, 'trainingType');
  const isRiding = !isOtherTrainingType(trainingTypes, trainingType);
  const questionnaire = isLoggedEvent && trainingType !== null ? props.questionnaires[trainingType] : undefined;

  return (
    <>
      <View style={fieldLook.card}>
        <SavingError form={form} />
        {form.isReadOnly && <Text style={text.label}>{t('TrainingDiary.READ_ONLY_EVENT')}</Text>}
        <TypeSection form={form} trainingTypes={trainingTypes} />
        <TimeSection form={form} isDateLocked={Boolean(analyses?.length)} />
        {!isLoggedEvent && (
          <Field form={form} name="recurrence">
            {(value, setValue) => <RecurrencePickerInput recurrence={value} onRecurrenceChange={setValue} />}
          </Field>
        )}
        {isRiding && event && <RideSection form={form} event={event} />}
      </View>
      {!isLoggedEvent && <ReminderSection form={form} />}
      <Field form={form} name="completedQuestionnaire">
        {(answers, setAnswers) => (
          <Questionnaire
            questions={questionnaire}
            answers={answers}
            onAnswersChange={setAnswers}
            horsesIds={horsesIds}
          />
        )}
      </Field>
      {isLoggedEvent && isRiding && (
        <Field form={form} name="surfaces">
          {(value, setValue) => (
            <SurfaceTypeSelect value={value} onValueChange={setValue} surfaceTypes={props.surfaces} isLoggedEvent />
          )}
        </Field>
      )}
      <Field form={form} name="packingList">
        {(value, setValue) => (
          <PackingListSection
            packingList={value}
            onValueChange={setValue}
            onClear={() => setValue(null)}
            isLoggedEvent={isLoggedEvent}
          />
        )}
      </Field>
      {analyses && analyses.length > 0 && <HorseEventAnalyses analyses={analyses} />}
      {!props.hideAttachments && !analyses && (
        <Field form={form} name="attachments">
          {(value, setValue) => (
            <FilesPickerInput
              attachments={value}
              onAttachmentsChange={setValue}
              isEditMode={!form.isReadOnly}
              isLoggedEvent={isLoggedEvent}
            />
          )}
        </Field>
      )}
      <Field form={form} name="comment">
        {(value, setValue) => (
          <FreeTextInput
            label={t('TrainingDiary.COMMENT')}
            placeholder={t(`TrainingDiary.${isLoggedEvent ? 'LOGGED' : 'PLANNED'}_COMMENT_PLACEHOLDER`)}
            value={value}
            onValueChange={setValue}
            onFocus={() => trackEventForm(isLoggedEvent, 'add_event_comment_click')}
          />
        )}
      </Field>
      {!props.hidePrivateNotes && (
        <Field form={form} name="privateNotes">
          {(value, setValue) => (
            <FreeTextInput
              label={t('TrainingDiary.PRIVATE_NOTES')}
              placeholder={t('TrainingDiary.PRIVATE_NOTES_DESCRIPTION')}
              value={value}
              onValueChange={setValue}
              onFocus={() => trackEventForm(isLoggedEvent, 'add_event_private_comment_click')}
            />
          )}
        </Field>
      )}
      <Field form={form} name="completedQuestionnaire">
        {(answers, setAnswers) => (
          <OverallRatingQuestionnaire
            questions={questionnaire?.overallRatingQuestions}
            answers={answers}
            onAnswersChange={setAnswers}
          />
        )}
      </Field>
    </>
  );
};

/** Goes to the top, where errors show, when there comes to be one. */
const useFormScroll = (form: EventForm) => {
  const scrollView = useRef<ScrollView>(null);
  const [scrollOffsetY] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() => handleStickyScroll(scrollOffsetY));
  const scrollToTop = useCallback(() => scrollView.current?.scrollTo({ y: 0, animated: true }), []);

  const hasErrors = useHasErrors(form);
  useEffect(() => {
    if (hasErrors) scrollToTop();
  }, [hasErrors, scrollToTop]);
  const savingError = useFormPart(form, (state) => state.savingError);
  useEffect(() => {
    if (savingError) scrollToTop();
  }, [savingError, scrollToTop]);

  return { scrollView, scrollToTop, scrollOffsetY, onScroll };
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  statusBar: { backgroundColor: colors.deepGreen },
  sections: { gap: 20, paddingHorizontal: space.large, paddingBottom: 48 },
});
