import { StyleSheet, Text, View } from 'react-native';
import { radius, space, text } from '@/components/design';
import { LabelText } from '@/components/inputs/LabelText';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { ReviewPage } from './ReviewPage';
import { FURTHER_QUESTIONS, ReviewQuestion } from './ReviewQuestion';

export default function ViewTrainerReviewScreen({ route }: ScreenProps<'ViewTrainerReview'>) {
  const { review } = route.params;
  const shown = ['firstQuestionAnswer' as const, ...FURTHER_QUESTIONS.filter((field) => review[field])];
  return (
    <ReviewPage>
      {shown.map((field) => (
        <ReviewQuestion key={field} field={field} trainerName={review.trainerName} stars={review[field]} isReadOnly />
      ))}
      {!!review.textFeedback && (
        // No locked input: Android doesn't scroll one, and would cut a long text off.
        <View style={styles.field}>
          <LabelText text={t('Profile.TRAINER_TEXT_FEEDBACK_LABEL')} />
          <Text selectable style={styles.feedback}>
            {review.textFeedback}
          </Text>
        </View>
      )}
    </ReviewPage>
  );
}

const styles = StyleSheet.create({
  field: { gap: space.small },
  feedback: {
    ...text.body,
    padding: space.medium,
    borderWidth: 1,
    borderColor: colors.softGreen,
    borderRadius: radius.small,
  },
});
