import type { UserRole } from '@/core/settings';

export const CameraPosition = { front: 'front', back: 'back' } as const;
export type CameraPosition = (typeof CameraPosition)[keyof typeof CameraPosition];

/** The names under which the participants publish: the filmer's stream shows the ride, the rider's is sound alone. */
export const StreamName = { rider: 'riderStream', trainer: 'trainerStream', filmer: 'filmerStream' } as const;

/** What the live-video service tells of a participant who joins or leaves. */
export type LiveConnectionData = { type: UserRole; name?: string; photo?: string };

export const isOrientationPortrait = ({ width, height }: { width: number; height: number }) => height >= width;
