/** The id of each meal's template, in the order of the day. */
export const standardMeals = {
  breakfast: 'f00d0000-0000-4000-8000-000000000001',
  lunch: 'f00d0000-0000-4000-8000-000000000002',
  evening: 'f00d0000-0000-4000-8000-000000000003',
  night: 'f00d0000-0000-4000-8000-000000000004',
} as const;
