import { StyleSheet, View } from 'react-native';
import { Btn, BtnSecondary } from '@/components/buttons';
import { space } from '@/components/design';
import { useFormPart, useValue } from '@/components/inputs/form';
import { type TextKey, t } from '@/core/i18n';
import { font } from '@/core/theme';
import { OnboardingFooter } from '../frame/OnboardingFooter';
import type { Questionary, QuestionaryState } from './createQuestionary';
import { HorseBelonging } from './HorseBelonging';
import { QuestionarySlideName } from './questionarySlides';

type Props = { questionary: Questionary; state: QuestionaryState };

export const QuestionaryFooter = ({ questionary, state }: Props) => {
  const { slides, currentIndex } = state;
  const skipText = slides[currentIndex]?.skipText;
  return (
    <OnboardingFooter currentIndex={currentIndex} skipText={skipText && t(skipText)} onSkip={questionary.onSkip}>
      <Buttons questionary={questionary} state={state} />
    </OnboardingFooter>
  );
};

/** These have no way back. */
const singleButtons: Partial<Record<QuestionarySlideName, TextKey>> = {
  [QuestionarySlideName.WELCOME]: 'TrainingDiary.ONBOARDING.LETS_START_LABEL',
  [QuestionarySlideName.CONGRATULATIONS]: 'General.NEXT',
};

const Buttons = ({ questionary, state: { slides, currentIndex } }: Props) => {
  const { form } = questionary;
  const slide = slides[currentIndex];
  const ridesNoHorses = useValue(form, 'horseBelonging') === HorseBelonging.I_DO_NOT_RIDE_HORSES;
  const hasMessage = useFormPart(form, () => slide?.fields.some((field) => form.messageOf(field)));
  if (!slide) return null;
  const singleText = singleButtons[slide.name];
  if (singleText) return <OnboardingFooter.Button text={t(singleText)} onPress={questionary.onNext} />;

  return (
    <View style={styles.buttons}>
      <BtnSecondary text={t('General.GO_BACK')} onPress={questionary.onBack} style={styles.button} />
      {ridesNoHorses && slide.name === QuestionarySlideName.HORSE_NAME ? (
        <Btn
          text={t('TrainingDiary.ONBOARDING.SELECT_INTERESTS_BUTTON_LABEL')}
          onPress={questionary.onChooseInterestsInstead}
          style={styles.wideButton}
          textStyle={styles.wideText}
        />
      ) : (
        <Btn text={t('General.NEXT')} onPress={questionary.onNext} disabled={hasMessage} style={styles.button} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: space.large, marginHorizontal: space.large },
  button: { flex: 1, width: 'auto' },
  // Its text takes up to three lines.
  wideButton: { flex: 2, width: 'auto', paddingVertical: space.small },
  wideText: { fontSize: font.small, lineHeight: 17 },
});
