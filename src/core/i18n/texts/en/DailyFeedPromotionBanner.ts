export const DailyFeedPromotionBanner = {
  TITLE: 'NEW FREE FEATURE:',
  SUB_TITLE: 'Daily Feed',
  MESSAGE: 'Manage your horse’s daily feed & share with your team!',
};
