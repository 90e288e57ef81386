import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { StarsRow } from '@/components/buttons';
import { radius, shadow, space, text } from '@/components/design';
import type { CompletedQuestionnaire, EventQuestion } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { answerTo, averageRating, ratingOf } from './answers';

const AVATAR_SIZE = 40;

type Stars = { selectedStarImage: ComponentType; unselectedStarImage: ComponentType };

type Props = Stars & {
  title: string;
  renderAvatar(size: number): ReactNode;
  questions: readonly EventQuestion[];
  answers: CompletedQuestionnaire;
  onAnswerQuestion(question: EventQuestion, stars: number | null): void;
  assessedObjectStyle: StyleProp<ViewStyle>;
};

/** The star questions about one rider or horse, beside who is rated and the average. */
export const QuestionGroup = ({
  title,
  renderAvatar,
  questions,
  answers,
  onAnswerQuestion,
  assessedObjectStyle,
  ...stars
}: Props) => (
  <View role="group" accessibilityLabel={title} style={styles.group}>
    <View style={[styles.assessed, assessedObjectStyle]}>
      <View style={styles.who}>
        <Text numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        {renderAvatar(AVATAR_SIZE)}
      </View>
      <View accessible>
        <Text style={styles.average}>{averageRating(questions, answers)}</Text>
        <Text style={styles.total}>{t('TrainingDiary.AVERAGE_RATING')}</Text>
      </View>
    </View>
    <View style={styles.questions}>
      {questions.map((question) => (
        <Question
          {...stars}
          key={question.id}
          questionText={question.questionWording}
          value={ratingOf(answerTo(answers, question))}
          onAnswer={(value) => onAnswerQuestion(question, value)}
        />
      ))}
    </View>
  </View>
);

type QuestionProps = Stars & { questionText: string; value: number; onAnswer(stars: number | null): void };

const Question = ({ questionText, value, onAnswer, selectedStarImage, unselectedStarImage }: QuestionProps) => (
  <View>
    <Text numberOfLines={2} style={styles.question}>
      {questionText}:
    </Text>
    <StarsRow
      filledStarIcon={selectedStarImage}
      outlinedStarIcon={unselectedStarImage}
      accessibilityLabel={questionText}
      value={value}
      onValueChange={(stars) => onAnswer(stars === value ? null : stars)}
    />
  </View>
);

const inWhite = { color: colors.white, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  group: { flexDirection: 'row', borderRadius: radius.card, backgroundColor: colors.white, ...shadow.card },
  assessed: {
    width: 96,
    justifyContent: 'space-between',
    gap: space.medium,
    paddingVertical: space.large,
    paddingHorizontal: space.small,
    borderRadius: radius.card,
  },
  who: { alignItems: 'center', gap: space.small },
  title: { ...text.body, ...inWhite, fontFamily: font.BOLD },
  average: { ...text.title, ...inWhite, fontSize: 28, lineHeight: 34 },
  total: { ...text.label, ...inWhite },
  questions: {
    flex: 1,
    gap: space.xSmall,
    paddingTop: space.medium,
    paddingBottom: space.xSmall,
    paddingHorizontal: space.small,
  },
  question: { ...text.label, color: colors.richBlack, paddingHorizontal: space.small },
});
