import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import type { OnWrong } from '@/components/inputs/form';
import { logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { attribution } from '@/platform/attribution';
import { keyboard } from '@/platform/keyboard';
import { Slider } from '../steps/Slider';
import { StepFrame } from '../steps/StepFrame';
import { showWrongFields } from '../steps/showWrongFields';

export const STEPS_COUNT = 4;

type Props = {
  step: 2 | 3 | 4;
  navigation: Pick<ScreenProps['navigation'], 'goBack' | 'isFocused'>;
  /** "Next" when absent. */
  buttonText?: string;
  submit: (onWrong: OnWrong) => Promise<void>;
  /** The one at the step's end, if that may be wrong. */
  lastField?: string;
  scrollView?: RefObject<ScrollView | null>;
  children: ReactNode;
};

export const TrainerStep = ({ step, navigation, buttonText, submit, lastField, scrollView, children }: Props) => {
  const ownScrollView = useRef<ScrollView>(null);
  const scrolled = scrollView ?? ownScrollView;
  const press = () => {
    keyboard.dismiss();
    submit(showWrongFields(scrolled, lastField)).catch(logUnhandled('TrainerRegistration'));
  };
  return (
    <StepFrame
      scrollView={scrolled}
      navigation={navigation}
      footer={
        <Slider onPress={press} text={buttonText} activeStep={step} stepsCount={STEPS_COUNT} showPaginationDots />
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
