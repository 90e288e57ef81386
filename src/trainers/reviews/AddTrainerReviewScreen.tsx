import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Switch } from '@/components/buttons/Switch';
import { Collapsible } from '@/components/collapsible/Collapsible';
import { space, text } from '@/components/design';
import { FreeTextInput } from '@/components/inputs/FreeTextInput';
import { AlertText } from '@/components/screen-states/AlertText';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { ReviewPage } from './ReviewPage';
import { FURTHER_QUESTIONS, ReviewQuestion } from './ReviewQuestion';
import { useTrainerReview } from './useTrainerReview';

export default function AddTrainerReviewScreen(screen: ScreenProps<'AddTrainerReview'>) {
  const { trainerName } = screen.route.params;
  const { values, setValue, answerFirst, send, isSavingStars, isSending, isUnfolded, lacksFirstAnswer } =
    useTrainerReview(screen);
  const isReadOnly = isSavingStars || isSending;
  return (
    <ReviewPage>
      <View>
        <ReviewQuestion
          field="firstQuestionAnswer"
          trainerName={trainerName}
          stars={values.firstQuestionAnswer}
          isRequired
          isReadOnly={isReadOnly}
          isSaving={isSavingStars}
          onAnswer={(_, stars) => answerFirst(stars).catch(logUnhandled('AddReview'))}
        />
        {lacksFirstAnswer && <AlertText style={styles.error}>{t('Profile.QUESTION_MUST_BE_ANSWERED')}</AlertText>}
        <Collapsible collapsed={!isUnfolded} style={styles.further}>
          {FURTHER_QUESTIONS.map((field) => (
            <ReviewQuestion
              key={field}
              field={field}
              trainerName={trainerName}
              stars={values[field]}
              isReadOnly={isReadOnly}
              onAnswer={setValue}
            />
          ))}
          <FreeTextInput
            label={t('Profile.TRAINER_TEXT_FEEDBACK_LABEL')}
            placeholder={t('Profile.TRAINER_TEXT_FEEDBACK_PLACEHOLDER')}
            value={values.textFeedback ?? ''}
            editable={!isReadOnly}
            onValueChange={(typed) => setValue('textFeedback', typed)}
          />
          <View style={styles.anonymous}>
            <Text style={styles.anonymousText}>{t('Profile.LEAVE_ANONYMOUS_REVIEW')}</Text>
            <Switch
              accessibilityLabel={t('Profile.LEAVE_ANONYMOUS_REVIEW')}
              value={values.isAnonymous}
              disabled={isReadOnly}
              onValueChange={(isOn) => setValue('isAnonymous', isOn)}
            />
          </View>
        </Collapsible>
      </View>
      <Btn
        text={t('Profile.ADD_TRAINER_REVIEW')}
        disabled={isSending}
        onPress={() => send().catch(logUnhandled('AddReview'))}
      />
    </ReviewPage>
  );
}

const styles = StyleSheet.create({
  error: { ...text.label, marginTop: space.xSmall, color: colors.red },
  further: { gap: space.large, paddingTop: space.large },
  anonymous: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
  anonymousText: { ...text.body, flex: 1 },
});
