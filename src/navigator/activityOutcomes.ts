import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { askForAnotherTry } from '@/components/dialogs/useAnotherTry';
import { connectActivityServices } from '@/state/activities';
import { connectFeedbackServices } from '@/state/feedback';
import { NavigationService } from './NavigationService';
import type { RouteParams } from './routeParams';

const isAnswering = (activityId: string) => {
  const { activeRouteName, activeRouteParams } = NavigationService;
  if (activeRouteName !== 'AudioFeedback') return false;
  const params = activeRouteParams as RouteParams['AudioFeedback'] | undefined;
  return (params?.activity?.id ?? params?.activityId) === activityId;
};

/** What the screens do when the store's work on an activity or a feedback ends. */
export const connectActivityOutcomes = () => {
  connectActivityServices({ tellRemovalFailed: () => promiseDialog(ErrorDialog) });

  connectFeedbackServices({
    isAudioFeedbackWantedAgain: async (activityId) => !isAnswering(activityId) && askForAnotherTry('sending'),
    leaveAudioFeedback: (activityId) => {
      if (isAnswering(activityId)) NavigationService.back();
    },
  });
};
