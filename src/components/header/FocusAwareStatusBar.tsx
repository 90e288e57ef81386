import { NavigationContext, useIsFocused } from '@react-navigation/native';
import { useContext } from 'react';
import { StatusBar, type StatusBarSettings } from '@/platform/status-bar';

/** Its settings hold only while the screen that hosts it is focused. */
export const FocusAwareStatusBar = (settings: StatusBarSettings) => {
  const isInScreen = useContext(NavigationContext) !== undefined;
  return isInScreen ? <WhileFocused {...settings} /> : <StatusBar {...settings} />;
};

const WhileFocused = (settings: StatusBarSettings) => (useIsFocused() ? <StatusBar {...settings} /> : null);
