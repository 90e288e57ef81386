import { StyleSheet, View } from 'react-native';
import { ColorfulSvg } from '@/components/icons';
import { Input } from '@/components/inputs';
import { FieldError } from '@/components/inputs/FieldError';
import { Field } from '@/components/inputs/form';
import { type TextKey, t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { HorseBelonging } from '../HorseBelonging';
import type { QuestionaryForm } from '../questionaryValues';
import { BaseQuestionSlide } from './BaseQuestionSlide';
import { slideLook } from './slideLook';

type Props = {
  form: QuestionaryForm;
  horseBelonging: HorseBelonging | null;
  onNext: () => void;
};

const questions: Partial<Record<HorseBelonging, TextKey>> = {
  [HorseBelonging.CO_PARTNER_HORSE]: 'TrainingDiary.ONBOARDING.HORSE_NAME.CO_PARTNER_HORSE',
  [HorseBelonging.RIDING_SCHOOL_HORSE]: 'TrainingDiary.ONBOARDING.HORSE_NAME.SCHOOL_HORSE',
};

const questionFor = (horseBelonging: HorseBelonging | null) =>
  (horseBelonging && questions[horseBelonging]) ?? 'TrainingDiary.ONBOARDING.HORSE_NAME.MY_HORSE';

export const HorseNameSlide = ({ form, horseBelonging, onNext }: Props) => (
  <BaseQuestionSlide>
    <BaseQuestionSlide.Icon drawBottomLeftShine drawTopRightArrow>
      <ColorfulSvg.Horse style={slideLook.picture} />
    </BaseQuestionSlide.Icon>
    <BaseQuestionSlide.QuestionText>{t(questionFor(horseBelonging))}</BaseQuestionSlide.QuestionText>
    <View style={styles.answer}>
      <Field form={form} name="name">
        {({ value, fault, onChange, onBlur }) => (
          <>
            <Input
              value={value}
              onChange={(name) => {
                onChange(name);
                onBlur();
              }}
              placeholder={t('TrainingDiary.HORSE_NAME_PLACEHOLDER')}
              autoCapitalize="words"
              returnKeyType="done"
              onSubmitEditing={onNext}
              style={styles.input}
            />
            <FieldError error={fault} style={slideLook.error} />
          </>
        )}
      </Field>
    </View>
  </BaseQuestionSlide>
);

const styles = StyleSheet.create({
  answer: { width: '90%', gap: 4 },
  input: {
    height: 44,
    borderBottomColor: colors.softGreen,
    fontSize: font.semiXLarge,
    textAlign: 'center',
  },
});
