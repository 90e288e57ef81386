import { RefreshControl as SystemRefreshControl } from 'react-native';
import type { RefreshControlProps } from './contract';

/** The `refreshControl` of a list. */
export const RefreshControl = ({ color, accessibilityLabel: _, ...rest }: RefreshControlProps) => (
  <SystemRefreshControl {...rest} colors={[color]} />
);
