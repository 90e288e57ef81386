import { type ReactNode, useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Collapsible } from './Collapsible';

type Props = {
  collapsed?: boolean;
  renderContent: () => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Builds its content when it is first opened, and keeps it from then on. */
export const FastCollapsible = ({ collapsed = true, renderContent, style }: Props) => {
  const [wasOpened, setWasOpened] = useState(!collapsed);
  if (!collapsed && !wasOpened) setWasOpened(true);

  const isBuilt = wasOpened || !collapsed;
  const content = useMemo(() => (isBuilt ? renderContent() : null), [isBuilt, renderContent]);
  return (
    <Collapsible collapsed={collapsed} style={style}>
      {content}
    </Collapsible>
  );
};
