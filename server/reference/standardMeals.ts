import type { Text } from './texts';

/** The id of each meal's template, in the order of the day. */
export const standardMeals = {
  breakfast: 'f00d0000-0000-4000-8000-000000000001',
  lunch: 'f00d0000-0000-4000-8000-000000000002',
  evening: 'f00d0000-0000-4000-8000-000000000003',
  night: 'f00d0000-0000-4000-8000-000000000004',
} as const;

/** Whoever saved such a meal may have used the app in another language than its reader. */
export const standardMealNames: Record<keyof typeof standardMeals, Text> = {
  breakfast: { en: 'Breakfast', sv: 'Morgon' },
  lunch: { en: 'Lunch', sv: 'Lunch' },
  evening: { en: 'Evening', sv: 'Eftermiddag' },
  night: { en: 'Night', sv: 'Kväll' },
};
