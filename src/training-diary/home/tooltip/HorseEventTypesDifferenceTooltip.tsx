import { useEffect, useState } from 'react';
import { useObservableValue } from '@/components/hooks';
import type { ObservableValue } from '@/core/events';
import { t } from '@/core/i18n';
import { LegendHighlight } from '../calendar/CalendarLegend';
import { OnboardTooltip } from './OnboardTooltip';

const steps = [
  {
    highlightId: LegendHighlight.LOGGED,
    header: 'TrainingDiary.ONBOARDING.LOGGED_EVENTS_TITLE',
    text: 'TrainingDiary.ONBOARDING.LOGGED_EVENTS_DESCRIPTION',
    next: 'General.NEXT',
  },
  {
    highlightId: LegendHighlight.PLANNED,
    header: 'TrainingDiary.ONBOARDING.PLANNED_EVENTS_TITLE',
    text: 'TrainingDiary.ONBOARDING.PLANNED_EVENTS_DESCRIPTION',
    next: 'General.DONE',
  },
] as const;

type Props = { legendInView: ObservableValue<boolean>; onResolve(): void };

/** Gives up its turn when there is no legend to point at: unseen, it would hold back every other dialog. */
export const HorseEventTypesDifferenceTooltip = ({ legendInView, onResolve }: Props) => {
  const [index, setIndex] = useState(0);
  const step = useObservableValue(legendInView) ? steps[index] : undefined;

  useEffect(() => {
    if (!step) onResolve();
  }, [step, onResolve]);

  return (
    step && (
      <OnboardTooltip
        highlightId={step.highlightId}
        headerLabel={t(step.header)}
        mainTextLabel={t(step.text)}
        nextLabel={t(step.next)}
        currentStepIndex={index}
        totalStepsCount={steps.length}
        onPressNext={() => setIndex(index + 1)}
        onPressCancel={() => onResolve()}
      />
    )
  );
};
