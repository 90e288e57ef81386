import { memo } from 'react';
import { View } from 'react-native';
import { DateCalendarPicker } from '@/components/dates';
import { useToday } from '@/components/hooks/useToday';
import { ColorfulSvg } from '@/components/icons';
import { ValidationError } from '@/components/inputs';
import { type TextKey, t } from '@/core/i18n';
import { useTrainingDateQuestion } from '../useTrainingDateQuestion';
import { BaseQuestionSlide } from './BaseQuestionSlide';
import { slideLook } from './slideLook';

type Props = {
  disciplineId?: number;
  lastActivityDate: Date | null;
  error?: TextKey;
  onLastActivityDateChange: (date: Date | null) => void;
};

export const LastActivityDateSlide = memo(function LastActivityDateSlide({
  disciplineId,
  lastActivityDate,
  error,
  onLastActivityDateChange,
}: Props) {
  // Drawn anew on the next day, which can be chosen then.
  useToday();
  return (
    <BaseQuestionSlide>
      <BaseQuestionSlide.Icon drawTopRightArrow>
        <ColorfulSvg.HorseBackRiding style={slideLook.picture} />
      </BaseQuestionSlide.Icon>
      <BaseQuestionSlide.QuestionText>{useTrainingDateQuestion(disciplineId)}</BaseQuestionSlide.QuestionText>
      <View style={slideLook.answer}>
        <DateCalendarPicker
          value={lastActivityDate}
          onValueChange={onLastActivityDateChange}
          placeholder={t('Activity.DATE')}
          maxDate={new Date()}
          inputStyle={slideLook.field}
          valueStyle={slideLook.value}
          placeholderStyle={[slideLook.value, slideLook.placeholder]}
        />
        {error && <ValidationError text={t(error)} style={slideLook.error} />}
      </View>
    </BaseQuestionSlide>
  );
});
