import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import { useEffect } from 'react';
import { TabBarVisibility } from '@/core/tabBarVisibility';
import { sendSignal } from '@/platform/browser/signals';
import { SafeAreaProvider } from '@/platform/safe-area';
import { useKeyboardAnimatedHeight } from './useKeyboardAnimatedHeight';

let lift = 0;

const Lifted = () => {
  const height = useKeyboardAnimatedHeight();
  useEffect(() => {
    const id = height.addListener(({ value }) => {
      lift = value;
    });
    return () => height.removeListener(id);
  }, [height]);
  return null;
};

const Stack = createNativeStackNavigator();

const InScreen = () => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Feed" component={Lifted} />
    </Stack.Navigator>
  </NavigationContainer>
);

const showKeyboard = (height: number) => act(() => sendSignal('keyboardHeight', height));

test.each([
  ['outside every navigator', Lifted, true, 300, 300],
  ['in a screen above the tab bar', InScreen, true, 300, 300 - 64 - 20],
  ['in a screen without tab bar', InScreen, false, 300, 300],
  ['no further down than the screen reaches', InScreen, true, 55, 0],
])('follows the keyboard %s', (_place, Place, tabBar, height, expected) => {
  TabBarVisibility.onVisibilityChange(tabBar);
  render(
    <SafeAreaProvider>
      <Place />
    </SafeAreaProvider>,
  );
  act(() => sendSignal('insets', { top: 40, bottom: 20, left: 0, right: 0 }));
  showKeyboard(height);
  expect(lift).toBe(expected);
  showKeyboard(0);
  expect(lift).toBe(0);
});
