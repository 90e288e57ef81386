import { ColorfulSvg } from '@/components/icons';
import { t } from '@/core/i18n';
import { BaseQuestionSlide } from './BaseQuestionSlide';
import { slideLook } from './slideLook';

export const DontRideHorsesSlide = () => (
  <BaseQuestionSlide>
    <BaseQuestionSlide.Icon drawBottomLeftShine>
      <ColorfulSvg.HeartOutline style={slideLook.picture} />
    </BaseQuestionSlide.Icon>
    <BaseQuestionSlide.QuestionText>{t('TrainingDiary.ONBOARDING.DONT_RIDE_HORSES')}</BaseQuestionSlide.QuestionText>
  </BaseQuestionSlide>
);
