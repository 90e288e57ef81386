import { type Static, Type } from '@sinclair/typebox';

export const RidePoint = Type.Object({
  latitude: Type.Number({ minimum: -90, maximum: 90 }),
  longitude: Type.Number({ minimum: -180, maximum: 180 }),
  speedKph: Type.Number({ minimum: 0 }),
  headingDeg: Type.Union([Type.Number(), Type.Null()]),
  accuracyM: Type.Number(),
  deltaDistanceKm: Type.Number({ minimum: 0 }),
});
export type RidePoint = Static<typeof RidePoint>;

export const ActorType = Type.Union([Type.Literal('publisher'), Type.Literal('subscriber')]);
export type ActorType = Static<typeof ActorType>;

/** Begins when its rider first joins the hub. */
export interface Ride {
  eventId: string;
  publisherId: string;
  startedDate: string;
  syncDate: string;
  completedDate: string | null;
  route: RidePoint[];
  /** Those who have closed their invitation to follow it. */
  dismissedBy?: string[];
}

export interface RideRecords {
  rides: Ride[];
  /** Whoever knows the token may follow the ride. */
  rideShareLinks: { eventId: string; token: string }[];
}
