import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useCloseScreen } from '@/components/hooks';
import type { RideHubUser } from '@/core/api';
import { logUnhandled } from '@/core/log';
import { trackDiaryEvent } from '@/core/usageEvents';
import type { ScreenProps } from '@/navigator/routeParams';
import { device } from '@/platform/device';
import { GpsTrackerConnection } from '../../GpsTrackerConnection';
import { type Recording, recordRide } from './recordRide';
import { useShownProgress } from './useShownProgress';

const TAG = 'GpsTracker';

export const useGpsTracker = ({ navigation, route }: ScreenProps<'GpsTracker'>) => {
  const { eventId, onStopTracking, onStartFailed } = route.params;
  const { shownProgress, showProgress } = useShownProgress();
  const [users, setUsers] = useState<RideHubUser[]>([]);
  const [isStopping, setIsStopping] = useState(false);
  /** None once the screen has been left. */
  const visit = useRef<{ recording: Recording; isStopping: boolean }>(undefined);

  const closeScreen = useCloseScreen();
  const leave = () => {
    // A form below may refuse to go, for its unsaved changes: that must not keep an ended ride in front.
    if (navigation.getState().routes.length > 2) closeScreen();
    navigation.popToTop();
  };

  // A pressed push, or a card of another tab, may lead to the diary below: the ride comes to the front, and goes on.
  usePreventRemove(true, ({ data: { action } }) => {
    // Still the same action: a form over the ride has asked about its changes, and would stop a new one.
    const toRide = { ...action, payload: { name: 'GpsTracker', params: route.params } };
    navigation.dispatch(action.type === 'NAVIGATE' ? toRide : action);
  });

  const giveUp = useEffectEvent(() => {
    promiseDialog(ErrorDialog).catch(logUnhandled(TAG));
    leave();
    onStartFailed?.();
  });

  useEffect(() => {
    trackDiaryEvent('d_horse_gps_tracking_load', { osVersion: device.osVersion });
    const recording = recordRide(eventId, { onProgress: showProgress, onConnectionFailed: () => giveUp() });
    visit.current = { recording, isStopping: false };
    const stopListening = GpsTrackerConnection.usersChangedEmitter.addListener((message) => setUsers(message.users));
    return () => {
      visit.current = undefined;
      stopListening();
      recording.end().catch(logUnhandled(TAG));
      trackDiaryEvent('d_horse_gps_tracking_quit');
    };
  }, [eventId, showProgress]);

  const stop = async () => {
    if (!visit.current || visit.current.isStopping) return;
    visit.current.isStopping = true;
    setIsStopping(true);
    trackDiaryEvent('d_horse_gps_tracking_quit_click');
    await visit.current.recording.end();
    if (!visit.current) return;
    leave();
    onStopTracking?.();
  };

  return { ...shownProgress, users, isStopping, handleStopTracking: () => stop().catch(logUnhandled(TAG)) };
};
