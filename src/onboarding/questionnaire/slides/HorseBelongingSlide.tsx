import { useEffect, useRef } from 'react';
import { Pressable, StyleSheet, type TextInput, View } from 'react-native';
import { space } from '@/components/design';
import { Input } from '@/components/inputs';
import { FieldError } from '@/components/inputs/FieldError';
import { useFormPart } from '@/components/inputs/form';
import { t } from '@/core/i18n';
import { isAndroid } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { HorseBelonging, type HorseBelongingAnswer, horseBelongingAnswers } from '../HorseBelonging';
import { chooseHorseBelonging, type QuestionaryForm } from '../questionaryValues';
import { BaseQuestionSlide } from './BaseQuestionSlide';
import { FilledRadioButton, MARK_WIDTH } from './FilledRadioButton';

type Props = { form: QuestionaryForm; onNext: () => void };

export const HorseBelongingSlide = ({ form, onNext }: Props) => (
  <BaseQuestionSlide>
    <BaseQuestionSlide.QuestionText>
      {t('TrainingDiary.ONBOARDING.HORSE_BELONGING.QUESTION')}
    </BaseQuestionSlide.QuestionText>
    <View accessibilityRole="radiogroup" style={styles.answers}>
      {horseBelongingAnswers.map((answer) => (
        <AnswerRow key={answer.value} form={form} answer={answer} onNext={onNext} />
      ))}
    </View>
  </BaseQuestionSlide>
);

/** Milliseconds, enough for a slow phone's next frame. */
const ANDROID_DELAY = 50;

const AnswerRow = ({ form, answer: { value, label, comment }, onNext }: Props & { answer: HorseBelongingAnswer }) => {
  const selected = useFormPart(form, () => form.getValues().horseBelonging === value);
  const text = useFormPart(form, () => comment && form.getValues()[comment]);
  const fault = useFormPart(form, () => {
    const isLast = value === HorseBelonging.I_DO_NOT_RIDE_HORSES;
    return (comment && form.messageOf(comment)) ?? (isLast ? form.messageOf('horseBelonging') : undefined);
  });
  const input = useRef<TextInput>(null);
  const isFocusDue = useRef(false);
  const select = () => {
    chooseHorseBelonging(form, value);
    if (selected) input.current?.focus();
    else isFocusDue.current = true;
  };
  // The field can't take the focus before the answer has made it editable, of which Android hears a frame later.
  useEffect(() => {
    if (!selected || !isFocusDue.current) return undefined;
    isFocusDue.current = false;
    const focus = () => input.current?.focus();
    if (!isAndroid) return focus();
    const timer = setTimeout(focus, ANDROID_DELAY);
    return () => clearTimeout(timer);
  }, [selected]);
  return (
    <View>
      <View style={styles.row}>
        <FilledRadioButton labelText={t(label)} selected={selected} onSelected={select} style={styles.radio} />
        {comment && (
          <View style={styles.comment}>
            <Input
              ref={input}
              accessibilityLabel={t(label)}
              value={text ?? ''}
              onChange={(typed) => form.setValue(comment, typed)}
              editable={selected}
              returnKeyType="done"
              onSubmitEditing={onNext}
              style={styles.input}
            />
            {!selected && <Pressable aria-hidden focusable={false} onPress={select} style={StyleSheet.absoluteFill} />}
          </View>
        )}
      </View>
      <FieldError error={fault} style={styles.error} />
    </View>
  );
};

const styles = StyleSheet.create({
  answers: { alignSelf: 'stretch', flexGrow: 1, justifyContent: 'space-evenly', paddingHorizontal: space.xxLarge },
  // A comment that finds no room beside its label stands below it.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: space.small,
    paddingLeft: MARK_WIDTH,
  },
  radio: { flexShrink: 1, marginLeft: -MARK_WIDTH },
  comment: { flexGrow: 1, flexBasis: 130 },
  input: {
    height: 30,
    borderBottomColor: colors.softGreen,
    fontFamily: font.REGULAR,
  },
  error: { marginTop: 0, marginLeft: MARK_WIDTH },
});
