import { getPendingActivities } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { oneAtATime } from '@/core/events';
import { TabBarVisibility } from '@/core/tabBarVisibility';
import { appState } from '@/platform/app-state';
import { pendingActivitiesLoaded } from '@/state/activities';
import { getStore } from '@/state/getStore';

const PERIOD = 10_000;

let timer: ReturnType<typeof setInterval> | undefined;
let stops: (() => void)[] = [];

const ask = async () => {
  if (!TokenStore.isInitialized() || !TokenStore.isAuthenticated()) return;
  const isSamePerson = TokenStore.rememberSignIn();
  try {
    const pending = await getPendingActivities();
    // A late answer belongs to whoever was signed in when it was asked for.
    if (isSamePerson()) getStore().dispatch(pendingActivitiesLoaded(pending));
  } catch {
    // The next tick asks again.
  }
};

const stop = () => {
  clearInterval(timer);
  timer = undefined;
};

const start = () => {
  if (timer !== undefined) return;
  // A browser has six connections to a server: polls that nobody answers would take them all.
  const poll = oneAtATime(ask);
  poll();
  timer = setInterval(poll, PERIOD);
};

const toggle = () => {
  if (appState.current === 'active' && TabBarVisibility.isVisible) start();
  else stop();
};

const cleanup = () => {
  for (const end of stops) end();
  stops = [];
  stop();
};

/** Keeps the dot on the activity tab true while the person can see it. */
export const PendingActivitiesPoller = {
  initialize: () => {
    cleanup();
    stops = [appState.listen(toggle), TabBarVisibility.addVisibilityChangeListener(toggle).remove];
  },
  cleanup,
};
