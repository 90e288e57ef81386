import { useEffect } from 'react';
import { Text } from 'react-native';
import { launchScreen } from '@/platform/launch-screen';

/** The least that the framework can show: what the app's own start is measured against. */
export const Root = () => {
  useEffect(launchScreen.hide, []);
  return <Text>Tovanik</Text>;
};
