import { createRideHubClient } from './gps/hub/createRideHubClient';

/** The connection of the ride that is being recorded. Its `completedEmitter` tells of every ride that is watched. */
export const GpsTrackerConnection = createRideHubClient();

/** A viewer has a connection of its own, so that looking at a friend's ride doesn't silence one's own. */
export const createViewerConnection = () => {
  const connection = createRideHubClient();
  connection.completedEmitter.addListener(GpsTrackerConnection.completedEmitter.emitEvent);
  return connection;
};
