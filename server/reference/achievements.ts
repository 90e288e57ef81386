import type { Text } from './texts';

interface Achievement {
  id: string;
  heading: Text;
  congratulation: Text;
  quantity: number;
  groupName: Text;
  theme: 'green' | 'purple' | 'gold' | 'blue';
}

const diary: Text = { en: 'Training diary', sv: 'Träningsdagbok' };

export const achievements: Achievement[] = [
  {
    id: '1_logged_event',
    heading: { en: 'First entry', sv: 'Första noteringen' },
    congratulation: { en: 'You logged your first training!', sv: 'Du loggade din första träning!' },
    quantity: 1,
    groupName: diary,
    theme: 'green',
  },
  {
    id: '10_logged_events',
    heading: { en: 'Keeping at it', sv: 'På god väg' },
    congratulation: { en: 'You logged ten trainings!', sv: 'Du har loggat tio träningar!' },
    quantity: 10,
    groupName: diary,
    theme: 'blue',
  },
  {
    id: '50_logged_events',
    heading: { en: 'Diary keeper', sv: 'Dagboksskrivare' },
    congratulation: { en: 'You logged fifty trainings!', sv: 'Du har loggat femtio träningar!' },
    quantity: 50,
    groupName: diary,
    theme: 'gold',
  },
];
