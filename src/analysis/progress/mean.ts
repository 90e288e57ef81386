/**
 * Divides the sum by the count, so an empty list gives NaN and callers must check for one first.
 */
export const mean = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
