import { FreeTextInput } from '@/components/inputs/FreeTextInput';
import { t } from '@/core/i18n';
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
        <FreeTextInput label={t('Profile.TRAINER_TEXT_FEEDBACK_LABEL')} value={review.textFeedback} editable={false} />
      )}
    </ReviewPage>
  );
}
