import { View } from 'react-native';
import { DateCalendarPicker } from '@/components/dates';
import { useToday } from '@/components/hooks/useToday';
import { ColorfulSvg } from '@/components/icons';
import { FieldError } from '@/components/inputs/FieldError';
import { Field, useValue } from '@/components/inputs/form';
import { t } from '@/core/i18n';
import type { QuestionaryForm } from '../questionaryValues';
import { useTrainingDateQuestion } from '../useTrainingDateQuestion';
import { BaseQuestionSlide } from './BaseQuestionSlide';
import { slideLook } from './slideLook';

export const LastActivityDateSlide = ({ form }: { form: QuestionaryForm }) => {
  const question = useTrainingDateQuestion(useValue(form, 'disciplineId'));
  // Drawn anew on the next day, which can be chosen then.
  useToday();
  return (
    <BaseQuestionSlide>
      <BaseQuestionSlide.Icon drawTopRightArrow>
        <ColorfulSvg.HorseBackRiding style={slideLook.picture} />
      </BaseQuestionSlide.Icon>
      <BaseQuestionSlide.QuestionText>{question}</BaseQuestionSlide.QuestionText>
      <View style={slideLook.answer}>
        <Field form={form} name="lastActivityDate">
          {({ value, fault, onChange, onBlur }) => (
            <>
              <DateCalendarPicker
                value={value}
                onValueChange={(date) => {
                  onChange(date);
                  onBlur();
                }}
                placeholder={t('Activity.DATE')}
                maxDate={new Date()}
                inputStyle={slideLook.field}
                valueStyle={slideLook.value}
                placeholderStyle={[slideLook.value, slideLook.placeholder]}
              />
              <FieldError error={fault} style={slideLook.error} />
            </>
          )}
        </Field>
      </View>
    </BaseQuestionSlide>
  );
};
