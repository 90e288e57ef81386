import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { starMagentaFilled, starMagentaOutline, starOrangeFilled, starOrangeOutline } from '@/components/icons';
import { HorseAvatarImage, UserAvatarImage } from '@/components/images';
import type { CompletedQuestionnaire, EventQuestion } from '@/core/api';
import { getFirstName } from '@/core/format';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import { getUserId, getUserPhotoAltSizes } from '@/state/profile';
import { getMyHorseById } from '@/state/training-diary';
import { QuestionGroup } from './QuestionGroup';
import type { AnswerHandlers } from './useEventQuestionnaire';

type Props = {
  questions: readonly EventQuestion[];
  answers: CompletedQuestionnaire;
  onAnswerChange: AnswerHandlers['handleAnswerChange'];
  horsesIds: readonly string[] | undefined;
};

/** Rates the owner of another's horse, otherwise the person who is signed in. */
export const RiderRatingQuestionGroup = memo(function RiderRatingQuestionGroup({
  horsesIds,
  onAnswerChange,
  ...group
}: Props) {
  const owner = useAppSelector(getMyHorseById(horsesIds?.[0]))?.owner;
  const userId = useAppSelector(getUserId);
  const ownPhoto = useAppSelector(getUserPhotoAltSizes);
  const isAnothers = owner && owner.id !== userId;
  return (
    <QuestionGroup
      {...group}
      title={isAnothers ? getFirstName(owner.name) : t('TrainingDiary.ME')}
      renderAvatar={(size) => <UserAvatarImage photo={isAnothers ? owner.photoAltSizes : ownPhoto} size={size} />}
      onAnswerQuestion={(question, answeredValue) => onAnswerChange(question, { answeredValue })}
      selectedStarImage={starOrangeFilled}
      unselectedStarImage={starOrangeOutline}
      assessedObjectStyle={styles.rider}
    />
  );
});

export const HorseRatingQuestionGroup = memo(function HorseRatingQuestionGroup({
  horsesIds = [],
  onAnswerChange,
  ...group
}: Props) {
  const areSeveral = horsesIds.length > 1;
  const horse = useAppSelector(getMyHorseById(areSeveral ? undefined : horsesIds[0]));
  return (
    <QuestionGroup
      {...group}
      title={horse?.name ?? t(areSeveral ? 'TrainingDiary.HORSES' : 'TrainingDiary.HORSE')}
      renderAvatar={(size) => <HorseAvatarImage photo={horse?.photoAltSizes} size={size} />}
      onAnswerQuestion={(question, answeredValue) => onAnswerChange(question, { answeredValue })}
      selectedStarImage={starMagentaFilled}
      unselectedStarImage={starMagentaOutline}
      assessedObjectStyle={styles.horse}
    />
  );
});

const styles = StyleSheet.create({
  rider: { backgroundColor: colors.softOrange },
  horse: { backgroundColor: colors.wisteria },
});
