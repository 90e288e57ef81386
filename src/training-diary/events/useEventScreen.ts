import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { trackEventForm } from '../event-form/trackEventForm';

/** Counts the screen as left and shown again whenever the kind of its event changes. */
export const useKindUsageEvents = (screen: 'add' | 'edit', isLoggedEvent: boolean) => {
  useEffect(() => {
    trackEventForm(isLoggedEvent, `${screen}_event_load`);
    return () => trackEventForm(isLoggedEvent, `${screen}_event_quit`);
  }, [screen, isLoggedEvent]);
};

/**
 * Closes this screen and no other. The person may not have waited for the server: a saved form that stayed behind
 * another screen or in another tab would be saved again.
 */
export const useCloseScreen = () => {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    const stack = navigation.getState();
    if (navigation.isFocused()) navigation.goBack();
    else if (stack && stack.routes.findIndex((route) => route.key === key) > 0) {
      navigation.dispatch({ ...StackActions.pop(), source: key, target: stack.key });
    }
  };
};

/** The form keeps its values while something else is shown in its place. */
export const { hiddenForm } = StyleSheet.create({ hiddenForm: { display: 'none' } });
