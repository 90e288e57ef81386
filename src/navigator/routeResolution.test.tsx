import {
  type EventArg,
  type NavigationAction,
  NavigationContainer,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator, type NativeStackNavigationProp } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import { createBottomTabNavigator } from '@/platform/tabs';
import { NavigationService, navigationRef } from './NavigationService';
import { openInOtherTab, returnToHeldScreens } from './routeResolution';

type Navigation = NativeStackNavigationProp<ParamListBase>;
type BeforeRemove = EventArg<'beforeRemove', true, { action: NavigationAction }>;

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

const Empty = () => null;

let beforeFormRemoved: (event: BeforeRemove) => void = () => undefined;
const Form = ({ navigation }: { navigation: Navigation }) => {
  useEffect(() => navigation.addListener('beforeRemove', (event) => beforeFormRemoved(event)), [navigation]);
  return null;
};

const StackOf = ({ names }: { names: string[] }) => (
  <Stack.Navigator UNSTABLE_router={returnToHeldScreens}>
    {names.map((name) => (
      <Stack.Screen key={name} name={name} component={name === 'Form' ? Form : Empty} />
    ))}
  </Stack.Navigator>
);

const BOOKING_STEPS = ['BookDuration', 'BookCalendar', 'BookConfirmation', 'Feedback'];
const Feed = () => <StackOf names={['FeedHome', 'ViewTrainer', 'Form', 'Video', ...BOOKING_STEPS]} />;
const Activity = () => <StackOf names={['ActivityHome', 'Calendar', 'Video']} />;
const Dashboard = () => <StackOf names={['PremiumCRMHome', 'Calendar', 'Form']} />;

const routesOf = (tab: string) => {
  const { state } = navigationRef.getRootState()?.routes.find(({ name }) => name === tab) ?? {};
  return state?.routes.map(({ name, params }) => (params ? [name, params] : name));
};

const go = (name: string, params?: object) => act(() => NavigationService.open(name, params));

beforeEach(() => {
  beforeFormRemoved = () => undefined;
  render(
    <NavigationContainer ref={navigationRef} onUnhandledAction={openInOtherTab}>
      <Tabs.Navigator screenOptions={{ lazy: false }}>
        <Tabs.Screen name="Feed" component={Feed} />
        <Tabs.Screen name="Activity" component={Activity} />
        <Tabs.Screen name="PremiumCRM" component={Dashboard} />
      </Tabs.Navigator>
    </NavigationContainer>,
  );
});

it('goes back to a screen that the stack holds, with the new parameters, while a push opens another', () => {
  go('ViewTrainer', { id: 1 });
  go('Video');
  act(() => navigationRef.dispatch(StackActions.push('ViewTrainer', { id: 2 })));
  expect(routesOf('Feed')).toEqual(['FeedHome', ['ViewTrainer', { id: 1 }], 'Video', ['ViewTrainer', { id: 2 }]]);
  go('Video', { url: 'a' });
  expect(routesOf('Feed')).toEqual(['FeedHome', ['ViewTrainer', { id: 1 }], ['Video', { url: 'a' }]]);
  go('FeedHome');
  expect(routesOf('Feed')).toEqual(['FeedHome']);
});

it.each(BOOKING_STEPS)('opens %s over that of another booking, and once for two presses', (step) => {
  go(step, { id: 1 });
  go('ViewTrainer');
  go(step, { id: 2 });
  go(step, { id: 2 });
  expect(routesOf('Feed')).toEqual(['FeedHome', [step, { id: 1 }], 'ViewTrainer', [step, { id: 2 }]]);
});

it('opens a screen in the stack in front, else in the first tab that has it, over what that tab held', () => {
  go('Calendar');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Calendar');
  expect([routesOf('Feed'), routesOf('Activity')]).toEqual([['FeedHome'], ['ActivityHome', 'Calendar']]);
  go('PremiumCRMHome');
  go('Calendar');
  expect(routesOf('PremiumCRM')).toEqual(['PremiumCRMHome', 'Calendar']);
  act(() => navigationRef.dispatch(StackActions.push('Video')));
  expect([navigationRef.getCurrentRoute()?.name, routesOf('Feed')]).toEqual(['Video', ['FeedHome', 'Video']]);
  go('Activity', { screen: 'ActivityHome' });
  expect([navigationRef.getCurrentRoute()?.name, routesOf('Activity')]).toEqual(['ActivityHome', ['ActivityHome']]);
});

it('ignores a screen that no stack has', () => {
  const error = jest.spyOn(console, 'error');
  const before = navigationRef.getRootState();
  go('StripeInfo');
  expect(navigationRef.getRootState()).toEqual(before);
  expect(error).not.toHaveBeenCalled();
});

it('lets a screen stop its removal, also from another tab, and dispatch the stopped action later', () => {
  // The library advises against functions among the parameters; this app stores no navigation state.
  jest.spyOn(console, 'warn').mockImplementation();
  go('Form', { onDone: () => 'done' });
  go('ActivityHome');
  let stopped: NavigationAction | undefined;
  beforeFormRemoved = (event) => {
    if (stopped) return;
    event.preventDefault();
    stopped = event.data.action;
  };
  go('FeedHome');
  expect(routesOf('Feed')).toEqual(['FeedHome', ['Form', { onDone: expect.any(Function) }]]);
  act(() => stopped && navigationRef.dispatch(stopped));
  expect([navigationRef.getCurrentRoute()?.name, routesOf('Feed')]).toEqual(['FeedHome', ['FeedHome']]);
});
