import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { colors } from '@/core/theme';
import { BackControl } from './BackControl';
import { HeaderFrame } from './HeaderFrame';

type Props = {
  title?: string;
  /** Without a title: the route's parameter that holds it. */
  titleNavigationParam?: string;
  children?: ReactNode;
};

export const WhiteHeader = ({ title, titleNavigationParam, children }: Props) => {
  const routeTitle = useRouteText(titleNavigationParam);
  return (
    <HeaderFrame
      look="white"
      title={title || routeTitle}
      ownsStatusBar
      isDarkStatusBar
      back={<BackControl arrow color={colors.black} />}
    >
      {children}
    </HeaderFrame>
  );
};

export const useRouteText = (name?: string) => {
  const parameters: Record<string, unknown> = { ...useContext(NavigationRouteContext)?.params };
  const value = name === undefined ? undefined : parameters[name];
  return typeof value === 'string' ? value : undefined;
};
