import type { Openings } from './opening';

/** One's own profile, its editors and the settings. */
export const profile: Openings = {
  RiderProfile: { shows: /^anna@/ },
  EditRiderProfile: { shows: '1992-05-14 (Thu)' },
  TrainerProfile: { shows: 'Share Profile' },
  EditTrainerProfile: { shows: 'Select files from your device' },
  TrainerProfileSettings: { shows: 'Marketing for trainers' },
  UpdatePassword: { shows: 'New password' },
  Report: { shows: 'Give us feedback' },
  About: { shows: /^Our mission/ },
};
