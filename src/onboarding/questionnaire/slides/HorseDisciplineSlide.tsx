import { Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { ColorfulSvg } from '@/components/icons';
import { FieldError } from '@/components/inputs/FieldError';
import { Field, useValue } from '@/components/inputs/form';
import { spokenField } from '@/components/spokenField';
import { t } from '@/core/i18n';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppSelector } from '@/state/hooks';
import { getHorseCreationParams } from '@/state/training-diary';
import type { QuestionaryForm } from '../questionaryValues';
import { BaseQuestionSlide } from './BaseQuestionSlide';
import { slideLook } from './slideLook';

type Props = { form: QuestionaryForm };

export const HorseDisciplineSlide = ({ form }: Props) => (
  <BaseQuestionSlide>
    <BaseQuestionSlide.Icon drawBottomLeftShine>
      <ColorfulSvg.PonyTrekking style={slideLook.picture} />
    </BaseQuestionSlide.Icon>
    <Question form={form} />
    <View style={slideLook.answer}>
      <Field form={form} name="disciplineId">
        {({ value, fault, onChange, onBlur }) => (
          <>
            <DisciplineSelect
              disciplineId={value}
              onDisciplineIdChange={(id) => {
                onChange(id);
                onBlur();
              }}
            />
            <FieldError error={fault} style={slideLook.error} />
          </>
        )}
      </Field>
    </View>
  </BaseQuestionSlide>
);

const Question = ({ form }: Props) => (
  <BaseQuestionSlide.QuestionText>
    {t('TrainingDiary.ONBOARDING.HORSE_DISCIPLINE_QUESTION', { horseName: useValue(form, 'name') })}
  </BaseQuestionSlide.QuestionText>
);

type SelectProps = { disciplineId?: number; onDisciplineIdChange: (disciplineId: number) => void };

const DisciplineSelect = ({ disciplineId, onDisciplineIdChange }: SelectProps) => {
  const { disciplines } = useAppSelector(getHorseCreationParams);
  const chosen = disciplines?.find(({ id }) => id === disciplineId);
  const label = t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.DISCIPLINE_LABEL');
  const choose = () =>
    NavigationService.navigate('HorseDisciplineSelect', {
      onItemSelect: onDisciplineIdChange,
      selectedItemId: disciplineId,
    });
  return (
    <Touchable accessibilityLabel={spokenField(label, chosen?.name)} onPress={choose} style={slideLook.field}>
      <Text style={[slideLook.value, !chosen && slideLook.placeholder]}>{chosen?.name ?? label}</Text>
    </Touchable>
  );
};
