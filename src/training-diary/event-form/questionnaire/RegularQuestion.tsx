import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox, RadioButton, StarsRow } from '@/components/buttons';
import { space } from '@/components/design';
import { starOrangeFilled, starOrangeOutline } from '@/components/icons';
import { AutoExpandingTextInput, Input, LabelText } from '@/components/inputs';
import { type EventQuestion, type QuestionAnswer, QuestionType } from '@/core/api';
import { asDecimal } from '@/core/forms';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { fieldLook } from '../fieldLook';
import { checkWhetherOptionIsChosen, ratingOf } from './answers';
import type { AnswerHandlers } from './useEventQuestionnaire';

const DECIMAL_NUMBER = /^[0-9]*\.?[0-9]*$/;

type Props = AnswerHandlers & { question: EventQuestion; answer: QuestionAnswer | undefined };

export const RegularQuestion = memo(function RegularQuestion(props: Props) {
  return (
    <View>
      <LabelText text={props.question.questionWording} />
      <AnswerControl {...props} />
    </View>
  );
});

const AnswerControl = ({ question, answer, handleAnswerChange, handleMultipleAnswersChange }: Props) => {
  const { type, questionWording, answerOptions } = question;
  const setValue = (answeredValue: string | number) => handleAnswerChange(question, { answeredValue });
  const textField = {
    value: String(answer?.answeredValue ?? ''),
    accessibilityLabel: questionWording,
    placeholderTextColor: colors.steelGray,
  };

  switch (type) {
    case QuestionType.WITH_ONE_LOGICAL_ANSWER:
      return (
        <View accessibilityRole="radiogroup" accessibilityLabel={questionWording}>
          {answerOptions?.map(({ optionId, answerWording }) => (
            <RadioButton
              key={optionId}
              labelText={answerWording}
              labelStyle={fieldLook.value}
              imageStyle={styles.round}
              selected={checkWhetherOptionIsChosen(answer, optionId)}
              onSelected={() => handleAnswerChange(question, { answersToOptions: [{ optionId, answeredValue: true }] })}
            />
          ))}
        </View>
      );
    case QuestionType.WITH_SEVERAL_LOGICAL_ANSWERS:
      return answerOptions?.map(({ optionId, answerWording }) => (
        <Checkbox
          key={optionId}
          labelText={answerWording}
          labelStyle={fieldLook.value}
          value={checkWhetherOptionIsChosen(answer, optionId)}
          onChange={(isTicked) => handleMultipleAnswersChange(question, optionId, isTicked)}
        />
      ));
    case QuestionType.WITH_TEXT_ANSWER:
      return (
        <View style={styles.textLine}>
          <AutoExpandingTextInput
            {...textField}
            numberOfLines={6}
            autoCapitalize="sentences"
            placeholder={t('TrainingDiary.LOGGED_TEXT_ANSWER_PLACEHOLDER')}
            onChange={setValue}
            style={[fieldLook.value, styles.text]}
          />
        </View>
      );
    case QuestionType.WITH_NUMERIC_ANSWER:
      return (
        <Input
          {...textField}
          keyboardType="decimal-pad"
          placeholder={t('TrainingDiary.LOGGED_NUMERIC_ANSWER_PLACEHOLDER')}
          onChange={(typed) => {
            const text = asDecimal(typed);
            if (DECIMAL_NUMBER.test(text)) setValue(text);
          }}
          style={[fieldLook.value, fieldLook.line]}
        />
      );
    case QuestionType.WITH_RATING_ANSWER:
      return (
        <StarsRow
          filledStarIcon={starOrangeFilled}
          outlinedStarIcon={starOrangeOutline}
          accessibilityLabel={questionWording}
          value={ratingOf(answer)}
          onValueChange={setValue}
        />
      );
    default:
      return null;
  }
};

const styles = StyleSheet.create({
  round: { borderRadius: 11 },
  textLine: { paddingVertical: space.small, borderBottomWidth: 1, borderBottomColor: colors.softGreen },
  text: { lineHeight: 23, borderBottomWidth: 0 },
});
