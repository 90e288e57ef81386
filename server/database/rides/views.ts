import type { Database } from '../database';
import { hour } from '../time';
import { rideOf } from './access';

/** The app offers the tracker only for an event that has these figures. */
const notTracked = { distanceKm: 0, avgSpeedKph: 0, maxSpeedKph: 0, isRouteAvailable: false, hasUsedGpsTracker: false };

/** A ride that still goes on has a route to look at, too: that is how the horse's other people get to follow it. */
export function rideStatistics(database: Database, eventId: string) {
  const ride = rideOf(database, eventId);
  if (!ride) return notTracked;
  const { route, startedDate, syncDate, completedDate } = ride;
  const distanceKm = route.reduce((sum, { deltaDistanceKm }) => sum + deltaDistanceKm, 0);
  const maxSpeedKph = route.reduce((most, { speedKph }) => Math.max(most, speedKph), 0);
  const hours = (Date.parse(syncDate) - Date.parse(startedDate)) / hour;
  return {
    distanceKm,
    avgSpeedKph: hours > 0 ? Math.min(distanceKm / hours, maxSpeedKph) : 0,
    maxSpeedKph,
    isRouteAvailable: route.length > 0 || !completedDate,
    hasUsedGpsTracker: true,
  };
}
