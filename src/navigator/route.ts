import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { UserRole } from '@/core/settings';
import type { RouteName, RouteParams, ScreenProps } from './routeParams';
import type { ScreenLoader } from './withLazyLoading';

/** A function of the route gives options that depend on its parameters or on the store. */
export type HeaderOptions<Name extends RouteName = RouteName> =
  NativeStackNavigationOptions | ((screen: ScreenProps<Name>) => NativeStackNavigationOptions);

type RouteOf<Name extends RouteName> = {
  name: Name;
  load: ScreenLoader<ScreenProps<Name>>;
  /** Everybody's when absent. */
  role?: UserRole;
  /** Without options the stack draws no header. */
  options?: HeaderOptions<Name>;
  /** Opened with another id, the screen comes on top of the one that is open, which keeps what was typed into it. */
  getId?: (opening: { params: RouteParams[Name] }) => string;
  /** Builds and loads nothing before the screen is first seen. */
  waitsForFocus?: true;
  /** Where absent, the stack's own rule holds. */
  hasTabBar?: boolean;
};

export type Route = { [Name in RouteName]: RouteOf<Name> }[RouteName];

/** The first of the routes is where the stack begins. */
export type StackTable = { hasTabBar: boolean; routes: readonly [Route, ...Route[]] };
