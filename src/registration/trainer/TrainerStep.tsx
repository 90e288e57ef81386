import { type ReactNode, useEffect } from 'react';
import { logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { attribution } from '@/platform/attribution';
import { closeKeyboard } from '../steps/closeKeyboard';
import { RegistrationHeader } from '../steps/RegistrationHeader';
import { Slider } from '../steps/Slider';
import { StepFrame } from '../steps/StepFrame';

export const STEPS_COUNT = 4;

type Props = {
  step: 2 | 3 | 4;
  navigation: Pick<ScreenProps['navigation'], 'goBack' | 'isFocused'>;
  /** "Next" when absent. */
  buttonText?: string;
  submitForm: () => Promise<unknown>;
  children: ReactNode;
};

export const TrainerStep = ({ step, navigation, buttonText, submitForm, children }: Props) => {
  const press = async () => {
    await closeKeyboard();
    await submitForm();
  };
  return (
    <StepFrame
      header={<RegistrationHeader navigation={navigation} />}
      footer={
        <Slider
          onPress={() => press().catch(logUnhandled('TrainerRegistration'))}
          text={buttonText}
          activeStep={step}
          stepsCount={STEPS_COUNT}
          showPaginationDots
        />
      }
    >
      {children}
    </StepFrame>
  );
};

const ORDINALS = { 2: '2nd', 3: '3rd', 4: '4th' };

export const useStepShown = (step: keyof typeof ORDINALS) => {
  useEffect(() => attribution.logEvent(`Trainer registration ${ORDINALS[step]} step`), [step]);
};
