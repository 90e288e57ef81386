import type {
  BottomTabBarProps,
  BottomTabNavigationEventMap,
  BottomTabNavigationOptions,
  BottomTabNavigatorProps,
} from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

const NO_INSETS: BottomTabBarProps['insets'] = { top: 0, right: 0, bottom: 0, left: 0 };

/** Builds all tabs at once, and draws neither a header nor a bar of its own. */
const TabNavigator = ({ tabBar, ...options }: BottomTabNavigatorProps) => {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    BottomTabNavigationOptions,
    BottomTabNavigationEventMap
  >(TabRouter, options);
  return render(
    <View style={styles.fill}>
      <View style={styles.tabs}>
        {state.routes.map(({ key }, index) => {
          const descriptor = descriptors[key];
          return descriptor && <Tab key={key} render={descriptor.render} isInFront={index === state.index} />;
        })}
      </View>
      {tabBar?.({ state, descriptors, navigation, insets: NO_INSETS })}
    </View>,
  );
};

const Tab = memo(({ render, isInFront }: { render(): ReactElement; isInFront: boolean }) => (
  <View aria-hidden={!isInFront} style={[StyleSheet.absoluteFill, !isInFront && styles.behind]}>
    {render()}
  </View>
));

/** The library's own brings a bar and a header that the app never shows, and all their code. */
export const createBottomTabNavigator = () => createNavigatorFactory(TabNavigator)();

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tabs: { flex: 1, overflow: 'hidden' },
  behind: { display: 'none' },
});
