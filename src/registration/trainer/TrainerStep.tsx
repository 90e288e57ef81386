import { type ReactNode, type RefObject, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { sleep } from '@/core/events';
import type { ScreenProps } from '@/navigator/routeParams';
import { attribution } from '@/platform/attribution';
import { keyboard } from '@/platform/keyboard';
import { Slider } from '../steps/Slider';
import { StepFrame } from '../steps/StepFrame';
import { showFirstMessage } from '../steps/showFirstMessage';
import { useLonePress } from '../steps/useLonePress';

export const STEPS_COUNT = 4;

type Props = {
  step: 2 | 3 | 4;
  navigation: Pick<ScreenProps['navigation'], 'goBack' | 'isFocused'>;
  /** "Next" when absent. */
  buttonText?: string;
  form: { submitForm: () => Promise<unknown>; validateForm: () => Promise<object> };
  /** The one at the step's end, if that may be wrong. */
  lastField?: string;
  scrollView?: RefObject<ScrollView | null>;
  children: ReactNode;
};

export const TrainerStep = ({ step, navigation, buttonText, form, lastField, scrollView, children }: Props) => {
  const ownScrollView = useRef<ScrollView>(null);
  const scrolled = scrollView ?? ownScrollView;
  const { press, isWaiting } = useLonePress('TrainerRegistration', async () => {
    keyboard.dismiss();
    // By then the form has what the field left behind.
    await sleep(0);
    await form.submitForm();
    await showFirstMessage(scrolled, form, lastField);
  });
  return (
    <StepFrame
      scrollView={scrolled}
      navigation={navigation}
      footer={
        <Slider
          onPress={press}
          isWaiting={isWaiting}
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
