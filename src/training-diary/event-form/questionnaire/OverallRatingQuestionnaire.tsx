import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons';
import { LabelText } from '@/components/inputs';
import { overallRatings } from '@/components/overallRatings';
import { type EventQuestion, OverallRating } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { ratingFaces } from '../../ratingFaces';
import { trackEventForm } from '../trackEventForm';
import { ratingOf } from './answers';
import { type AnswerHandlers, type AnswersProps, useEventQuestionnaire } from './useEventQuestionnaire';

type Props = AnswersProps & { questions: readonly EventQuestion[] | null | undefined };

export const OverallRatingQuestionnaire = ({ questions, answers, onAnswersChange }: Props) => {
  const { getAnswerToQuestion, handleAnswerChange } = useEventQuestionnaire(answers, onAnswersChange);
  return questions?.map((question) => (
    <OverallRatingQuestion
      key={question.id}
      question={question}
      value={ratingOf(getAnswerToQuestion(question))}
      onAnswerChange={handleAnswerChange}
    />
  ));
};

type QuestionProps = { question: EventQuestion; value: number; onAnswerChange: AnswerHandlers['handleAnswerChange'] };

const OverallRatingQuestion = memo(function OverallRatingQuestion({ question, value, onAnswerChange }: QuestionProps) {
  const answer = (answeredValue: OverallRating) => {
    if (answeredValue === OverallRating.SUPER) trackEventForm(true, 'add_event_highlight_click');
    onAnswerChange(question, { answeredValue });
  };
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={question.questionWording}>
      <LabelText text={question.questionWording} />
      <OverallRatingSelect value={value} onValueChange={answer} />
    </View>
  );
});

const OverallRatingSelect = ({
  value,
  onValueChange,
}: {
  value: number;
  onValueChange(rating: OverallRating): void;
}) => (
  <View style={styles.row}>
    {overallRatings.map(({ value: rating, label }) => {
      const isActive = rating === value;
      return (
        <Touchable
          key={rating}
          accessibilityRole="radio"
          aria-checked={isActive}
          onPress={() => onValueChange(rating)}
          style={styles.rating}
        >
          <Icon path={ratingFaces[rating]} size={40} color={isActive ? colors.softOrange : colors.richBlack} />
          <Text style={[text.label, isActive && styles.activeLabel]}>{t(label)}</Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: space.xSmall },
  rating: { flex: 1, alignItems: 'center', gap: space.xSmall, paddingVertical: space.small },
  activeLabel: { fontFamily: font.BOLD, color: colors.softOrange },
});
