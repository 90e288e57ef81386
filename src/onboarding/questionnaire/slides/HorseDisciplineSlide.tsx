import { memo } from 'react';
import { Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { ColorfulSvg } from '@/components/icons';
import { ValidationError } from '@/components/inputs';
import { spokenField } from '@/components/spokenField';
import { type TextKey, t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppSelector } from '@/state/hooks';
import { getHorseCreationParams } from '@/state/training-diary';
import { BaseQuestionSlide } from './BaseQuestionSlide';
import { slideLook } from './slideLook';

type Props = {
  disciplineId?: number;
  horseName: string;
  error?: TextKey;
  onDisciplineIdChange: (disciplineId: number) => void;
};

export const HorseDisciplineSlide = memo(function HorseDisciplineSlide({
  disciplineId,
  horseName,
  error,
  onDisciplineIdChange,
}: Props) {
  const { disciplines } = useAppSelector(getHorseCreationParams);
  const chosen = disciplines?.find(({ id }) => id === disciplineId);
  const label = t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.DISCIPLINE_LABEL');
  const choose = () =>
    NavigationService.navigate('HorseDisciplineSelect', {
      onItemSelect: onDisciplineIdChange,
      selectedItemId: disciplineId,
    });
  return (
    <BaseQuestionSlide>
      <BaseQuestionSlide.Icon drawBottomLeftShine>
        <ColorfulSvg.PonyTrekking style={slideLook.picture} />
      </BaseQuestionSlide.Icon>
      <BaseQuestionSlide.QuestionText>
        {t('TrainingDiary.ONBOARDING.HORSE_DISCIPLINE_QUESTION', { horseName })}
      </BaseQuestionSlide.QuestionText>
      <View style={slideLook.answer}>
        <Touchable accessibilityLabel={spokenField(label, chosen?.name)} onPress={choose} style={slideLook.field}>
          <Text style={[slideLook.value, !chosen && slideLook.placeholder]}>{chosen?.name ?? label}</Text>
        </Touchable>
        {error && <ValidationError text={t(error)} style={slideLook.error} />}
      </View>
    </BaseQuestionSlide>
  );
});
