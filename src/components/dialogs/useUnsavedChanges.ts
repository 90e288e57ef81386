import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { logUnhandled } from '@/core/log';

type Guard = {
  checkIfHaveUnsavedChanges(): boolean;
  /** True when the screen may be left. */
  checkIfUserWantsToLeave(): Promise<boolean>;
};

/** Keeps a screen with unsaved changes from being left without asking. */
export const useUnsavedChanges = ({ checkIfHaveUnsavedChanges, checkIfUserWantsToLeave }: Guard) => {
  const navigation = useNavigation();
  const isAsking = useRef(false);

  // Always on: the phone's own back gesture has to know beforehand, the changes are known only at that moment.
  usePreventRemove(true, ({ data: { action } }) => {
    // An action that was stopped once passes when it is dispatched again.
    const leave = () => navigation.dispatch(action);
    const ask = async () => {
      isAsking.current = true;
      try {
        if (await checkIfUserWantsToLeave()) leave();
      } finally {
        isAsking.current = false;
      }
    };
    if (!checkIfHaveUnsavedChanges()) leave();
    else if (!isAsking.current) ask().catch(logUnhandled('UnsavedChanges'));
  });
};
