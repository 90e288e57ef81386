import type { PhotoAltSizes } from './photos';

export type RideActorType = 'publisher' | 'subscriber';

export type GpsRidePoint = {
  latitude: number;
  longitude: number;
  speedKph: number;
  headingDeg: number | null;
  accuracyM: number;
  deltaDistanceKm: number;
};

export type RideHubUser = {
  connectionId: string;
  actorType: RideActorType;
  /** Absent for a viewer who is no known user. */
  id?: string | null;
  name: string;
  photo?: PhotoAltSizes | null;
};

export type GpsRideDetails = {
  startedDate: string;
  syncDate: string;
  /** Absent while the ride goes on. */
  completedDate?: string | null;
  publisher: { name: string; photo?: PhotoAltSizes | null };
  horse: { name: string };
};

export type GpsTrackerInvitation = {
  horseEvent: { id: string };
  user: { name: string };
  /** When it expires. */
  invalidateAt: string;
};
