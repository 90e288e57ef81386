import { StackActions, useNavigation } from '@react-navigation/native';
import { FeedbackRequestSentModal, promiseDialog } from '@/components/dialogs';
import { useIsMounted } from '@/components/hooks';
import { NavigationShortcuts } from '@/navigator/shortcuts';

/** Tells the rider that the trainer will answer, and leads from there to the activities, unless the rider has left. */
export const useRequestSent = () => {
  const navigation = useNavigation();
  const isMounted = useIsMounted();
  return async () => {
    await promiseDialog(FeedbackRequestSentModal);
    if (!isMounted()) return;
    navigation.dispatch(StackActions.popToTop());
    NavigationShortcuts.activity.home();
  };
};
