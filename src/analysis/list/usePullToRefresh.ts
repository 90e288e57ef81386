import { useState } from 'react';
import { isIOS } from '@/core/settings';

/** Below the tabs. Only Android's spinner can be moved. */
export const progressViewOffset = isIOS ? undefined : 100;

/** The props of a `PullToRefresh` that turns while `load` runs. `load` never fails. */
export const usePullToRefresh = (load: () => Promise<unknown>) => {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  };
  return { refreshing, onRefresh, progressViewOffset };
};
