import type { Openings } from './opening';

export const suggestions: Openings = {
  Achievements: { shows: /You have \d+ rewards? out of/ },
  DisciplinesList: { shows: 'Tovanik news' },
  DisciplineDetails: { params: { id: 1 }, shows: 'Featured trainers' },
  TovanikClubPartners: { shows: 'Join the Tovanik Club!' },
};
