import { memo } from 'react';
import { ColorfulSvg } from '@/components/icons';
import { t } from '@/core/i18n';
import { BaseQuestionSlide } from './BaseQuestionSlide';
import { slideLook } from './slideLook';

export const DontRideHorsesSlide = memo(function DontRideHorsesSlide() {
  return (
    <BaseQuestionSlide>
      <BaseQuestionSlide.Icon drawBottomLeftShine>
        <ColorfulSvg.HeartOutline style={slideLook.picture} />
      </BaseQuestionSlide.Icon>
      <BaseQuestionSlide.QuestionText>{t('TrainingDiary.ONBOARDING.DONT_RIDE_HORSES')}</BaseQuestionSlide.QuestionText>
    </BaseQuestionSlide>
  );
});
