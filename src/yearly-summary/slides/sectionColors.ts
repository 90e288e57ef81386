import { colors } from '@/core/theme';

/** Of a section's panel, and of the bar of the transition that leads to it. */
export const sectionColors = {
  digitalTrainings: colors.softOrange,
  topHorse: colors.brightPurple,
  eventsRanking: colors.slateGray,
  gps: colors.complementary[1],
};
