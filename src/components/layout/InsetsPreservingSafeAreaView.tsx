import { SyncSafeAreaView, type SyncSafeAreaViewProps } from './SyncSafeAreaView';

export const InsetsPreservingSafeAreaView = ({ edges = ['top'], ...rest }: SyncSafeAreaViewProps) => (
  <SyncSafeAreaView edges={edges} {...rest} />
);
