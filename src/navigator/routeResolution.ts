import type { NavigationAction, NavigationState, PartialState, Router } from '@react-navigation/native';
import { navigationRef } from './NavigationService';
import type { RouteName } from './routeParams';

type AnyState = NavigationState | PartialState<NavigationState>;

const openedName = ({ type, payload }: NavigationAction) =>
  (type === 'NAVIGATE' || type === 'PUSH') && payload && 'name' in payload && typeof payload.name === 'string'
    ? payload.name
    : undefined;

/** Each booking has its own. Those that the stack still holds would go on with the choices of another booking. */
const BOOKING_STEPS: readonly (string | undefined)[] = [
  'BookDuration',
  'BookCalendar',
  'BookConfirmation',
  'Feedback',
] satisfies RouteName[];

/**
 * `navigate` to a screen that the stack already holds goes back to it, unless it is the step of a booking; `push` always
 * opens another.
 */
export const returnToHeldScreens = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    router.getStateForAction(
      state,
      action.type === 'NAVIGATE'
        ? { ...action, payload: { ...action.payload, pop: !BOOKING_STEPS.includes(openedName(action)) } }
        : action,
      options,
    ),
});

const findNavigatorWith = (name: string, state: AnyState | undefined): AnyState | undefined => {
  if (!state || state.routeNames?.includes(name)) return state;
  for (const route of state.routes) {
    const found = findNavigatorWith(name, route.state);
    if (found) return found;
  }
  return undefined;
};

/**
 * Called when neither the stack in front nor what lies around it has the wanted screen: the first tab that has it
 * comes to the front with it. A screen that no stack has (another role's) is ignored.
 */
export const openInOtherTab = (action: NavigationAction) => {
  const name = openedName(action);
  if (name === undefined || action.target !== undefined || !navigationRef.isReady()) return;
  const navigator = findNavigatorWith(name, navigationRef.getRootState());
  if (!navigator?.key) return;
  const inThatTab = { ...action, source: undefined, target: navigator.key };
  navigationRef.dispatch(inThatTab);
  // Only `navigate` brings a tab to the front; it finds the pushed screen on top and stays there.
  if (action.type === 'PUSH') navigationRef.dispatch({ ...inThatTab, type: 'NAVIGATE' });
};
