import { NavigationProvider, type ParamListBase, type StackNavigationState, useTheme } from '@react-navigation/native';
import type { NativeStackHeaderProps, NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { memo, type ReactElement, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeptFocus } from './keptFocus';

type Descriptor = Pick<NativeStackHeaderProps, 'navigation' | 'route'> & {
  options: NativeStackNavigationOptions;
  render(): ReactElement;
};

type Props = { state: StackNavigationState<ParamListBase>; descriptors: Record<string, Descriptor> };

/**
 * How the browser draws a stack: all its screens, with the last one in front. Takes the place of the library's own
 * view, which brings a header that the app never shows, and the code that it needs.
 */
export const NativeStackView = ({ state, descriptors }: Props) => (
  <View style={styles.stack}>
    {state.routes.map(({ key }, index) => {
      const descriptor = descriptors[key];
      return descriptor && <Scene key={key} {...descriptor} isInFront={index === state.index} />;
    })}
  </View>
);

type SceneProps = Descriptor & { isInFront: boolean };

const Scene = memo(function Scene({ navigation, route, options, render, isInFront }: SceneProps) {
  const { colors } = useTheme();
  const view = useRef<View>(null);
  useKeptFocus(view, isInFront);
  const { header, headerShown = true, headerTransparent = false, contentStyle } = options;
  return (
    <View
      ref={view}
      aria-hidden={!isInFront}
      style={[StyleSheet.absoluteFill, { backgroundColor: colors.background, display: isInFront ? 'flex' : 'none' }]}
    >
      {headerShown && header && (
        <NavigationProvider route={route} navigation={navigation}>
          <View style={[styles.header, headerTransparent && styles.over]}>
            {header({ navigation, route, options })}
          </View>
        </NavigationProvider>
      )}
      <View style={[styles.content, contentStyle]}>{render()}</View>
    </View>
  );
});

const styles = StyleSheet.create({
  stack: { flex: 1 },
  header: { zIndex: 1 },
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
  content: { flex: 1 },
});
