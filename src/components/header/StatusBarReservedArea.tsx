import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { FocusAwareStatusBar } from './FocusAwareStatusBar';
import { StatusBarPriority, useShouldDrawStatusBar } from './ShouldDrawStatusBarProvider';

/** Keeps the place behind the status bar free on a screen without a header. */
export const StatusBarReservedArea = ({ isDarkStatusBar = false }: { isDarkStatusBar?: boolean }) => {
  const ownsStatusBar = useShouldDrawStatusBar(StatusBarPriority.REGULAR_HEADER);
  return (
    <SyncSafeAreaView edges={ownsStatusBar ? ['top'] : []}>
      {ownsStatusBar && <FocusAwareStatusBar barStyle={isDarkStatusBar ? 'dark-content' : 'light-content'} />}
    </SyncSafeAreaView>
  );
};
