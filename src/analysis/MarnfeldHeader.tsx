import type { ReactNode } from 'react';
import { BackControl } from '@/components/header/BackControl';
import { HeaderFrame } from '@/components/header/HeaderFrame';
import { useRouteText } from '@/components/header/WhiteHeader';
import { colors } from '@/core/theme';

type Props = {
  title?: string;
  /** Without a title: the route's parameter that holds it. */
  titleNavigationParam?: string;
  /** Without it there is no back button. */
  backText?: string;
  children?: ReactNode;
};

export const MarnfeldHeader = ({ title, titleNavigationParam, backText, children }: Props) => {
  const routeTitle = useRouteText(titleNavigationParam);
  return (
    <HeaderFrame
      look="white"
      title={title || routeTitle}
      ownsStatusBar
      isDarkStatusBar
      widestControl="text"
      back={backText ? <MarnfeldHeaderBackButton backText={backText} /> : null}
    >
      {children}
    </HeaderFrame>
  );
};

const MarnfeldHeaderBackButton = ({ backText }: { backText: string }) => (
  <BackControl arrow arrowSize={16} text={backText} color={colors.richBlack} />
);
