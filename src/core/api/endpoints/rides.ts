import { getJson, postJson, remove } from '../client';
import { path } from '../query';
import type { GpsRideDetails, GpsRidePoint, GpsTrackerInvitation, RideActorType } from '../records';
import { withSecondTry } from '../withSecondTry';

export const getGpsTrackerConnectionInfo = (eventId: string, actorType: RideActorType) =>
  getJson<{ hubUrl: string }>(path`/trainingDiary/event/${eventId}/ride/connect`, { actorType });

export const getGpsTrackerDetails = (eventId: string) =>
  getJson<GpsRideDetails>(path`/trainingDiary/event/${eventId}/ride/details`);

export const getGpsTrackerInvitations = () =>
  getJson<{ invitations: GpsTrackerInvitation[] }>('/trainingDiary/event/ride/invitations');

export const deleteGpsTrackerInvite = (eventId: string) =>
  remove(path`/trainingDiary/event/${eventId}/ride/invitations`);

export const getHorseEventRidingRoute = (eventId: string) =>
  getJson<{ route: GpsRidePoint[] }>(path`/trainingDiary/event/${eventId}/ride/route`);

export const postShareGpsTrackerLink = (eventId: string) =>
  withSecondTry(() => postJson<{ shareUrl: string }>(path`/trainingDiary/event/${eventId}/ride/share`));
