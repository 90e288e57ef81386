/*
 * Keeps the chosen metric in the route params and lets the user change it through an action sheet.
 * The sheet opens from the returned handler or from the header's signal, and both run the same
 * code. A choice is written to the route first, and then the screen is asked to scroll to its top.
 */
import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import { useIsMounted, useOneAtATime } from '@/components/hooks';
import { ChoiceActionSheet } from '@/components/pickers/ChoiceActionSheet';
import { t } from '@/core/i18n';
import type { AnalysisRouteParams } from '../../routeParams';
import { headerMetricButtonPressed, progressScrollToTopRequested } from '../progressSignals';
import { DEFAULT_METRIC, horseProgressMetricsList } from './horseProgressMetrics';

const askForMetric = (value: string) =>
  promiseDialog(ChoiceActionSheet<string>, {
    title: t('Marnfeld.PROGRESS.HORSE.SELECT_METRIC'),
    choices: horseProgressMetricsList.map(({ id, name }) => ({ value: id, text: name })),
    value,
  });

/** The metric lies in the route, where the header reads it too. */
export const useMetricChoice = () => {
  const navigation = useNavigation<NavigationProp<AnalysisRouteParams, 'AnalyticsProgress'>>();
  const { metric = DEFAULT_METRIC } = useRoute<RouteProp<AnalysisRouteParams, 'AnalyticsProgress'>>().params;
  const isMounted = useIsMounted();
  const once = useOneAtATime('HorseProgressLayout');

  const handleMetricButtonPressed = () =>
    void once(async () => {
      const chosen = await askForMetric(metric);
      // The sheet may close without a choice, or the screen may be gone by the time it is
      // answered; the route then stays as it is.
      if (!chosen || !isMounted()) return;
      navigation.setParams({ metric: chosen });
      progressScrollToTopRequested.emitEvent();
    });

  // The effect event sees the metric of the latest render, so the listener can be added just once
  // and still open the sheet on the current choice.
  const onHeaderPress = useEffectEvent(handleMetricButtonPressed);
  useEffect(() => headerMetricButtonPressed.addListener(() => onHeaderPress()), []);

  return { metric, handleMetricButtonPressed };
};
