import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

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
