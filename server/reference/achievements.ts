/*
 * Lists the awards for repeated deeds, each with its threshold and its texts in English and
 * Swedish. An entry spreads in one of three shared bases, which supply the deed and the group
 * name, and adds its own quantity, wording and theme. The entries stand grouped by deed, with
 * rising quantities within each group.
 */
import type { Text } from './texts';

/**
 * Each kind of deed has its own base object below, so a new kind needs a value here, a base and at
 * least one entry.
 */
export type Deed = 'loggedEvent' | 'lesson' | 'analysis';

export interface Achievement {
  id: string;
  heading: Text;
  congratulation: Text;
  /** Earned by doing this `quantity` times. */
  deed: Deed;
  /**
   * A threshold on the total, not on a step since the last award: the diary entries stand at 1,
   * 10, 50 and 250, so the second takes nine more trainings after the first.
   */
  quantity: number;
  groupName: Text;
  theme: 'green' | 'purple' | 'gold' | 'blue';
}

/**
 * `as const` keeps `deed` as the literal 'loggedEvent'. Without it the type would widen to string,
 * and the spread into an `Achievement` would not compile.
 */
const diary = { deed: 'loggedEvent', groupName: { en: 'Training diary', sv: 'Träningsdagbok' } } as const;
const lessons = { deed: 'lesson', groupName: { en: 'Lessons', sv: 'Lektioner' } } as const;
const analyses = { deed: 'analysis', groupName: { en: 'Analyses', sv: 'Analyser' } } as const;

/**
 * The ids spell out the deed and the quantity, as in `10_lessons`, but nothing derives one from
 * the other: a changed `quantity` leaves the id as it was. In each group green marks the first
 * step and gold the last.
 */
export const achievements: Achievement[] = [
  {
    id: '1_logged_event',
    heading: { en: 'First entry', sv: 'Första noteringen' },
    congratulation: { en: 'You logged your first training!', sv: 'Du loggade din första träning!' },
    quantity: 1,
    ...diary,
    theme: 'green',
  },
  {
    id: '10_logged_events',
    heading: { en: 'Keeping at it', sv: 'På god väg' },
    congratulation: { en: 'You logged ten trainings!', sv: 'Du har loggat tio träningar!' },
    quantity: 10,
    ...diary,
    theme: 'blue',
  },
  {
    id: '50_logged_events',
    heading: { en: 'Diary keeper', sv: 'Dagboksskrivare' },
    congratulation: { en: 'You logged fifty trainings!', sv: 'Du har loggat femtio träningar!' },
    quantity: 50,
    ...diary,
    theme: 'purple',
  },
  {
    id: '250_logged_events',
    heading: { en: 'Every day counts', sv: 'Varje dag räknas' },
    congratulation: { en: 'You logged 250 trainings!', sv: 'Du har loggat 250 träningar!' },
    quantity: 250,
    ...diary,
    theme: 'gold',
  },
  {
    id: '1_lesson',
    heading: { en: 'First lesson', sv: 'Första lektionen' },
    congratulation: { en: 'You completed your first lesson!', sv: 'Du har genomfört din första lektion!' },
    quantity: 1,
    ...lessons,
    theme: 'green',
  },
  {
    id: '10_lessons',
    heading: { en: 'In the rhythm', sv: 'Inne i takten' },
    congratulation: { en: 'You completed ten lessons!', sv: 'Du har genomfört tio lektioner!' },
    quantity: 10,
    ...lessons,
    theme: 'blue',
  },
  {
    id: '50_lessons',
    heading: { en: 'At home in the arena', sv: 'Hemma i manegen' },
    congratulation: { en: 'You completed fifty lessons!', sv: 'Du har genomfört femtio lektioner!' },
    quantity: 50,
    ...lessons,
    theme: 'gold',
  },
  {
    id: '1_analysis',
    heading: { en: 'On camera', sv: 'På film' },
    congratulation: { en: 'Your first analysis is ready!', sv: 'Din första analys är klar!' },
    quantity: 1,
    ...analyses,
    theme: 'green',
  },
  {
    id: '10_analyses',
    heading: { en: 'An eye for detail', sv: 'Öga för detaljer' },
    congratulation: { en: 'You made ten analyses!', sv: 'Du har gjort tio analyser!' },
    quantity: 10,
    ...analyses,
    theme: 'purple',
  },
  {
    id: '50_analyses',
    heading: { en: 'Polished', sv: 'Finslipad' },
    congratulation: { en: 'You made fifty analyses!', sv: 'Du har gjort femtio analyser!' },
    quantity: 50,
    ...analyses,
    theme: 'gold',
  },
];
