import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { drawScreen } from '@/components/testWindow';
import { navigationRef } from '@/navigator/NavigationService';
import type { RouteName, RouteParams, ScreenProps } from '@/navigator/routeParams';
import { saveStore } from '@/state/getStore';
import { createStore } from '@/state/store';

export const Stack = createNativeStackNavigator();

/** Opens a screen as "Payments" does, for a person of that role. */
export const openAbovePayments = <Name extends RouteName>(
  role: 'Rider' | 'Trainer',
  name: Name,
  component: ComponentType<ScreenProps<Name>>,
  params: RouteParams[Name],
) => {
  const store = createStore();
  saveStore(store);
  store.dispatch({ type: 'LOADING_PROFILE_SUCCESS', result: { id: 'me', type: role, email: 'me@example.com' } });
  drawScreen(
    <NavigationContainer ref={navigationRef} initialState={{ routes: [{ name: 'Payments' }, { name, params }] }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Payments">{() => null}</Stack.Screen>
        <Stack.Screen name={name as string} component={component as ComponentType} />
      </Stack.Navigator>
    </NavigationContainer>,
    store,
  );
  return store;
};
