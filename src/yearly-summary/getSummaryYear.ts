const JULY = 6;

/** The year that is summed up: until the end of June it is still the last one. */
export const getSummaryYear = () => {
  const now = new Date();
  return now.getUTCFullYear() - (now.getUTCMonth() < JULY ? 1 : 0);
};
