import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentProps, ComponentType } from 'react';
import { ScreenEntrance } from '@/platform/screen-entrance';
import { useAppSelector } from '@/state/hooks';
import { getUserRole } from '@/state/profile';
import { lazyScreen } from './lazyScreen';
import type { Route, StackTable } from './route';
import type { RouteParams, ScreenProps } from './routeParams';
import { returnToHeldScreens } from './routeResolution';
import { type ScreenLoader, withLazyLoading } from './withLazyLoading';

const Stack = createNativeStackNavigator();
type ScreenOptions = ComponentProps<typeof Stack.Screen>['options'];
type ScreenId = ComponentProps<typeof Stack.Screen>['getId'];

type BuiltScreen = { component: ComponentType; fetch: () => Promise<unknown> };

const screens = new WeakMap<Route, BuiltScreen>();

/** Made once for each row, or the screen would lose its state whenever the stack is drawn. */
const screenOf = (route: Route): BuiltScreen => {
  const known = screens.get(route);
  if (known) return known;
  // Each row is checked against its own route's parameters; from here on they are all alike.
  const load = route.load as ScreenLoader<ScreenProps>;
  const loaded = withLazyLoading(load);
  const component = (route.waitsForFocus ? lazyScreen(loaded) : loaded) as ComponentType;
  const screen = { component, fetch: loaded.fetch };
  screens.set(route, screen);
  return screen;
};

/** Gets the code of the screen with which a stack begins, so that it shows as soon as the stack does. */
export const fetchFirstScreen = ({ routes }: StackTable) => screenOf(routes[0]).fetch();

/** From iOS 26 a swipe to the right anywhere on the screen would go back: out of a lesson, or in place of a month. */
const SCREEN_OPTIONS = { headerShown: false, fullScreenGestureEnabled: false };

/** The stack of a table, with the routes of the person's role. */
export const TableStack = ({ table }: { table: StackTable }) => {
  const userRole = useAppSelector(getUserRole);
  return (
    <Stack.Navigator
      UNSTABLE_router={returnToHeldScreens}
      screenOptions={SCREEN_OPTIONS}
      screenLayout={({ navigation, route, children }) => (
        <ScreenEntrance isFirst={navigation.getState().routes[0]?.key === route.key}>{children}</ScreenEntrance>
      )}
    >
      {table.routes
        .filter(({ role }) => role === undefined || role === userRole)
        .map((route) => (
          <Stack.Screen
            key={route.name}
            name={route.name}
            component={screenOf(route).component}
            options={route.options as ScreenOptions}
            getId={route.getId as ScreenId}
          />
        ))}
    </Stack.Navigator>
  );
};

/** Whether the tab bar shows, by the screen in front of the tab's stack. */
export const tabOptions =
  ({ hasTabBar, routes }: StackTable) =>
  ({ route }: { route: RouteProp<RouteParams> }) => {
    const focused = getFocusedRouteNameFromRoute(route) ?? routes[0].name;
    const isShown = routes.find(({ name }) => name === focused)?.hasTabBar ?? hasTabBar;
    return { tabBarStyle: { display: isShown ? 'flex' : 'none' } } as const;
  };
