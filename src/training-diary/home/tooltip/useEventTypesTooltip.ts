import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { promiseDialog } from '@/components/dialogs';
import { createObservableValue, oneAtATime } from '@/core/events';
import { logUnhandled } from '@/core/log';
import { AppStorage } from '@/core/storage';
import { HorseEventTypesDifferenceTooltip } from './HorseEventTypesDifferenceTooltip';

const logFailure = logUnhandled('TrainingDiaryHome');

/** Explains the legend by itself the first time that it is seen on this phone. Gives the operation that does so again. */
export const useEventTypesTooltip = (isLegendDrawn: boolean) => {
  const isLegendInView = useIsFocused() && isLegendDrawn;
  const [legendInView] = useState(() => createObservableValue(false));

  const [show] = useState(() =>
    oneAtATime(() => promiseDialog(HorseEventTypesDifferenceTooltip, { legendInView }).catch(logFailure)),
  );

  useEffect(() => {
    if (!isLegendInView) return undefined;
    let isStillInView = true;
    const showUnlessShown = async () => {
      if ((await AppStorage.horseEventTypesDifferenceTooltipShownFirstTime) || !isStillInView) return;
      AppStorage.horseEventTypesDifferenceTooltipShownFirstTime = 'shown';
      await show();
    };
    legendInView.set(true);
    showUnlessShown().catch(logFailure);
    return () => {
      isStillInView = false;
      legendInView.set(false);
    };
  }, [isLegendInView, legendInView, show]);

  return show;
};
