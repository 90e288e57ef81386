/** "requestable": not granted, but the phone may still ask. */
export type TrackingStatus = 'granted' | 'requestable' | 'refused';

export type TrackingPermission = {
  status(): Promise<TrackingStatus>;
  request(): Promise<TrackingStatus>;
};
