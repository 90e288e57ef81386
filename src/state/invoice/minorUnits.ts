/** A price as it is typed, in whole hundredths. Rounded, for 19.99 × 100 is 1998.9999999999998. */
export const toMinorUnits = (price: number): number => Math.round(price * 100);
