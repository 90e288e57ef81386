import type { ActivityType } from './activities';
import type { PhotoAltSizes } from './photos';

export const SearchField = { NAME: 'Name', EMAIL: 'Email', PHONE: 'Phone' } as const;
export type SearchField = (typeof SearchField)[keyof typeof SearchField];

export type FoundUser = {
  id: string;
  name: string;
  email?: string | null;
  phone?: string | null;
  photo?: string | null;
  photoAltSizes?: PhotoAltSizes | null;
};

/** A trainer's student. */
export type CrmStudent = {
  id: string;
  name?: string | null;
  photo?: string | null;
  headerPhoto?: string | null;
  phone?: string | null;
  email?: string | null;
  studentStartDate?: string | null;
  address?: string | null;
  country?: string | null;
  city?: string | null;
  zipCode?: string | null;
  age?: number | null;
  /** Absent when no session is booked. */
  nextSession?: { date: string; type: ActivityType } | null;
};
