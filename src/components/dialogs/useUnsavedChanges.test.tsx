import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { useUnsavedChanges } from './useUnsavedChanges';

const Stack = createNativeStackNavigator<{ List: undefined; Form: undefined }>();

type Guard = Parameters<typeof useUnsavedChanges>[0];

const Form = ({ guard }: { guard: Guard }) => {
  useUnsavedChanges(guard);
  return null;
};

const renderForm = (guard: Guard) => {
  const navigation = createNavigationContainerRef<{ List: undefined; Form: undefined }>();
  render(
    <NavigationContainer
      ref={navigation}
      initialState={{ index: 1, routes: [{ name: 'List' as const }, { name: 'Form' as const }] }}
    >
      <Stack.Navigator>
        <Stack.Screen name="List">{() => null}</Stack.Screen>
        <Stack.Screen name="Form">{() => <Form guard={guard} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return {
    goBack: () => act(async () => navigation.goBack()),
    route: () => navigation.getCurrentRoute()?.name,
  };
};

test('a screen without changes is left without a question', async () => {
  const ask = jest.fn();
  const { goBack, route } = renderForm({ checkIfHaveUnsavedChanges: () => false, checkIfUserWantsToLeave: ask });
  await goBack();
  expect(route()).toBe('List');
  expect(ask).not.toHaveBeenCalled();
});

test('a screen with changes is left only when the person wants it', async () => {
  const ask = jest.fn().mockResolvedValueOnce(false).mockRejectedValueOnce(new Error()).mockResolvedValueOnce(true);
  const { goBack, route } = renderForm({ checkIfHaveUnsavedChanges: () => true, checkIfUserWantsToLeave: ask });
  await goBack();
  expect(route()).toBe('Form');
  await goBack();
  expect(route()).toBe('Form');
  await goBack();
  expect(route()).toBe('List');
  expect(ask).toHaveBeenCalledTimes(3);
});

test('going back again while the question stands asks only once', async () => {
  let answer: (leave: boolean) => void = () => undefined;
  const ask = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
  const { goBack, route } = renderForm({ checkIfHaveUnsavedChanges: () => true, checkIfUserWantsToLeave: ask });
  await goBack();
  await goBack();
  expect(ask).toHaveBeenCalledTimes(1);
  await act(async () => answer(true));
  expect(route()).toBe('List');
});
