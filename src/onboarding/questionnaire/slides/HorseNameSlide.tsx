import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ColorfulSvg } from '@/components/icons';
import { Input, ValidationError } from '@/components/inputs';
import { type TextKey, t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { HorseBelonging } from '../HorseBelonging';
import { BaseQuestionSlide } from './BaseQuestionSlide';
import { slideLook } from './slideLook';

type Props = {
  name: string;
  horseBelonging: HorseBelonging | null;
  error?: TextKey;
  onChangeHorseName: (name: string) => void;
  onNext: () => void;
};

const questions: Partial<Record<HorseBelonging, TextKey>> = {
  [HorseBelonging.CO_PARTNER_HORSE]: 'TrainingDiary.ONBOARDING.HORSE_NAME.CO_PARTNER_HORSE',
  [HorseBelonging.RIDING_SCHOOL_HORSE]: 'TrainingDiary.ONBOARDING.HORSE_NAME.SCHOOL_HORSE',
};

const questionFor = (horseBelonging: HorseBelonging | null) =>
  (horseBelonging && questions[horseBelonging]) ?? 'TrainingDiary.ONBOARDING.HORSE_NAME.MY_HORSE';

export const HorseNameSlide = memo(function HorseNameSlide({
  name,
  horseBelonging,
  error,
  onChangeHorseName,
  onNext,
}: Props) {
  return (
    <BaseQuestionSlide>
      <BaseQuestionSlide.Icon drawBottomLeftShine drawTopRightArrow>
        <ColorfulSvg.Horse style={slideLook.picture} />
      </BaseQuestionSlide.Icon>
      <BaseQuestionSlide.QuestionText>{t(questionFor(horseBelonging))}</BaseQuestionSlide.QuestionText>
      <View style={styles.answer}>
        <Input
          value={name}
          onChange={onChangeHorseName}
          placeholder={t('TrainingDiary.HORSE_NAME_PLACEHOLDER')}
          autoCapitalize="words"
          returnKeyType="done"
          onSubmitEditing={onNext}
          style={styles.input}
        />
        {error && <ValidationError text={t(error)} style={slideLook.error} />}
      </View>
    </BaseQuestionSlide>
  );
});

const styles = StyleSheet.create({
  answer: { width: '90%', gap: 4 },
  input: {
    height: 44,
    borderBottomColor: colors.softGreen,
    fontSize: font.semiXLarge,
    textAlign: 'center',
  },
});
